/*
 * Tells a person that a spot has to keep at least 4 photos. The alert has no state of its own:
 * whoever renders it owns `present`, and both the button and `CustomAlert` report a wish to close
 * through the same `onClose`. The 4 is part of the text, so a change of `MIN_PHOTOS` in
 * `photoList` doesn't reach it.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { CustomAlert } from '../modal-screens/CustomAlert';

/** Why a photo of a spot stays for now. */
export const RequiredPhotosAlert = ({ present, onClose }: SheetProps) => (
  <CustomAlert present={present} onClose={onClose}>
    <View style={styles.content}>
      <Icons.WarningTriangleOutlineIcon size={24} color={Palette.deepGray} />
      <SemiBoldM2 align="center">At least 4 photos are required</SemiBoldM2>
      <RegularP align="center">You will need to replace these photos before removing them</RegularP>
      <Button title="Ok, close" onPress={onClose} style={styles.button} />
    </View>
  </CustomAlert>
);

/**
 * The column centers its children, so the button needs its own `stretch` to take the full width.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
