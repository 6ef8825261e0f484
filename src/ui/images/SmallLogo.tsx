/*
 * Draws the mark as layered vector shapes, scaled to `size` by the view box. Later shapes cover
 * earlier ones, so the head has to come first.
 */
import Svg, { Ellipse, Path } from 'react-native-svg';
import { Palette } from '@/palette';

/**
 * All shapes mirror at x = 512, the middle of the view box (150 + 724 / 2): 268 here answers to
 * 756, as the eyes' 414 does to 610.
 */
const HEAD =
  'M268 543Q192 420 182 230 180 192 210 195 360 225 448 411 512 399 576 411 664 225 814 195 844 192 842 230 832 420 756 543 794 620 738 651 650 700 574 790 550 814 512 814 474 814 450 790 374 700 286 651 230 620 268 543Z';
const INNER_EARS =
  'M240 257q95 45 153 171-52 22-87 60-55-95-66-231ZM784 257q-95 45-153 171 52 22 87 60 55-95 66-231Z';
const NOSE = 'M476 738c0-20 72-20 72 0 0 22-20 40-36 40s-36-18-36-40Z';

/** The app's mark without its name. */
export const SmallLogo = ({ size = 44 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="150 150 724 724">
    <Path d={HEAD} fill={Palette.primaryGreen500} />
    <Path d={INNER_EARS} fill={Palette.primaryGreen200} />
    <Ellipse cx={414} cy={582} rx={21} ry={27} fill={Palette.white} />
    <Ellipse cx={610} cy={582} rx={21} ry={27} fill={Palette.white} />
    <Path d={NOSE} fill={Palette.white} />
  </Svg>
);
