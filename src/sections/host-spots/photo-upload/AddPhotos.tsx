/*
 * Shows one photo list of a spot and lets the host add to it or open the editor. Adding first
 * makes sure that there is a spot, then hands its id to usePhotoUpload, which runs the upload and
 * saves through the writeList given here. Its busy flag goes up to the owner and comes back as
 * loadingPhotos, which is what the buttons obey. What is shown depends on the state: a failure to
 * read, an empty area, upload progress or the carousel.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavBarParams } from '@/app/routes/root';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import type { ManagedPhoto } from '@/flows/manage-photos/photoList';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { AddFilesArea } from '@/ui/buttons/AddFilesArea';
import { IconButton } from '@/ui/buttons/IconButton';
import { WideButton } from '@/ui/buttons/WideButton';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { photoArea } from './photoArea';
import { PhotoCarousel } from './PhotoCarousel';
import { photoInputs } from './photoInputs';
import { UploadProgressBox } from './UploadProgressBox';
import { PHOTO_LISTS, type PhotoList } from './uploadPhotos';
import { usePhotoUpload } from './usePhotoUpload';

interface AddPhotosProps {
  /** None while there is no draft yet. */
  spot?: { id: string };
  /** Finds or makes the missing spot. Gives nothing when that failed, and has told so. */
  findSpot?: () => Promise<{ id: string } | undefined>;
  spotPhotos: readonly ManagedPhoto[];
  parent: PhotoList;
  /** The owner's buttons wait for the photos too. */
  loadingPhotos: boolean;
  /**
   * Called with the busy flag after mounting and whenever it changes. The owner has to pass the
   * value back as loadingPhotos, or the buttons here stay enabled during an upload.
   */
  setLoadingPhotos: (loading: boolean) => void;
}

/** One list of a spot's photos on a page of its host: adds to it, and opens the editor of its order. */
export const AddPhotos = ({
  spot,
  findSpot,
  spotPhotos,
  parent,
  loadingPhotos,
  setLoadingPhotos,
}: AddPhotosProps) => {
  const navigation = useNavigation<StackNavigationProp<AppNavBarParams>>();
  const { updateSpot } = useUpdateSpot();
  // Either photos or accessPhotos. The same name serves as the mutation's variable and as the
  // editor's param, so the other list is left out of both.
  const { field } = PHOTO_LISTS[parent];
  const photos = usePhotoUpload({
    spotId: spot?.id,
    list: parent,
    writeList: (id, list) => updateSpot({ variables: { id, [field]: photoInputs(list) } }),
  });

  // An effect event sees the latest callback without being a dependency, so an owner that passes a
  // new function on each render doesn't set off the effect again.
  const tellOwner = useEffectEvent(setLoadingPhotos);
  useEffect(() => tellOwner(photos.busy), [photos.busy]);

  const addPhotos = async () => {
    // The id is undefined if there is neither a spot nor a findSpot, or if findSpot failed. The
    // upload hook is called even then.
    const { id } = spot ?? (await findSpot?.()) ?? {};
    photos.addPhotos(id);
  };
  const add = () => void addPhotos();

  // The editor takes the first list that it finds in the record.
  const managePhotos = () =>
    spot &&
    navigation.navigate('Modals', {
      screen: 'ManagePhotos',
      params: {
        spot: { id: spot.id, [field]: photos.beginManaging(spotPhotos) },
        onDonePress: photos.managePhotos,
      },
    });

  // Comes before the check for an empty list, since photos that may be out of date shouldn't be
  // shown or edited.
  if (photos.unread) {
    return <LoadFailure text="The photos couldn’t be loaded." onRetryPress={photos.readAgain} />;
  }
  if (!spotPhotos.length) {
    return (
      <AddFilesArea
        title=" Tap to upload photos"
        icon={<Icons.AddFileIcon color={Palette.deepGray} />}
        loading={loadingPhotos}
        onPress={add}
        style={[photoArea, styles.empty]}
      />
    );
  }
  // Progress takes the place of the carousel while there is any. The edit button stays on top of
  // both, disabled while photos load, and does nothing without a spot.
  return (
    <View style={styles.block}>
      <View>
        {photos.progress ? (
          <UploadProgressBox {...photos.progress} />
        ) : (
          <PhotoCarousel spot={{ photos: spotPhotos }} />
        )}
        <IconButton
          aria-label="Edit photos"
          hitSlop={6}
          disabled={loadingPhotos}
          onPress={managePhotos}
          style={styles.edit}
        >
          <Icons.EditIcon size={20} color={Palette.deepGray} />
        </IconButton>
      </View>
      <WideButton title="Add more photos" size="default" disabled={loadingPhotos} onPress={add} />
    </View>
  );
};

/**
 * The edit button is a circle of 32, and its hitSlop of 6 on each side makes 44 to tap.
 */
const styles = StyleSheet.create({
  empty: { flexDirection: 'row', gap: 0, backgroundColor: Palette.showWhite },
  block: { gap: 16 },
  edit: {
    position: 'absolute',
    top: 8,
    right: 8,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: Palette.white,
  },
});
