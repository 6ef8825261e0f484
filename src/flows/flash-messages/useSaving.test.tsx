/*
 * Drives `useSaving` through a failed press and then a successful one, with fake timers in place
 * of waiting.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { FlashMessageProvider, useFlashMessage } from './FlashMessageProvider';
import { useSaving } from './useSaving';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a failure goes with the next press, and what that one tells goes by itself', async () => {
  const { result } = renderHook(() => ({ ...useSaving(), show: useFlashMessage() }), {
    wrapper: FlashMessageProvider,
  });
  await act(() => result.current.run(() => Promise.reject(new Error('No connection'))));
  // The error is shown with `autoClose: false`, so even ten seconds must leave it on the screen.
  act(() => jest.advanceTimersByTime(10_000));
  expect(screen.getByText('No connection')).toBeTruthy();

  // The second task hangs until `answer` is called, so the check after the press sees the screen
  // while saving is still under way.
  let answer = () => {};
  const saved = new Promise<void>((resolve) => (answer = resolve));
  act(() => void result.current.run(() => saved.then(() => result.current.show())));
  expect(screen.queryByText('No connection')).toBeNull();
  await act(async () => answer());
  expect(screen.getByText('Changes saved')).toBeTruthy();
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText('Changes saved')).toBeNull();
});
