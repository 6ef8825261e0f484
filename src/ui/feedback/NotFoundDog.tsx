/*
 * Draws the dog from plain SVG shapes. Later shapes cover earlier ones, so the order is the depth:
 * shadow, tail, body and paws first, then the head, and last the green band with its round tag
 * over the neck. The head is one group turned by -9 degrees about the point (64, 54), which
 * carries its top from (64, 16) to about (58, 16); the band stands outside the group and isn't
 * turned. The view box equals the size, so one unit is one point.
 */
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Palette } from '@/palette';

/**
 * Body and head share this colour, so they read as one animal; change it here for both.
 */
const FUR = '#C98B5A';
const DARK_FUR = '#8A5430';
const WHITE_FUR = '#F6E7D5';

/**
 * Without `fill: 'none'` an open path would be filled black. `as const` keeps 'round' a literal,
 * as the `strokeLinecap` type wants.
 */
const roundLine = { fill: 'none', strokeLinecap: 'round' } as const;

/** A puzzled dog with its head to one side. */
export const NotFoundDog = () => (
  <Svg width={129} height={160} viewBox="0 0 129 160">
    <Ellipse cx={64} cy={154} rx={52} ry={6} fill={Palette.fogGray} />
    <Path d="M97 138c14 1 23-8 22-21-1-5-8-5-8 0 1 7-5 11-14 10z" fill="#B97A4B" />
    <Path d="M64 84c-26 0-37 24-37 48 0 13 5 20 14 20h46c9 0 14-7 14-20 0-24-11-48-37-48z" fill={FUR} />
    <Path d="M64 90c-12 0-17 12-17 30 0 15 3 32 17 32s17-17 17-32c0-18-5-30-17-30z" fill={WHITE_FUR} />
    <Path d="M47 116v30M81 116v30" stroke="#A9683B" strokeWidth={2.5} {...roundLine} />
    <Path d="M36 154c0-7 5-10 11-10s11 3 11 10zM70 154c0-7 5-10 11-10s11 3 11 10z" fill={WHITE_FUR} />
    <G transform="rotate(-9 64 54)">
      <Path d="M64 16c-24 0-36 15-36 36 0 24 15 37 36 37s36-13 36-37c0-21-12-36-36-36z" fill={FUR} />
      <Path d="M64 17c-5 10-6 22-5 32h10c1-10 0-22-5-32z" fill={WHITE_FUR} />
      <Path
        d="M40 20c-14-3-25 9-26 27-1 13 3 25 10 24 8-1 10-14 13-26 2-9 6-17 11-21-2-2-5-3-8-4zM88 20c14-3 25 9 26 27 1 13-3 25-10 24-8-1-10-14-13-26-2-9-6-17-11-21 2-2 5-3 8-4z"
        fill={DARK_FUR}
      />
      <Ellipse cx={64} cy={66} rx={20} ry={16} fill={WHITE_FUR} />
      <Circle cx={48} cy={48} r={4.5} fill={Palette.darkGray} />
      <Circle cx={80} cy={48} r={4.5} fill={Palette.darkGray} />
      <Circle cx={49.5} cy={46.5} r={1.5} fill={Palette.white} />
      <Circle cx={81.5} cy={46.5} r={1.5} fill={Palette.white} />
      <Path d="M42 37c3-3 7-4 10-3M86 35c-3-3-7-3-10-1" stroke={DARK_FUR} strokeWidth={2.5} {...roundLine} />
      <Path d="M55 58c0-4 4-5 9-5s9 1 9 5-5 8-9 8-9-4-9-8z" fill={Palette.darkGray} />
      <Path
        d="M64 66v5M55 73c3 3 7 2 9-2 2 4 6 5 9 2"
        stroke={Palette.darkGray}
        strokeWidth={2}
        {...roundLine}
      />
    </G>
    <Path d="M45 88c11 6 28 6 38-1 2 3 3 5 3 7-11 8-32 9-44 1 0-3 1-5 3-7z" fill={Palette.primaryGreen500} />
    <Circle cx={66} cy={102} r={6} fill={Palette.alertWarning500} />
  </Svg>
);
