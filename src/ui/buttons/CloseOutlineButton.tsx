import { type GestureResponderEvent, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { pressedInARow } from '@/platform/early-presses';

export interface CloseButtonProps {
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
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
  <TouchableOpacity
    // Under another name it sends something away.
    ref={label === 'Close' ? pressedInARow : undefined}
    accessibilityRole="button"
    aria-label={label}
    hitSlop={20}
    onPress={onPress}
    style={style}
  >
    <Icons.CloseOutlineIcon size={iconSize} />
  </TouchableOpacity>
);
