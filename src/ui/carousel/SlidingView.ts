import Animated from 'react-native-reanimated';

/** In a file of its own, so that the animations load with the first one that runs. */
export const SlidingView = Animated.View;
