/*
 * Reminds the host, in a fixed orange box without props or state, to meet a guest's dogs only
 * after agreeing on it with the guest; the icon stays level with the first line.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';

export const SafetyWarning = () => (
  <Row self="stretch" items="flex-start" style={styles.box}>
    <Icons.ShieldSafetyIcon />
    <RegularP flex={1}>
      <MediumP>Safety reminder:</MediumP> never meet guest dogs unless you specifically confirm with the guest
      in advance.
    </RegularP>
  </Row>
);

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: Palette.lightOrange },
});
