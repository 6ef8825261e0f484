import type { PropsWithChildren } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface CheckLineProps extends PropsWithChildren {
  onPress: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
}

/** Holds a checkbox and its words: a press on the words does what one on the box does. */
export const CheckLine = ({ onPress, style, children }: CheckLineProps) => (
  <Pressable accessible={false} focusable={false} onPress={onPress} style={[styles.line, style]}>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
});
