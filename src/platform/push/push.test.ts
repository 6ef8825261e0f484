/*
 * Checks that a token asked for during a removal waits until the removal has settled, be it by
 * success or failure.
 */
import { deleteToken, getToken } from '@react-native-firebase/messaging';
import { push } from './index';

jest.mock('@react-native-firebase/messaging', () => ({
  deleteToken: jest.fn(),
  getMessaging: jest.fn(),
  getToken: jest.fn(async () => 'new'),
}));

test.each([
  ['has been given up', (end: () => void) => end()],
  ['could not be given up', (_: () => void, fail: (error: Error) => void) => fail(new Error('No network'))],
])('there is a new address only once the last one %s', async (_, answer) => {
  const answered = new Promise<void>((end, fail) => {
    setTimeout(() => answer(end, fail), 20);
  });
  jest.mocked(deleteToken).mockReturnValueOnce(answered);
  const drop = push.dropToken().catch(() => undefined);
  const token = push.token();
  // Five milliseconds are well short of the twenty after which the removal settles, so a call of
  // getToken by now would mean that nothing waits.
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(getToken).not.toHaveBeenCalled();
  await drop;
  expect(await token).toBe('new');
});
