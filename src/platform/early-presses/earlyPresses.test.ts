/*
 * Feeds made-up touches to the early-press handlers under fake timers and notes which count as
 * presses (x) and which are swallowed (-). Each row pairs its places with the pauses before them,
 * in milliseconds. The handlers' module is shared by all rows, so time has to pass between them.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { endsEarlyPresses, pressedForGood, pressedInARow, startWaits, useIsNew } from './index';

jest.useFakeTimers();

/**
 * These are told apart by identity: each becomes the parent of a touched target, and this first
 * one is registered for no special treatment.
 */
const button = { parentElement: null };
const next = { parentElement: null };
pressedInARow(next as never);
const save = { parentElement: null };
pressedForGood(save as never);

/** Whether a touch counts as a press on that button, or on something inside of it. */
const counts = (parentElement: object, [from, to = from]: number[], tagName = 'RN:View') => {
  const touch = (pageX?: number) =>
    ({
      target: { parentElement, tagName },
      nativeEvent: { pageX, pageY: 0 },
    }) as unknown as GestureResponderEvent;
  // True means that the touch is claimed in the capture phase, before the button inside can have
  // it.
  const isEarly = endsEarlyPresses.onStartShouldSetResponderCapture?.(touch(from));
  endsEarlyPresses.onTouchEnd?.(touch(to));
  return !isEarly;
};

const HERE = [100];
const BESIDE = [130];
const THERE = [150];
/**
 * Begins at 100 and ends at 200, a movement instead of a press.
 */
const FLICK = [100, 200];

// In the first row the pauses of 300, 500 and 590 add up to 1390, yet all three presses are
// swallowed, since each one starts the wait again; only the pause of 610 is long enough. In the
// third row nothing prolongs the wait: 200 + 90 = 290 is still early, and 310 counts.
test.each([
  ['again and again at one place', button, [HERE, BESIDE, HERE, HERE], [300, 500, 590, 610], '---x'],
  ['after a rest', button, [HERE, HERE, HERE], [610, 10, 10], 'xxx'],
  ['elsewhere, while nothing prolongs the wait', button, [THERE, THERE, THERE], [200, 90, 20], '--x'],
  ['where an impatient finger has scrolled', button, [FLICK, FLICK, HERE], [290, 290, 30], '--x'],
  ['in a row', next, [HERE, HERE, HERE, HERE], [100, 100, 110, 10], '--xx'],
  ['in a row, elsewhere', next, [THERE], [0], 'x'],
  ['on what saves', save, [HERE, HERE, HERE], [900, 900, 1010], '--x'],
  ['on what saves, for as long as two seconds', save, [HERE, HERE, HERE, HERE], [700, 700, 590, 20], '---x'],
  ['on what saves, elsewhere', save, [THERE, THERE], [500, 110], '-x'],
])('presses %s', (_, target, places, pauses, expected) => {
  // Lets the waits of the row before run out; the longest that a row expects ends by two seconds.
  jest.advanceTimersByTime(2000);
  counts(button, HERE);
  startWaits();
  const heard = places.map((place, index) => {
    jest.advanceTimersByTime(pauses[index]!);
    return counts(target, place) ? 'x' : '-';
  });
  expect(heard.join('')).toBe(expected);
});

test('whoever writes isn’t pressing again', () => {
  startWaits();
  expect(counts(button, HERE, 'RN:AndroidTextInput')).toBe(true);
});

test('what has just changed isn’t paid or deleted at once', () => {
  // The value of the first drawing isn't new; only a later change is, and that wears off within a
  // second.
  const { result, rerender } = renderHook(useIsNew, { initialProps: 'Monday' });
  expect(result.current).toBe(false);
  rerender('Tuesday');
  expect(result.current).toBe(true);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(false);
});
