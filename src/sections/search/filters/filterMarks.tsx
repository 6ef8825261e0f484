/*
 * Draws a cross and a plus as stroked lines on a shared 20 by 20 grid. The cross takes a size and
 * colour, and the plus has both fixed.
 */
import Svg, { Path } from 'react-native-svg';
import type { IconProps } from '@/icons/standardIcon';
import { Palette } from '@/palette';

const Mark = ({ path, size, color }: { path: string } & Required<IconProps>) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path d={path} stroke={color} strokeWidth={1.5} strokeLinecap="round" />
  </Svg>
);

export const CloseForFilterIcon = ({ size = 20, color = Palette.primaryGreen500 }: IconProps) => (
  <Mark path="m6.5 6.5 7 7m0-7-7 7" size={size} color={color} />
);

export const PlusForFilterIcon = () => <Mark path="M10 5v10m5-5H5" size={20} color={Palette.darkGray} />;
