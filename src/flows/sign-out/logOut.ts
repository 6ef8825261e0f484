import { attempt } from '@/data/analytics/attempt';
import { graphqlClient } from '@/data/client/graphqlClient';
import { UserSignOut } from '@/data/client/session/session';
import { readSession } from '@/data/client/session/storedSession';
import { DEVICE_TOKEN } from '@/data/client/storageKeys';
import { updateField } from '@/data/client/updateField';
import { INVALIDATE_DEVICE_TOKEN } from '@/data/operations/people/account';
import { UPDATE_USER, USER_ID } from '@/data/operations/people/currentUser';
import { localNotifications } from '@/platform/notifications';
import { store } from '@/platform/store';
import { startAnew } from '../navigation/modes';
import { attemptInTime, forgetSession } from './forgetSession';

/** From here on every screen takes the person for signed out. */
const blankUser = () => {
  const id = graphqlClient.readQuery({ query: USER_ID })?.me?.id;
  if (!id) return;
  const user = { __typename: 'User', id };
  updateField(user, 'reservations', []);
  updateField(user, 'id', '');
};

/** Ends with the first step that fails. None may start late: somebody else may be signed in by then. */
const leaveServer = async (userId: string | null) => {
  const steps = [
    async () =>
      userId && graphqlClient.mutate({ mutation: UPDATE_USER, variables: { id: userId, pushesCount: 0 } }),
    () => localNotifications.clear(),
    async () => {
      const token = (await store.getItem(DEVICE_TOKEN)) ?? '';
      await graphqlClient.mutate({ mutation: INVALIDATE_DEVICE_TOKEN, variables: { token } });
    },
  ];
  for (const step of steps) if (!(await attemptInTime(step))) return;
};

/**
 * Ends the session: the one place that does. `done` is called at the end, whatever failed on the way. There is no
 * `userId` when the account has just been deleted.
 */
export const logOut = async (userId: string | null, done: () => void) => {
  await leaveServer(userId);
  await attempt(blankUser);
  await attemptInTime(async () => UserSignOut(await readSession()));
  await attempt(forgetSession);
  await attemptInTime(() => graphqlClient.clearStore());
  await attempt(() => startAnew('Guest'));
  done();
};
