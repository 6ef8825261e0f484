import { attempt } from '@/data/analytics/attempt';
import { PERSONAL_KEYS, UUID } from '@/data/client/storageKeys';
import { disconnectActionCable } from '@/data/client/transport/splitTransport';
import { within } from '@/data/client/within';
import { push } from '@/platform/push';
import { randomUuid } from '@/platform/random';
import { store } from '@/platform/store';

/** Long enough for a slow network; without one the sign-out goes on all the same. */
const LIMIT = 5000;

/** The session must end on this device in any case, so no step may stop the next one. */
export const attemptInTime = (step: () => Promise<unknown>) => attempt(() => within(LIMIT, step()));

/** The device forgets who was signed in. */
export const forgetSession = async () => {
  await attemptInTime(() => store.multiRemove([...PERSONAL_KEYS, UUID]));
  await attemptInTime(() => store.setItem(UUID, randomUuid()));
  // The server may go on sending messages for this person. Nobody waits until the push service has answered.
  void attempt(push.dropToken);
  disconnectActionCable();
};
