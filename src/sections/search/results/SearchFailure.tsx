import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP } from '@/ui/text/variants';

interface SearchFailureProps {
  onRetryPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Spots that couldn't be loaded are not "no spots". */
export const SearchFailure = ({ onRetryPress, style }: SearchFailureProps) => (
  <View role="alert" style={[styles.block, style]}>
    <RegularP align="center">The spots couldn’t be loaded.</RegularP>
    <SecondaryButton title="Try again" onPress={onRetryPress} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16, backgroundColor: Palette.white },
});
