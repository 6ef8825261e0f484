import type { GestureResponderEvent, HostInstance } from 'react-native';

/** The `ref` of a button that is pressed several times in a row, or that leads back: it waits only briefly. */
export type PressedInARow = (button: HostInstance | null) => void;

/** For the view around all that can be touched, as its `onStartShouldSetResponderCapture`: an early press ends there. */
export type TakeEarlyPress = (event: GestureResponderEvent) => boolean;
