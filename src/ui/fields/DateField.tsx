/*
 * Shows a value or a placeholder with an icon in a bordered row that acts as a button. It can't be
 * typed into: the caller opens the picker in `onPress` and passes the chosen value back as text.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { createStyleCombiner } from '../styles/createStyleCombiner';
import { RegularP } from '../text/variants';

interface DateFieldProps {
  /**
   * Shown as it is, so it has to be formatted already. Null or an empty text brings the
   * placeholder.
   */
  value?: string | null;
  placeHolder?: string;
  /**
   * Without it the field takes no presses, but keeps the look of an enabled one.
   */
  onPress?: () => void;
  disabled?: boolean;
  icon?: Icon;
  iconSize?: number;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
}

/** Looks like a field and opens a calendar, or with another icon what that stands for. */
export const DateField = ({
  value,
  placeHolder = 'Any date',
  onPress,
  disabled,
  icon: FieldIcon = Icons.CalendarOutlineIcon,
  iconSize,
  style,
  ...rest
}: DateFieldProps) => {
  // Sets a value apart from a placeholder; a disabled field uses 'deepGray' for both.
  const textColor = value ? 'darkGray' : 'lightGray';
  return (
    <TouchableOpacity
      {...rest}
      accessibilityRole="button"
      activeOpacity={0.5}
      disabled={disabled || !onPress}
      onPress={onPress}
      style={[cn('field', { empty: !value && !disabled, disabled }), style]}
    >
      <RegularP flex={1} numberOfLines={1} color={disabled ? 'deepGray' : textColor}>
        {value || placeHolder}
      </RegularP>
      <FieldIcon size={iconSize} color={value ? Palette.mediumGray : Palette.lightGray} />
    </TouchableOpacity>
  );
};

/**
 * `empty` is asked for only while the field is enabled, so a disabled one keeps the border of
 * `field`.
 */
const cn = createStyleCombiner(
  StyleSheet.create({
    field: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      // In a column `flex` is about its height.
      minHeight: 48,
      maxHeight: 48,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: Palette.softGray,
    },
    empty: { borderColor: Palette.fogGray },
    disabled: { backgroundColor: Palette.showWhite },
  }),
);
