import { StyleSheet, View } from 'react-native';
import Animated, { Easing, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Palette } from '@/palette';
import { CloseRoundOutlineButton } from '@/ui/buttons/CloseRoundOutlineButton';
import { Row } from '@/ui/layout/Row';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { MediumS1 } from '@/ui/text/variants';

export const HEADER_HEIGHT = 56;

/** The bar that shows once the page's own close button has scrolled away. */
const ReservationScrollHeader = ({ onClosePress }: { onClosePress: () => void }) => (
  <Row self="stretch" style={styles.bar}>
    <View style={styles.side}>
      <CloseRoundOutlineButton size={32} iconSize={20} onPress={onClosePress} style={styles.close} />
    </View>
    <MediumS1 align="center">Your visit details</MediumS1>
    <View style={styles.side} />
  </Row>
);

interface FadingHeaderProps {
  /** How far the page is scrolled. */
  offset: SharedValue<number>;
  onClosePress: () => void;
}

/** Appears over the page as it scrolls. At its top nothing lies over the picture. */
export const FadingHeader = ({ offset, onClosePress }: FadingHeaderProps) => {
  const fading = useAnimatedStyle(() => ({
    display: offset.value > 0 ? 'flex' : 'none',
    opacity: Easing.ease(Math.min(Math.max(offset.value, 0) / 200, 1)),
  }));
  return (
    <Animated.View style={[styles.header, fading]}>
      <ReservationScrollHeader onClosePress={onClosePress} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: { height: HEADER_HEIGHT, paddingHorizontal: 16, backgroundColor: Palette.white, ...headerShadowStyle },
  side: { flex: 1 },
  close: { position: 'relative', borderWidth: 0 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
