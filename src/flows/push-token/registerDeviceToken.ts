import { graphqlClient } from '@/data/client/graphqlClient';
import { readSession } from '@/data/client/storedSession';
import { REGISTER_DEVICE_TOKEN } from '@/data/operations/account';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';
import { os } from '@/platform/os';
import { push } from '@/platform/push';
import { store } from '@/platform/store';

/** The token that the server knows. */
const KEY = 'fcmToken';

const register = async () => {
  if (await store.getItem(KEY)) return;
  const token = await push.token();
  if (!token) return;
  const { userToken } = await readSession();
  await graphqlClient.mutate({ mutation: REGISTER_DEVICE_TOKEN, variables: { platform: os, token } });
  // Another person may have signed in meanwhile, and the server must hear of this phone again.
  if ((await readSession()).userToken === userToken) await store.setItem(KEY, token);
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
