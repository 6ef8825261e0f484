import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { controls } from '@/icons/artwork/controls';
import { statuses } from '@/icons/artwork/statuses';

/** White icons with an animated size. A phone doesn't scale a drawing by its own width, only by that of its box. */
const animatedIcon =
  (path: string) =>
  ({ size }: { size: ComponentProps<typeof Animated.View>['style'] }) => (
    <Animated.View style={size}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24">
        <Path d={path} fill="white" fillRule="evenodd" />
      </Svg>
    </Animated.View>
  );

export const AnimatedCloseIcon = animatedIcon(controls.CloseIcon.path);
export const AnimatedLikeIcon = animatedIcon(statuses.LikeIcon.path);
