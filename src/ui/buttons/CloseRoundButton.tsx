/*
 * Draws a cross in a filled circle and widens the touch area of small ones.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from './IconButton';
import type { CloseButtonProps } from './CloseOutlineButton';

interface CloseRoundButtonProps extends CloseButtonProps {
  /**
   * The circle's diameter. At 24 the slop is (44 - 24) / 2 = 10 a side, which makes 44 to touch;
   * from 44 upwards it is 0, as Math.max keeps it from going negative.
   */
  size?: number;
}

/** A white cross on a grey circle. */
export const CloseRoundButton = ({
  onPress,
  style,
  size = 24,
  iconSize = 10,
  'aria-label': label = 'Close',
}: CloseRoundButtonProps) => (
  <IconButton
    aria-label={label}
    hitSlop={Math.max(0, (44 - size) / 2)}
    onPress={onPress}
    style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}
  >
    <Icons.CloseIcon size={iconSize} color={Palette.white} />
  </IconButton>
);

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.softGray },
});
