/*
 * Checks the texts and the lifetime of the flash message through the real provider, on fake timers
 * so that closing can be stepped by the millisecond.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { FlashMessageProvider, useFlashMessage } from './FlashMessageProvider';

const openApp = () => {
  const { result } = renderHook(useFlashMessage, { wrapper: FlashMessageProvider });
  // The function that closes the message is discarded here; the messages go by timer or by a
  // press.
  return (...options: Parameters<typeof result.current>) => act(() => void result.current(...options));
};
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, ['Changes saved', 'Thank you for your update']],
  [{ description: 'Photos removed' }, ['Changes saved', 'Photos removed']],
  [{ title: '', description: '' }, ['Success']],
  [{ type: 'error', description: 'No connection' }, ['Error', 'No connection']],
] as const)('%j reads %j', (options, expected) => {
  openApp()(options);
  expect(texts()).toEqual(expected);
});

// The second message has autoClose off, yet it goes at 600 + 100 = 700 ms, when the first one's
// time is up.
test('a message that takes the place of another goes with the time of the first', () => {
  const show = openApp();
  show({ msTimer: 700 });
  wait(600);
  show({ type: 'error', autoClose: false });
  expect(texts()).toEqual(['Error']);
  wait(100);
  expect(texts()).toEqual([]);

  // With no timer running before it, such a message outlasts ten seconds and closes on a press.
  show({ autoClose: false });
  wait(10_000);
  fireEvent.press(screen.getByText('Changes saved'));
  expect(texts()).toEqual([]);
});
