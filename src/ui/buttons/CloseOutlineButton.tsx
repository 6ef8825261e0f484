import { type GestureResponderEvent, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';

export interface CloseButtonProps {
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  iconSize?: number;
}

/** A thin cross. */
export const CloseOutlineButton = ({ onPress, style, iconSize = 16 }: CloseButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Close"
    hitSlop={20}
    onPress={onPress}
    style={style}
  >
    <Icons.CloseOutlineIcon size={iconSize} />
  </TouchableOpacity>
);
