import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { controls } from '@/icons/artwork/controls';
import { statuses } from '@/icons/artwork/statuses';

const AnimatedSvg = Animated.createAnimatedComponent(Svg);

type AnimatedIconProps = Pick<ComponentProps<typeof AnimatedSvg>, 'animatedProps'>;

/** White icons whose width and height are animated. */
const animatedIcon = (path: string) => (size: AnimatedIconProps) => (
  <AnimatedSvg {...size} viewBox="0 0 24 24">
    <Path d={path} fill="white" fillRule="evenodd" />
  </AnimatedSvg>
);

export const AnimatedCloseIcon = animatedIcon(controls.CloseIcon.path);
export const AnimatedLikeIcon = animatedIcon(statuses.LikeIcon.path);
