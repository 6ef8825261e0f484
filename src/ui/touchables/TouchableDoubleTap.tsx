import { type Ref, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps, type View } from 'react-native';

const WAIT = 500;

interface TouchableDoubleTapProps extends Omit<PressableProps, 'onPress'> {
  onPress?: (event: GestureResponderEvent) => void;
  onDoublePress?: (event: GestureResponderEvent) => void;
  ref?: Ref<View>;
}

/** Tells a single tap from a double tap, so a single tap is reported late. */
export const TouchableDoubleTap = ({ onPress, onDoublePress, ...rest }: TouchableDoubleTapProps) => {
  const firstTap = useRef<{ time: number; timer: ReturnType<typeof setTimeout> }>(undefined);

  useEffect(() => () => clearTimeout(firstTap.current?.timer), []);

  const tap = (event: GestureResponderEvent) => {
    if (!firstTap.current) {
      // React Native clears an event once its handlers have run.
      event.persist();
      const timer = setTimeout(() => {
        firstTap.current = undefined;
        onPress?.(event);
      }, WAIT);
      firstTap.current = { time: Date.now(), timer };
    } else if (Date.now() - firstTap.current.time < WAIT) {
      clearTimeout(firstTap.current.timer);
      firstTap.current = undefined;
      onDoublePress?.(event);
    }
  };

  return <Pressable role="button" {...rest} onPress={tap} />;
};
