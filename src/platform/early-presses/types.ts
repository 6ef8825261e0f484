import type { HostInstance, ViewProps } from 'react-native';

/**
 * The `ref` of a button that waits for its first press in a way of its own: `pressedInARow` only briefly, as it is
 * pressed several times in a row or leads back, `pressedForGood` longer, as it pays, deletes or saves.
 */
export type PressedInItsWay = (button: HostInstance | null) => void;

/**
 * For a view around all that a window shows: a press that comes too early ends there. It never becomes a native view,
 * in which lists wouldn't scroll while it holds the touch.
 */
export type EndsEarlyPresses = Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEnd' | 'style'>;
