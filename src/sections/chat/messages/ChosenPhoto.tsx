/*
 * Shows the picked photo as a small preview with a round close button over its corner. A press on
 * the preview hands the photo on for viewing; a press on the close button only reports the wish to
 * remove it. The photo belongs to the caller, so the preview stays until the caller stops
 * rendering it.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { CloseRoundButton } from '@/ui/buttons/CloseRoundButton';
import type { ViewedPhoto } from './MessagePhoto';

interface ChosenPhotoProps {
  photo: PickedPhoto;
  onPress: (photo: ViewedPhoto) => void;
  onRemovePress: () => void;
}

/** The photo that will go with the next message. */
export const ChosenPhoto = ({ photo, onPress, onRemovePress }: ChosenPhotoProps) => {
  // The viewer gets the photo's own width and height, not the 72 by 72 of the preview.
  const { uri, width, height } = photo;
  return (
    <View style={styles.box}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Photo to send"
        onPress={() => onPress({ url: uri, width, height })}
      >
        <Image accessibilityLabel="" source={uri} style={styles.photo} />
      </TouchableOpacity>
      <CloseRoundButton aria-label="Remove the photo" onPress={onRemovePress} style={styles.close} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', marginTop: 12, marginBottom: 4, marginLeft: 12 },
  photo: { width: 72, height: 72, borderRadius: 8 },
  close: { position: 'absolute', top: -10, right: -10 },
});
