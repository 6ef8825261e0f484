import { type StackCardInterpolationProps, TransitionPresets } from '@react-navigation/stack';
import { Animated } from 'react-native';

export const fadeInterpolator = ({ current }: StackCardInterpolationProps) => ({
  cardStyle: { opacity: current.progress },
});

/** The card comes up from below the screen and dims what lies under it. */
export const modalInterpolator = ({
  current,
  inverted,
  layouts: { screen },
}: StackCardInterpolationProps) => {
  const below = current.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [screen.height, 0],
    extrapolate: 'clamp',
  });
  return {
    cardStyle: { transform: [{ translateY: Animated.multiply(below, inverted) }] },
    overlayStyle: {
      opacity: current.progress.interpolate({
        inputRange: [0, 1, 1.0001, 2],
        outputRange: [0, 0.3, 1, 1],
        extrapolate: 'clamp',
      }),
    },
  };
};

/** Shows in place, without a slide or a fade. */
export const inPlaceInterpolator = () => ({});

/** The card slides up from the bottom edge. */
export const modalBehaviourOption = TransitionPresets.ModalSlideFromBottomIOS;
