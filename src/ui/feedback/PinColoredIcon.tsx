/*
 * Paints the pin from back to front: the whole outline, a darker right half, a white disc and the
 * paw on top.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { Palette } from '@/palette';

/**
 * Runs from the middle line x = 32 to the edge at 64 and follows the outline's right side; change
 * both together, or the lighter green shows beside it.
 */
const HALF_PIN = 'M32 0v84c6-6 32-30 32-52C64 14.3 49.7 0 32 0z';
const PAW =
  'M32 32c-5 0-10 5-10 9 0 3 2 4 4.5 4 2 0 3.5-1 5.5-1s3.5 1 5.5 1c2.5 0 4.5-1 4.5-4 0-4-5-9-10-9zM17.2 32.1a3 4 -20 1 0 5.6-2.2a3 4 -20 1 0-5.6 2.2zM41.2 29.9a3 4 20 1 0 5.6 2.2a3 4 20 1 0-5.6-2.2zM24.3 23.5a3.2 4.5 0 1 0 6.4 0a3.2 4.5 0 1 0-6.4 0zM33.3 23.5a3.2 4.5 0 1 0 6.4 0a3.2 4.5 0 1 0-6.4 0z';

/** A map pin with a paw. */
export const PinColoredIcon = () => (
  <Svg width={64} height={84} viewBox="0 0 64 84">
    <Path
      d="M32 0C14.3 0 0 14.3 0 32c0 22 26 46 32 52 6-6 32-30 32-52C64 14.3 49.7 0 32 0z"
      fill={Palette.primaryGreen500}
    />
    <Path d={HALF_PIN} fill={Palette.primaryGreen600} />
    <Circle cx={32} cy={32} r={21} fill={Palette.white} />
    <Path d={PAW} fill={Palette.alertWarning500} />
  </Svg>
);
