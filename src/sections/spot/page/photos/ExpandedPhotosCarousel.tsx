/*
 * Shows a spot's photos as slides with a counter over them, and adds a tile at the end while there
 * are too few. The page number lives here and is shared: swiping sets it, and the full photo list
 * gets its setter, so both move the same carousel.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { getCroppedImage } from '@/data/rules/images';
import { ENOUGH_PHOTOS } from '@/data/rules/spots/spots';
import { Palette } from '@/palette';
import { Carousel } from '@/ui/carousel/Carousel';
import { PhotoTile } from '@/ui/images/PhotoTile';
import { MediumP } from '@/ui/text/variants';
import { usePhotosList } from './usePhotosList';

interface ExpandedPhotosCarouselProps {
  spot: Spot;
  /**
   * Not called here; it travels with the options to the photo list.
   */
  onBookPress: () => void;
}

/**
 * Shared by the photos and the extra tile, so that the slides are equally high.
 */
const HEIGHT = 280;

/** The photos one by one, and after them a request for more. */
export const ExpandedPhotosCarousel = ({ spot, onBookPress }: ExpandedPhotosCarouselProps) => {
  const [page, setPage] = useState(0);
  const openPhotos = usePhotosList(spot, { onBookPress, setImageIndex: setPage });
  const photos = spot.spotPhotos ?? [];
  // The tile counts as a page: 2 photos and the tile read "1 of 3" on the first slide.
  const asksForMore = photos.length < ENOUGH_PHOTOS;

  return (
    <View>
      <Carousel pagination="none" manualScroll index={page} setCurrentIndex={setPage}>
        {photos.map(({ id, image }, index) => (
          <Pressable
            key={id}
            role="button"
            aria-label={`Photo ${index + 1}`}
            onPress={() => openPhotos(index)}
          >
            <Image
              accessibilityLabel=""
              source={getCroppedImage(image)}
              contentFit="cover"
              style={styles.photo}
            />
          </Pressable>
        ))}
        {asksForMore && <PhotoTile key="more" spot={spot} height={HEIGHT} width="100%" />}
      </Carousel>
      <View style={styles.counter}>
        <MediumP color="white" style={styles.count}>
          {page + 1} of {photos.length + (asksForMore ? 1 : 0)}
        </MediumP>
      </View>
    </View>
  );
};

/**
 * The counter lies over the slides, and without `pointerEvents: 'none'` it would catch presses
 * meant for the photo below it.
 */
const styles = StyleSheet.create({
  photo: { height: HEIGHT, backgroundColor: Palette.showWhite },
  counter: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: '#000a',
    pointerEvents: 'none',
  },
  count: { fontSize: 12 },
});
