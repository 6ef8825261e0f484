import { graphqlClient } from '@/data/client/graphqlClient';
import { readSession } from '@/data/client/session/storedSession';
import { DEVICE_TOKEN } from '@/data/client/storageKeys';
import { REGISTER_DEVICE_TOKEN } from '@/data/operations/people/account';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';
import { os } from '@/platform/os';
import { push } from '@/platform/push';
import { store } from '@/platform/store';

const register = async () => {
  if (await store.getItem(DEVICE_TOKEN)) return;
  const token = await push.token();
  if (!token) return;
  const { userToken } = await readSession();
  await graphqlClient.mutate({ mutation: REGISTER_DEVICE_TOKEN, variables: { platform: os, token } });
  // Another person may have signed in meanwhile, and the server must hear of this phone again.
  if ((await readSession()).userToken === userToken) await store.setItem(DEVICE_TOKEN, token);
};

let running: Promise<void> | undefined;

/** Lets the server send push messages to this phone. Runs on its own; a failed try is made again next time. */
export const registerDeviceToken = () => {
  running ??= register()
    .catch((error: Error) => showErrorDevEnv(error, 'Home'))
    .finally(() => {
      running = undefined;
    });
};
