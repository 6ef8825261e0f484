/*
 * Wraps a left chevron in an IconButton with the fixed name "Back" and a lopsided touch area.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { IconProps } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { IconButton } from './IconButton';
import { pressedInARow } from '@/platform/early-presses';

interface BackButtonProps extends IconProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * At the default size the area to touch is 16 + 24 + 4 = 44 wide and 12 + 24 + 12 = 48 high.
 */
export const BackButton = ({ onPress, style, size = 24, color = Palette.deepGray }: BackButtonProps) => (
  <IconButton ref={pressedInARow} aria-label="Back" hitSlop={TOUCH_AREA} onPress={onPress} style={style}>
    <Icons.ChevronLeftIcon size={size} color={color} />
  </IconButton>
);

/** Ends before the title beside it. */
const TOUCH_AREA = { left: 16, right: 4, top: 12, bottom: 12 };
