/*
 * Draws a box whose state belongs to the caller: a press only reports the opposite of `checked`,
 * and the tick changes once the caller passes the new value back. `checked` and `disabled`
 * together pick exactly one of four looks, and `error` is asked for on top of it.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { createStyleCombiner } from '../styles/createStyleCombiner';

interface CheckBoxProps {
  checked: boolean;
  onChecked: (checked: boolean) => void;
  /**
   * The side of the box. The touch area reaches 10 further on each side, so the default 24 takes
   * presses over 44 by 44. The tick stays 20 whatever the size.
   */
  size?: number;
  disabled?: boolean;
  error?: boolean;
  /**
   * Comes last, so it can override the look and the size.
   */
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

export const CheckBox = ({
  checked,
  onChecked,
  size = 24,
  disabled = false,
  error = false,
  style,
  'aria-label': label,
}: CheckBoxProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    aria-label={label}
    aria-checked={checked}
    activeOpacity={0.8}
    hitSlop={10}
    disabled={disabled}
    onPress={() => onChecked(!checked)}
    style={[
      cn('box', {
        checked: checked && !disabled,
        unchecked: !checked && !disabled,
        disabledChecked: checked && disabled,
        disabledUnchecked: !checked && disabled,
        error,
      }),
      { width: size, height: size },
      style,
    ]}
  >
    {checked && <Icons.CheckIcon size={20} color="white" />}
  </TouchableOpacity>
);

const cn = createStyleCombiner(
  StyleSheet.create({
    box: { borderRadius: 4, marginLeft: 4, alignItems: 'center', justifyContent: 'center' },
    checked: { backgroundColor: Palette.primaryGreen500 },
    unchecked: { backgroundColor: Palette.white, borderWidth: 1, borderColor: Palette.lightGray },
    disabledChecked: { backgroundColor: Palette.softGray },
    disabledUnchecked: { backgroundColor: Palette.showWhite, borderWidth: 1, borderColor: Palette.fogGray },
    error: { backgroundColor: Palette.white, borderWidth: 1, borderColor: Palette.alertError500 },
  }),
);
