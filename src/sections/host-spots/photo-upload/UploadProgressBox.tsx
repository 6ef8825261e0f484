/*
 * Tells how far an upload has come, in a box with the measures of the photos it replaces. For
 * photo 2 of 3 at 40 percent it reads "Uploading 2 of 3 photos (40%)", and a total of 1 gives "1
 * photo". A style passed in comes last and so wins.
 */
import pluralize from 'pluralize';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { Spinner } from '@/ui/feedback/Spinner';
import { MediumP } from '@/ui/text/variants';
import { photoArea } from './photoArea';
import type { UploadProgress } from './uploadPhotos';

/** In the place of the photos while more are on their way. */
export const UploadProgressBox = ({
  currentPhoto,
  totalPhotos,
  progress,
  style,
}: UploadProgress & { style?: StyleProp<ViewStyle> }) => (
  <View style={[photoArea, styles.box, style]}>
    <Spinner />
    <MediumP align="center">
      {`Uploading ${currentPhoto} of ${pluralize('photo', totalPhotos, true)} (${progress}%)`}
    </MediumP>
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.transparentGreen500,
  },
});
