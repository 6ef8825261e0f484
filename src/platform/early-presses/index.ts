/*
 * Buttons register their kind of press through a ref, and the surrounding view hands each touch's
 * kind and place to `beginPress` and `endPress`. The true that `beginPress` returns for an early
 * touch makes that view the responder, so no button inside gets it.
 */
import type { GestureResponderEvent, HostInstance } from 'react-native';
import type { EndsEarlyPresses, PressedInItsWay } from './types';
import { beginPress, endPress, type Press } from './waits';

export { startWaits, useIsNew } from './waits';

/**
 * Weak keys let a button that has gone be collected, as nothing takes it out here.
 */
const ways = new WeakMap<object, Press>();

const pressed =
  (way: Press): PressedInItsWay =>
  (button) => {
    if (button) ways.set(button, way);
  };

export const pressedInARow = pressed('inARow');
export const pressedForGood = pressed('forGood');

/**
 * The nearest registered ancestor decides: a touch on an icon in a `pressedForGood` button climbs
 * to 'forGood', and one that meets none ends as 'usual'.
 */
const wayOf = (view: HostInstance['parentElement']): Press =>
  view ? (ways.get(view) ?? wayOf(view.parentElement)) : 'usual';

const placeOf = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => ({ x, y });

// Scrolling, pulling and typing don't ask who has taken the touch.
export const endsEarlyPresses: EndsEarlyPresses = {
  style: { display: 'contents' },
  onStartShouldSetResponderCapture: (event) =>
    beginPress(event.target.tagName.includes('TextInput') ? 'typing' : wayOf(event.target), placeOf(event)),
  onTouchEnd: (event) => endPress(placeOf(event)),
};
