import { Pressable, StyleSheet } from 'react-native';
import { RegularP } from '../text/variants';
import { RadioButton } from './RadioButton';

interface RadioRowProps {
  title: string;
  selected: boolean;
  onPress: () => void;
  error?: boolean;
}

/** One of several answers, with its text. */
export const RadioRow = ({ title, onPress, ...button }: RadioRowProps) => (
  // The row is only a larger place to tap.
  <Pressable accessible={false} focusable={false} onPress={onPress} style={styles.row}>
    <RadioButton {...button} aria-label={title} onPress={onPress} />
    <RegularP flex={1}>{title}</RegularP>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
});
