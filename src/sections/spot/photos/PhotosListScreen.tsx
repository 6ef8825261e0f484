/*
 * Lists a spot's photos, either those handed over in the route or, without them, those fetched by
 * the spot's id. Each gets an index and a cropped url before it goes to `PhotoList`, and the index
 * in sight is passed back through `setImageIndex` if the opener gave one. On opening, a hook may
 * also rewrite the navigation so that back leads to the spot's page.
 */
import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { CardStyleInterpolators } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { useGetSpotPhotos } from '@/data/operations/spots/spots';
import { getCroppedImage } from '@/data/rules/images';
import { ENOUGH_PHOTOS } from '@/data/rules/spots/spots';
import { Palette } from '@/palette';
import { FooterRatingBook } from '@/sections/booking/FooterRatingBook';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { PhotoList, REQUEST_TILE } from './PhotoList';
import { ITEM_HEIGHT } from './photoSizes';

type PhotosListScreenProps = GuestScreenProps<'PhotosList', SpotPhotosParams>;

/** Puts the spot's page beneath the photos, for who came to them from a list of spots. */
const useSpotPageBeneath = ({ route, navigation }: PhotosListScreenProps) => {
  const { spot, images } = route.params;
  const putBeneath = useEffectEvent(() => {
    const { routes } = navigation.getState();
    // Images in the route mean that the opener supplied them, so the stack is left as it is;
    // likewise if the page is already at its bottom.
    if (images || routes[0]?.name === 'SpotDetailsScreen') return;
    navigation.setOptions({ cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS });
    const page = { name: 'SpotDetailsScreen', params: { spot } };
    // The page goes in front of the present routes, so index 1 keeps the photos in focus.
    const state = { index: 1, routes: [page, ...routes] } as PartialState<NavigationState>;
    navigation.dispatch(CommonActions.reset(state));
  });
  // Runs once, on mount; a later reset would disturb a stack that the guest has moved through.
  useEffect(() => putBeneath(), []);
};

/** All photos of a spot, or those of the way in. */
export const PhotosListScreen = (props: PhotosListScreenProps) => {
  const { spot, images, imageIndex, setImageIndex, showPhotoTile, onBookPress } = props.route.params;
  useSpotPageBeneath(props);
  const { spotPhotos, loading, error } = useGetSpotPhotos(images ? null : spot.id);

  // The index is the place in this very array, which the list and the viewer use to find the photo
  // again.
  const photos = (images ?? spotPhotos ?? []).map((photo, index) => ({
    ...photo,
    index,
    url: getCroppedImage(photo.image ?? '', 2 * ITEM_HEIGHT),
  }));
  // The request tile comes when the opener asks for it or when photos are few. It is appended
  // last, so no photo's index shifts.
  const hasTile = showPhotoTile || photos.length < ENOUGH_PHOTOS;

  return (
    <LoaderScreen loading={loading} error={error} crashReport={`photos, spot ID: ${spot.id}`}>
      <View style={styles.page}>
        <PhotoList
          images={hasTile ? [...photos, REQUEST_TILE] : photos}
          initialIndex={imageIndex}
          onIndexChange={(index) => setImageIndex?.(index)}
          spot={spot}
          isTest={hasTile}
        />
        {onBookPress && <FooterRatingBook spot={spot} />}
      </View>
    </LoaderScreen>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Palette.white } });
