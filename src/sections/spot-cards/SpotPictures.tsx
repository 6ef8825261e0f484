/*
 * Shows a single pressable picture or a carousel with one page per photo, and reports a press as
 * the index of the photo. In the carousel a PhotoTile stands in when there are no photos, and it
 * follows as an extra page when there are fewer than ENOUGH_PHOTOS.
 */
import type { ImageStyle } from 'expo-image';
import { Pressable, type StyleProp, StyleSheet } from 'react-native';
import { getCroppedImage } from '@/data/rules/images';
import { ENOUGH_PHOTOS, getSpotImages, type SpotPhotos } from '@/data/rules/spots/spots';
import { Carousel } from '@/ui/carousel/Carousel';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { PhotoTile } from '@/ui/images/PhotoTile';
import { SpotImage } from '@/ui/images/SpotImage';

export interface CardSpot extends SpotPhotos {
  id: string;
  thumbPhoto?: string | null;
}

interface SpotPicturesProps {
  spot: CardSpot;
  onPress: (photoIndex: number) => void;
  imageStyle: StyleProp<ImageStyle>;
  carouselMode?: boolean;
  showGradientHeader?: boolean;
}

/** One picture of a spot, or all of them page by page. */
export const SpotPictures = ({
  spot,
  onPress,
  imageStyle,
  carouselMode,
  showGradientHeader,
}: SpotPicturesProps) => {
  if (!carouselMode)
    return (
      <Pressable role="link" aria-label="Photo" onPress={() => onPress(0)}>
        <SpotImage spot={spot} style={imageStyle} />
      </Pressable>
    );

  // The style may be a nested list, so it is flattened to read the size that PhotoTile takes as
  // separate props.
  const { width = '100%', height = 0, borderRadius } = StyleSheet.flatten(imageStyle);
  const tile = { spot, width, height, style: { borderRadius } };
  // Empty entries drop out before the pages are numbered: of [a, null, b], b is 'Photo 2' and
  // reports index 1.
  const photos = [...getSpotImages(spot)].flatMap((photo) => photo || []);
  if (!photos.length) return <PhotoTile {...tile} onPress={() => onPress(0)} />;
  // The tile at the end gets no onPress from here, unlike the one that replaces all photos.
  return (
    <Carousel waitsForTouch>
      {photos.map((photo, index) => (
        <Pressable
          key={photo}
          role="link"
          aria-label={`Photo ${index + 1}`}
          onPress={() => onPress(index)}
          style={imageStyle}
        >
          <LoadableImage
            url={getCroppedImage(photo)}
            style={imageStyle}
            showGradientHeader={showGradientHeader}
          />
        </Pressable>
      ))}
      {photos.length < ENOUGH_PHOTOS && <PhotoTile key="more" {...tile} />}
    </Carousel>
  );
};
