/*
 * Stands in for the photo carousel while a spot has no photos. The upper box holds either a
 * spinner or the button that begins an upload, depending on one flag from the parent, and fixed
 * advice follows below it. The component keeps no state, so the box changes when the parent passes
 * new props.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Spinner } from '@/ui/feedback/Spinner';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { MediumP, RegularP } from '@/ui/text/variants';
import { photoArea } from '../photo-upload/photoArea';

interface NoPhotosProps {
  /**
   * Cannot fire while `loading` is true, because the spinner takes the place of the button instead
   * of lying over it.
   */
  onPress: () => void;
  /** The first one is on its way. */
  loading: boolean;
}

export const NoPhotos = ({ onPress, loading }: NoPhotosProps) => (
  <View style={styles.page}>
    <View style={[photoArea, styles.area]}>
      {loading ? (
        <Spinner />
      ) : (
        <TouchableOpacity accessibilityRole="button" hitSlop={20} onPress={onPress} style={styles.add}>
          <Icons.AddFileIcon color={Palette.deepGray} />
          <MediumP>Tap to upload photos</MediumP>
        </TouchableOpacity>
      )}
    </View>
    <IconTitleDescription>
      <Icons.WarningTriangleOutlineIcon size={24} color={Palette.alertError500} />
      <MediumP color="alertError500">Your spot needs photos</MediumP>
      <RegularP>Changes will not be saved.</RegularP>
    </IconTitleDescription>
    <IconTitleDescription>
      <Icons.PayoutIcon size={24} />
      <MediumP>Get more guests</MediumP>
      <RegularP>Spots with 10+ photos earn 10 times more!</RegularP>
    </IconTitleDescription>
    <IconTitleDescription>
      <Icons.SpotIcon size={24} />
      <MediumP>Showcase your spot</MediumP>
      <RegularP>Make sure to include the space, fencing and parking area.</RegularP>
    </IconTitleDescription>
  </View>
);

/**
 * `area` comes after `photoArea` in the style array, so its values win wherever both set the same
 * property.
 */
const styles = StyleSheet.create({
  page: { gap: 24 },
  area: { alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.showWhite },
  add: { alignItems: 'center', gap: 8 },
});
