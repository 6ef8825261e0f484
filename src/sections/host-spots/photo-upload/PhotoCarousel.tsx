/*
 * Shows a spot's photos in a carousel that reports its position, by which the matching caption is
 * picked.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getSpotCaptions, getSpotImages, type SpotPhotos } from '@/data/rules/spots/spots';
import { Carousel } from '@/ui/carousel/Carousel';
import { LoadablePlaceholderImage } from '@/ui/images/LoadablePlaceholderImage';
import { RegularS1 } from '@/ui/text/variants';
import { photoArea } from './photoArea';

/** The photos one by one, with the caption of the one in sight. */
export const PhotoCarousel = ({ spot }: { spot: SpotPhotos }) => {
  const [index, setIndex] = useState(0);
  // Captions and images are matched by index, so both lists need the same order. A missing or
  // empty caption leaves out the line below the photo.
  const caption = getSpotCaptions(spot)[index];
  return (
    <View>
      <Carousel pagination="counter" setCurrentIndex={setIndex}>
        {getSpotImages(spot).map((image, place) => (
          <LoadablePlaceholderImage key={[place, image].join(' ')} uri={image} cropped style={photoArea} />
        ))}
      </Carousel>
      {!!caption && <RegularS1 margin={{ top: 8 }}>{caption}</RegularS1>}
    </View>
  );
};
