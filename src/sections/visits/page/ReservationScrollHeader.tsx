/*
 * Draws a fixed-height bar with a close button on the left and the title in the middle. It keeps
 * no scroll state; whoever renders it decides when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { CloseRoundOutlineButton } from '@/ui/buttons/CloseRoundOutlineButton';
import { Row } from '@/ui/layout/Row';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { MediumS1 } from '@/ui/text/variants';

/**
 * The bar's style uses this same number, so code that imports it stays in step with the real
 * height.
 */
export const HEADER_HEIGHT = 56;

/** The bar that shows once the page's own close button has scrolled away. */
export const ReservationScrollHeader = ({ onClosePress }: { onClosePress: () => void }) => (
  <Row self="stretch" style={styles.bar}>
    <View style={styles.side}>
      <CloseRoundOutlineButton size={32} iconSize={20} onPress={onClosePress} style={styles.close} />
    </View>
    <MediumS1 align="center">Your visit details</MediumS1>
    <View style={styles.side} />
  </Row>
);

/**
 * Equal flex on both sides, one of them empty, keeps the title centred.
 */
const styles = StyleSheet.create({
  bar: { height: HEADER_HEIGHT, paddingHorizontal: 16, backgroundColor: Palette.white, ...headerShadowStyle },
  side: { flex: 1 },
  close: { position: 'relative', borderWidth: 0 },
});
