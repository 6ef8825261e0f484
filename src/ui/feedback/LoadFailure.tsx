import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { handled } from '@/data/client/handled';
import { Palette } from '@/palette';
import { SecondaryButton } from '../buttons/SecondaryButton';
import { RegularP } from '../text/variants';

interface LoadFailureProps {
  /** What couldn't be loaded: it must not look like nothing to load. */
  text: string;
  /** When it fails too, this stays. */
  onRetryPress: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** In the place of a part of a screen that failed to load. */
export const LoadFailure = ({ text, onRetryPress, style }: LoadFailureProps) => (
  <View role="alert" style={[styles.block, style]}>
    <RegularP align="center">{text}</RegularP>
    <SecondaryButton title="Try again" onPress={() => void handled(Promise.resolve(onRetryPress()))} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16, backgroundColor: Palette.white },
});
