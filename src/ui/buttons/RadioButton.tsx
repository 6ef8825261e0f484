/*
 * Draws a ring with a disc inside, coloured by the selected and error states. It keeps no state,
 * so a press changes nothing until the caller passes a new `selected`.
 */
import { type GestureResponderEvent, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Palette } from '@/palette';

interface RadioButtonProps {
  selected?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  error?: boolean;
  size?: number;
  /** Stays white inside on a coloured ground. */
  noOpacity?: boolean;
  'aria-label'?: string;
}

/**
 * An error wins over the selection, but only for the ring: the disc of a selected button stays
 * green.
 */
const ringColor = (selected?: boolean, error?: boolean) => {
  if (error) return Palette.alertError500;
  return selected ? Palette.primaryGreen500 : Palette.lightGray;
};

/**
 * A radius of half the diameter makes the box round.
 */
const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

/**
 * At size 32 the disc is 16 wide. With `noOpacity` and no selection it is 32 - 2 = 30, which fills
 * the ring up to its border of 1 on each side.
 */
export const RadioButton = ({ selected, error, size = 32, noOpacity, ...rest }: RadioButtonProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected ?? false}
    activeOpacity={0.5}
    hitSlop={Math.max(0, (44 - size) / 2)}
    style={[styles.ring, circle(size), { borderColor: ringColor(selected, error) }]}
    {...rest}
  >
    <View
      style={[
        circle(noOpacity && !selected ? size - 2 : size / 2),
        { backgroundColor: selected ? Palette.primaryGreen500 : Palette.white },
      ]}
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
