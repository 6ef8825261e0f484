/*
 * Connects a spot's stored photos with the hook that changes them, and decides between loader,
 * failure and content. Adding goes straight to the hook, while editing opens a modal with a list
 * from `beginManaging` that comes back through `managePhotos`. An upload in progress also holds
 * the screen through `useLeaveUpload`, whose question is shown by the alert.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { useUpdateSpotPhotos } from '@/data/operations/spots/updateSpot';
import { Parent } from '@/data/schema/enumerations';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Palette } from '@/palette';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { photoInputs } from '../photo-upload/photoInputs';
import { usePhotoUpload } from '../photo-upload/usePhotoUpload';
import { SpotEditPhotosView } from './SpotEditPhotosView';
import { UploadingAlert } from './UploadingAlert';
import { useLeaveUpload } from './useLeaveUpload';

/** The photos of one spot, for its host. */
export const SpotEditPhotosScreen = ({
  route,
  navigation,
}: HostScreenProps<'SpotPhotosUpdate', SpotEditParams>) => {
  const { id } = route.params.spot;
  const { bottom } = useSafeAreaInsets();
  const { spot, loading, error, refetch } = useGetHostSpot(id, route.params.spot);
  const { updateSpot } = useUpdateSpotPhotos();
  const photos = usePhotoUpload({
    spotId: id,
    list: Parent.Spot,
    writeList: (spotId, list) => updateSpot({ variables: { id: spotId, photos: photoInputs(list) } }),
  });
  // Follows the progress and not `busy`, so reading the photos again or saving their order does
  // not hold the host back.
  const { asking, stay } = useLeaveUpload(!!photos.progress);

  const managePhotos = () => {
    // Must stay ahead of `beginManaging`, which closes the failure message and empties the list
    // kept from a failed save. Calling it without opening the editor would lose those changes.
    if (photos.busy || photos.unread || !spot.photos) return;
    navigation.navigate('Modals', {
      screen: 'ManagePhotos',
      params: {
        spot: { id, photos: photos.beginManaging(spot.photos) },
        onDonePress: photos.managePhotos,
      },
    });
  };
  useHeaderParams({ onEditPress: managePhotos });

  // `cancelUpload` is a new function on each render. As a dependency of the effect it would make
  // the cleanup run, and abort the upload, at the next render; the effect event lets it run at
  // unmount alone.
  const cancelAtEnd = useEffectEvent(photos.cancelUpload);
  useEffect(() => () => cancelAtEnd(), []);

  // Photos already at hand stay on the screen during a later load.
  if (loading && !spot.photos) return <Loader />;
  // Holds the retry that fits the failure, or a falsy value if there is none. A failed query comes
  // first; otherwise photos left open by a lost answer are read again.
  const failure = error ? refetch : photos.unread && photos.readAgain;
  return (
    <>
      <ScrollView style={[styles.screen, { marginBottom: bottom }]} contentContainerStyle={styles.content}>
        {failure ? (
          <LoadFailure text="The photos couldn’t be loaded." onRetryPress={() => void failure()} />
        ) : (
          <SpotEditPhotosView
            spot={spot}
            onAddPress={() => photos.addPhotos()}
            uploadLoading={photos.busy}
            upload={photos.progress}
          />
        )}
      </ScrollView>
      <UploadingAlert present={asking} onClose={stay} onCancelPress={photos.cancelUpload} />
    </>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { padding: 16 },
});
