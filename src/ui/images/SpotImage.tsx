/*
 * Shows a spot's thumbnail, else its first image, else the placeholder; `||` also passes over an
 * empty thumbnail address.
 */
import { getSpotImages, type SpotPhotos } from '@/data/rules/spots/spots';
import { LoadablePlaceholderImage, type PlaceholderImageProps } from './LoadablePlaceholderImage';

interface SpotImageProps extends PlaceholderImageProps {
  spot?: (SpotPhotos & { thumbPhoto?: string | null }) | null;
}

export const SpotImage = ({ spot, ...rest }: SpotImageProps) => (
  <LoadablePlaceholderImage {...rest} uri={spot?.thumbPhoto || getSpotImages(spot)[0]} />
);
