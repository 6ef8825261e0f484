/*
 * Draws a title that can be pressed, without a border but on a white ground.
 */
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Palette } from '@/palette';
import type { ColorName } from '../styles/colors';
import { MediumP } from '../text/variants';

interface NoBorderButtonProps {
  title: string;
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * Colours the title, not the ground.
   */
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** A text to press. */
export const NoBorderButton = ({ title, onPress, color = 'deepGray', style }: NoBorderButtonProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.button, style]}>
    <MediumP color={color}>{title}</MediumP>
  </TouchableOpacity>
);

/**
 * The height comes from the text and its padding. On a ground that isn't white the button shows as
 * a white box unless the caller's `style` changes its `backgroundColor`.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    backgroundColor: Palette.white,
  },
});
