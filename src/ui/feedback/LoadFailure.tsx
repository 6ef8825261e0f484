import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { RegularP } from '../text/variants';

interface LoadFailureProps {
  /** What couldn't be loaded: it must not look like nothing to load. */
  text: string;
  onRetryPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** In the place of a part of a screen that failed to load. */
export const LoadFailure = ({ text, onRetryPress, style }: LoadFailureProps) => (
  <View role="alert" style={[styles.block, style]}>
    <RegularP align="center">{text}</RegularP>
    <SecondaryButton title="Try again" onPress={onRetryPress} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16, backgroundColor: Palette.white },
});
