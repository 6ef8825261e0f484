/*
 * Shows a dog's first photo, or the placeholder when the dog, its photos or that address is
 * missing.
 */
import { LoadablePlaceholderImage, type PlaceholderImageProps } from './LoadablePlaceholderImage';

interface DogImageProps extends PlaceholderImageProps {
  dog?: { photos?: readonly { image?: string | null }[] | null } | null;
}

export const DogImage = ({ dog, ...rest }: DogImageProps) => (
  <LoadablePlaceholderImage {...rest} uri={dog?.photos?.[0]?.image} />
);
