import type { ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet, View } from 'react-native';
import { getCroppedImage } from '@/data/rules/images';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { LoadableImage } from './LoadableImage';

export interface PlaceholderImageProps {
  style?: StyleProp<ImageStyle>;
  /** Loads a smaller copy. */
  cropped?: boolean;
}

/** The picture at that address, or the drawing of one when there is none. */
export const LoadablePlaceholderImage = ({
  uri,
  style,
  cropped,
}: PlaceholderImageProps & { uri?: string | null }) =>
  uri ? (
    <View style={[styles.frame, style]}>
      <LoadableImage url={cropped ? getCroppedImage(uri) : uri} style={StyleSheet.absoluteFill} />
    </View>
  ) : (
    <View style={[styles.placeholder, style]}>
      <Icons.PhotoIcon size={24} />
    </View>
  );

const styles = StyleSheet.create({
  // The spinner's ground takes the frame's round corners too.
  frame: { overflow: 'hidden' },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.showWhite },
});
