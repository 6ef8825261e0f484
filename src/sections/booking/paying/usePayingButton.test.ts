/*
 * Runs usePayingButton on fake timers, to see when a total counts as new.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePayingButton } from './usePayingButton';

jest.mock('@/platform/early-presses', () =>
  jest.requireActual<object>('../../../platform/early-presses/index'),
);
jest.useFakeTimers();

test('the button waits after another total, not after the same one read anew', () => {
  const { result, rerender } = renderHook((total: string | undefined) => usePayingButton(total), {
    initialProps: '$12' as string | undefined,
  });
  // Lets the wait after the first total pass.
  act(() => jest.advanceTimersByTime(1100));
  expect(result.current.disabled).toBe(false);
  // Goes through undefined, as a price does while it is read again; the hook keeps the last total
  // meanwhile, so $12 after $12 isn't new.
  const disabledAfter = (total: string) => {
    rerender(undefined);
    expect(result.current.disabled).toBe(true);
    rerender(total);
    return result.current.disabled;
  };
  expect(disabledAfter('$12')).toBe(false);
  expect(disabledAfter('$7')).toBe(true);
});
