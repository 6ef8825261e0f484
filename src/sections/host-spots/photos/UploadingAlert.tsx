/*
 * Offers two ways on when the host tries to leave during an upload. Staying shares `onClose` with
 * the sheet's own closing, and the upload goes on.
 */
import { StyleSheet, View } from 'react-native';
import { CustomAlert } from '@/flows/modal-screens/CustomAlert';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

interface UploadingAlertProps extends SheetProps {
  /**
   * Does not close the sheet by itself. Cancelling clears the progress, upon which
   * `useLeaveUpload` resets its question and `present` turns false. The host is then still on the
   * screen and has to go back once more.
   */
  onCancelPress: () => void;
}

/** Asks before the host leaves photos that are on their way. */
export const UploadingAlert = ({ present, onClose, onCancelPress }: UploadingAlertProps) => (
  <CustomAlert present={present} onClose={onClose}>
    <View style={styles.content}>
      <Icons.WarningTriangleOutlineIcon size={24} color={Palette.deepGray} />
      <SemiBoldM2 align="center">Photos are uploading</SemiBoldM2>
      <RegularP align="center">Leaving this page will cancel the photo upload process.</RegularP>
    </View>
    <Button title="Stay on this screen" onPress={onClose} />
    <WideButton
      borderless
      title="Cancel upload"
      titleColor="alertError500"
      onPress={onCancelPress}
      style={styles.cancel}
    />
  </CustomAlert>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, marginBottom: 24 },
  cancel: { marginTop: 8 },
});
