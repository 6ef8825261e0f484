/*
 * Checks that the phone's push token reaches the server once, and counts as registered only after
 * success for the same user. The stored token is the mark of success, so the tests read both the
 * store and the requests sent.
 */
import { waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { storeSession } from '@/data/client/session/storedSession';
import { push } from '@/platform/push';
import { store } from '@/platform/store';
import { openMarketplace } from '../../../tests/marketplace';
import { registerDeviceToken } from './registerDeviceToken';

/**
 * Must equal the key that `registerDeviceToken` writes under.
 */
const KEY = 'fcmToken';
/**
 * A short wait for cases where nothing should happen, which leaves no change to wait for.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(async () => {
  localStorage.clear();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  jest.mocked(push.token).mockResolvedValue('phone');
});

const open = async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  // Filters when called, so the result includes requests made after `open` returned.
  return () => requests.filter(({ name }) => name === 'addToken').map(({ variables }) => variables.token);
};

test('calls at the same time register once, and a registered phone sends nothing more', async () => {
  const sent = await open();
  registerDeviceToken();
  registerDeviceToken();
  await waitFor(async () => expect(await store.getItem(KEY)).toBe('phone'));
  // The stored token ends this call before any request.
  registerDeviceToken();
  await settle();
  expect(sent()).toEqual(['phone']);
});

test('after a failure the next call tries again', async () => {
  // The server refuses a signed-out phone.
  await openMarketplace();
  registerDeviceToken();
  await settle();
  expect(await store.getItem(KEY)).toBeNull();

  await open();
  registerDeviceToken();
  await waitFor(async () => expect(await store.getItem(KEY)).toBe('phone'));
});

test('a registration for someone who has signed out meanwhile does not count for the next user', async () => {
  // Switches the session during the request, so the user token read afterwards differs from the
  // one read before.
  const mutate = jest.spyOn(graphqlClient, 'mutate').mockImplementationOnce(async () => {
    await storeSession({ userToken: 'next user' });
    return {};
  });
  registerDeviceToken();
  await settle();
  expect(mutate).toHaveBeenCalled();
  expect(await store.getItem(KEY)).toBeNull();
});
