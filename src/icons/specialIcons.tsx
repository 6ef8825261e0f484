/*
 * Draws the icons that need more than one path in one colour: a second colour, a background,
 * strokes, a gradient or a fixed size. The path data comes from the artwork, and some icons reuse
 * the path of a standard one. Parts are painted in the order they are written, later ones on top.
 * Each icon is exported wrapped in `memo`, so it is drawn again only when its properties change.
 */
import { memo, useId } from 'react';
import Svg, { LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Palette } from '@/palette';
import { outdoors } from './artwork/outdoors';
import { specials } from './artwork/specials';
import { statuses } from './artwork/statuses';
import type { IconProps } from './standardIcon';

type FunnelProps = IconProps & { backgroundColor?: string };

/**
 * The background is a full square behind the funnel, so it has to come first.
 */
const FunnelOutlineIcon = ({
  size = 20,
  color = Palette.mediumGray,
  backgroundColor = 'white',
}: FunnelProps) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Rect width={20} height={20} fill={backgroundColor} />
    <Path d={specials.funnel} fill={color} />
  </Svg>
);

type PartialFenceProps = { size?: number; backgroundColor?: string };

/**
 * The gaps are painted over a whole fence in the background colour, so `backgroundColor` has to
 * match what lies behind the icon. The fence's own colour is fixed.
 */
const PartiallyFenceIcon = ({ size = 24, backgroundColor = Palette.showWhite }: PartialFenceProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d={outdoors.FenceOutlineIcon.path} fill="#484848" />
    <Path d={specials.fenceGaps} fill={backgroundColor} />
  </Svg>
);

type SecurityProps = { width?: number; height?: number; color?: string };

/**
 * Takes `width` and `height` but no `size`: a caller that passes `size` 32 still gets 20 x 20. The
 * path is drawn on a 24 grid and scaled down.
 */
const SecurityOutlineIcon = ({ width = 20, height = 20, color = Palette.mediumGray }: SecurityProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24">
    <Path d={statuses.CheckShieldIcon.path} fill={color} />
  </Svg>
);

/**
 * Its colours are fixed. Width and height are separate because the pin is taller than wide; keep
 * them near 60 to 78, or the drawing is fitted inside with empty space around it.
 */
const IosCirclePinIcon = ({ width = 60, height = 78 }: { width?: number; height?: number }) => (
  <Svg width={width} height={height} viewBox="0 0 60 78">
    <Path d={specials.pin} fill={Palette.primaryGreen500} />
    <Path d={specials.pinPaw} fill="white" />
  </Svg>
);

/**
 * Only the colour can be changed; the size stays 30 x 32.
 */
const WavingHandIcon = ({ color = Palette.secondaryBlue500 }: { color?: string }) => (
  <Svg width={30} height={32} viewBox="0 0 30 32">
    <Path d={specials.wavingHand} fill={color} />
  </Svg>
);

const StarHalfIcon = ({ size = 16 }: { size?: number }) => {
  // A browser looks a gradient up in the whole page, and one in a hidden screen paints nothing.
  const gradient = useId();
  // The two stops at 50% make a sharp edge instead of a blend: the left half is yellow and the
  // right half grey.
  return (
    <Svg width={size} height={size} viewBox={statuses.StarIcon.viewBox}>
      <LinearGradient id={gradient}>
        <Stop offset="0%" stopColor="#F2C94C" />
        <Stop offset="50%" stopColor="#F2C94C" />
        <Stop offset="50%" stopColor={Palette.lightGray} />
        <Stop offset="100%" stopColor={Palette.lightGray} />
      </LinearGradient>
      <Path d={statuses.StarIcon.path} fill={`url(#${gradient})`} />
    </Svg>
  );
};

/**
 * Drawn with lines and no fill, so `color` goes to the stroke.
 */
const DollarOutlineIcon = ({ size = 20, color = Palette.deepGray }: IconProps) => {
  // The width counts in units of the view box and grows with the icon: 1 at size 20, 2 at size 40.
  const line = {
    fill: 'none',
    stroke: color,
    strokeWidth: 1,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 20 20">
      <Path d={specials.dollar} {...line} />
      <Path d={specials.coin} {...line} />
    </Svg>
  );
};

/**
 * The white inside lies under the outline and keeps the heart filled on any background; `color`
 * changes the outline only.
 */
const LikeOutlineIcon = ({ size = 12, color = Palette.deepGray }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d={specials.heartInside} fill="white" />
    <Path d={specials.heartOutline} fill={color} />
  </Svg>
);

/**
 * `color` changes the seal, while the check on it stays white.
 */
const RoamcardIcon = ({ size = 24, color = Palette.primaryGreen500 }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d={specials.seal} fill={color} />
    <Path d={specials.sealCheck} fill="#FFF" />
  </Svg>
);

/**
 * Without a `strokeWidth` the line has the default of 1 unit, which is 1 at size 16 and 2 at size
 * 32.
 */
const ShareOutlineNewIcon = ({ size = 16, color = Palette.mediumGray }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 16 16">
    <Path d={specials.share} fill="none" stroke={color} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

/** The icons with properties, colours or parts of their own. */
export const specialIcons = {
  DollarOutlineIcon: memo(DollarOutlineIcon),
  FunnelOutlineIcon: memo(FunnelOutlineIcon),
  IosCirclePinIcon: memo(IosCirclePinIcon),
  LikeOutlineIcon: memo(LikeOutlineIcon),
  PartiallyFenceIcon: memo(PartiallyFenceIcon),
  RoamcardIcon: memo(RoamcardIcon),
  SecurityOutlineIcon: memo(SecurityOutlineIcon),
  ShareOutlineNewIcon: memo(ShareOutlineNewIcon),
  StarHalfIcon: memo(StarHalfIcon),
  WavingHandIcon: memo(WavingHandIcon),
};
