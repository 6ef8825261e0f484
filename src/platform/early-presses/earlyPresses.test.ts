import { act, renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { pressedInARow, startWaits, takeEarlyPress, useWait } from './index';

jest.useFakeTimers();
afterEach(jest.runOnlyPendingTimers);

const button = { parentElement: null };
const next = { parentElement: null };
pressedInARow(next as never);

/** Whether a press counts on that button, or on something inside of it. */
const counts = (parentElement: object, tagName = 'RN:View') =>
  !takeEarlyPress({ target: { parentElement, tagName } } as unknown as GestureResponderEvent);

test.each([
  ['two presses right after the change', [200, 200], [false, false]],
  ['presses of an impatient person', [300, 500, 590, 590], [false, false, false, false]],
  ['a press after a rest', [300, 610], [false, true]],
  ['the next one too', [610, 10, 10], [true, true, true]],
])('%s', (_, pauses, expected) => {
  startWaits();
  const presses = pauses.map((pause) => {
    jest.advanceTimersByTime(pause);
    return counts(button);
  });
  expect(presses).toEqual(expected);
});

test('what is pressed in a row waits briefly, and no press prolongs that', () => {
  startWaits();
  const presses = [100, 100, 110, 10].map((pause) => {
    jest.advanceTimersByTime(pause);
    return counts(next);
  });
  expect(presses).toEqual([false, false, true, true]);
  expect(counts(button)).toBe(false);
});

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('what saves takes a press a second after one that ticked a box', () => {
  const { result } = renderHook(() => useWait(true));
  act(() => startWaits());
  pass(1000);
  expect(counts(button)).toBe(true);
  pass(1000);
  expect(result.current).toBe(false);
});

test('what pays, deletes or saves waits until an impatient finger has rested', () => {
  const { result } = renderHook(() => useWait(true));
  expect(result.current).toBe(false);
  act(() => startWaits());
  pass(900);
  expect(counts(button)).toBe(true);
  pass(900);
  expect(result.current).toBe(true);
  // A touch of a field is none of an impatient finger.
  expect(counts(button, 'RN:AndroidTextInput')).toBe(true);
  pass(110);
  expect(result.current).toBe(false);
});
