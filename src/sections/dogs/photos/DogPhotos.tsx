/*
 * Shows either an area to press for the first photo or a carousel of the photos there are. The
 * carousel comes with a round button to manage them and a wide one to add more. It keeps no state:
 * presses go to the owner's callbacks, and the owner passes the changed list back in.
 */
import { StyleSheet, View } from 'react-native';
import { getCroppedImage } from '@/data/rules/images';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { AddFilesArea } from '@/ui/buttons/AddFilesArea';
import { IconButton } from '@/ui/buttons/IconButton';
import { WideButton } from '@/ui/buttons/WideButton';
import { Carousel } from '@/ui/carousel/Carousel';
import { LoadableImage } from '@/ui/images/LoadableImage';

interface DogPhotosProps {
  /**
   * The ids serve as keys of the slides, so they must differ within the list.
   */
  photos: readonly { id: string; image?: string | null }[];
  addPhoto: () => void;
  /** The photos are changing: nothing can be pressed. */
  loading: boolean;
  /**
   * Can be reached only when there is at least one photo, as the empty area has no such button.
   */
  managePhotos: () => void;
}

/** The photos of a dog, or the place to add the first one. */
export const DogPhotos = ({ photos, addPhoto, loading, managePhotos }: DogPhotosProps) => {
  // An empty list returns early, so the carousel is never drawn without slides. The area has the
  // same frame as the carousel, which keeps the height unchanged when the first photo arrives.
  if (!photos.length) {
    return (
      <AddFilesArea
        title=" Tap to upload photos"
        icon={<Icons.AddFileIcon color={Palette.deepGray} />}
        loading={loading}
        onPress={addPhoto}
        style={[styles.frame, styles.empty]}
      />
    );
  }
  // A photo without a usable image still gets its slide, so the slides match the list one for one.
  return (
    <>
      <View style={styles.frame}>
        <Carousel pagination="counter" style={styles.pictures}>
          {photos.map(({ id, image }) => (
            <View key={id} style={styles.pictures}>
              <LoadableImage url={getCroppedImage(image) ?? ''} style={styles.picture} />
            </View>
          ))}
        </Carousel>
        <IconButton
          aria-label="Manage photos"
          hitSlop={2}
          disabled={loading}
          onPress={managePhotos}
          style={styles.edit}
        >
          <Icons.EditIcon size={20} color={Palette.deepGray} />
        </IconButton>
      </View>
      <WideButton title="Add more photos" loading={loading} onPress={addPhoto} style={styles.add} />
    </>
  );
};

/**
 * The frame, the carousel, its slides and the pictures all take this height. Change it here and
 * not in a single style, since the frame cuts off whatever is taller.
 */
const HEIGHT = 220;

/**
 * The manage button is 40 wide, and its `hitSlop` of 2 on each side makes 44 to press. It lies 8
 * from the corner, so that margin stays inside the frame.
 */
const styles = StyleSheet.create({
  frame: { height: HEIGHT, overflow: 'hidden', borderRadius: 8 },
  empty: { backgroundColor: Palette.showWhite },
  pictures: { height: HEIGHT },
  picture: { width: '100%', height: HEIGHT },
  edit: {
    position: 'absolute',
    top: 8,
    right: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: Palette.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  add: { marginTop: 32 },
});
