import { useNavigation } from '@react-navigation/native';
import { useUserId } from '@/data/operations/people/currentUser';
import type { Spot } from '@/data/operations/records';
import { ENOUGH_PHOTOS } from '@/data/rules/spots/spots';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { signInFirst } from '@/flows/sign-in/signInFirst';
import type { SpotNavigation } from '../useSpotActions';

interface Options {
  onBookPress: () => void;
  /** Follows the photo that is seen in the list. */
  setImageIndex?: (index: number) => void;
  isTest?: boolean;
}

/** Opens the list of a spot's photos at one of them. It takes an account. */
export const usePhotosList = (spot: Spot, options: Options) => {
  const navigation = useNavigation<SpotNavigation>();
  const { userId } = useUserId();

  return (imageIndex: number) => {
    const images = spot.spotPhotos ?? [];
    const showPhotoTile = images.length < ENOUGH_PHOTOS;
    const open = () =>
      navigation.navigate('PhotosList', { ...options, spot, images, imageIndex, showPhotoTile });
    if (userId) open();
    else signInFirst(navigation, CreatedFrom.AppSpot, open);
  };
};
