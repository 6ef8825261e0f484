/*
 * Draws a fixed strip with a check mark and one sentence. It takes no props and keeps no state, so
 * when it appears and goes is up to whoever renders it.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

/** For a host who has just published the spot. */
export const LiveBanner = () => (
  <Row self="stretch" style={styles.strip}>
    <Icons.CheckmarkOutlineIcon size={24} color={Palette.alertSuccess500} />
    <MediumP flex={1}>Your spot is live and now available for guests to book!</MediumP>
  </Row>
);

const styles = StyleSheet.create({
  strip: { gap: 12, padding: 16, backgroundColor: Palette.honeyDew },
});
