/*
 * Draws a small square button with a funnel, whose colours swap when filters are in use. It holds
 * no state: the caller says whether it is selected.
 */
import { type GestureResponderEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from './IconButton';
import { shadowStyle } from '../styles/shadows';

interface FilterIconButtonProps {
  selected?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
}

export const FilterIconButton = ({ selected = false, onPress, style }: FilterIconButtonProps) => {
  // Goes to the square and to the icon, so the two match. A `backgroundColor` in the caller's
  // `style` would change the square but not the icon.
  const fill = selected ? Palette.primaryGreen500 : Palette.showWhite;
  return (
    <IconButton
      aria-label="Filters"
      aria-selected={selected}
      hitSlop={6}
      onPress={onPress}
      style={[styles.square, { backgroundColor: fill }, style]}
    >
      <Icons.FunnelOutlineIcon color={selected ? Palette.white : Palette.mediumGray} backgroundColor={fill} />
    </IconButton>
  );
};

/**
 * The side of 32 and the `hitSlop` of 6 make 44 to touch.
 */
const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 6,
    ...shadowStyle,
  },
});
