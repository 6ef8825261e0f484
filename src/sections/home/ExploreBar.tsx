import { Animated, StyleSheet, View } from 'react-native';
import { CARD_MARGINS } from '@/data/rules/measures';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';

/** How far the page has scrolled when the bar has its full colour. */
const FULL = 88;

interface ExploreBarProps {
  scrolled: Animated.Value;
  onPress: () => void;
}

/** Leads to the search from anywhere on the page: it stays at the top. */
export const ExploreBar = ({ scrolled, onPress }: ExploreBarProps) => {
  const opacity = scrolled.interpolate({ inputRange: [0, FULL], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.tint, { opacity }]} />
      <WideButton title="Explore spots" onPress={onPress} style={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingVertical: 16, paddingHorizontal: CARD_MARGINS },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: Palette.transparentGreen10 },
  button: { backgroundColor: Palette.white },
});
