/*
 * Draws a thin cross in an IconButton, which other close buttons can restyle through `style`. The
 * label is more than a name here: it also decides whether `pressedInARow` is attached.
 */
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { IconButton } from './IconButton';
import { pressedInARow } from '@/platform/early-presses';

export interface CloseButtonProps {
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Of the cross alone. With 16 and a `hitSlop` of 20 on each side, the area to touch is 56 wide.
   */
  iconSize?: number;
  'aria-label'?: string;
}

/** A thin cross. */
export const CloseOutlineButton = ({
  onPress,
  style,
  iconSize = 16,
  'aria-label': label = 'Close',
}: CloseButtonProps) => (
  <IconButton
    // Under another name it sends something away.
    ref={label === 'Close' ? pressedInARow : undefined}
    aria-label={label}
    hitSlop={20}
    onPress={onPress}
    style={style}
  >
    <Icons.CloseOutlineIcon size={iconSize} />
  </IconButton>
);
