/*
 * Sets the mark and the name side by side, centred in the parent, 8 apart and with 16 below.
 */
import { StyleSheet } from 'react-native';
import { SmallLogo } from '@/ui/images/SmallLogo';
import { Row } from '@/ui/layout/Row';
import { BoldM2 } from '@/ui/text/variants';

/** The app's mark and name. */
export const Logo = () => (
  <Row self="center" style={styles.logo}>
    <SmallLogo />
    <BoldM2 color="primaryGreen700">Fennock</BoldM2>
  </Row>
);

const styles = StyleSheet.create({ logo: { gap: 8, marginBottom: 16 } });
