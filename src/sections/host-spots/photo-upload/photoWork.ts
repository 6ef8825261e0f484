import { readHostSpot } from '@/data/operations/spots/hostSpots';

/** What was begun last with the photos of each spot. */
const lastWork = new Map<string, Promise<unknown>>();

/** Spots whose photos may be others than the app shows: the answer to a change got lost. */
const unread = new Set<string>();

/**
 * Does the work once all that was begun before with that spot's photos has ended, whichever screen began it: who
 * writes the list sends all of it, and would undo what the other one wrote.
 */
export const inTurn = <Result>(spotId: string, work: () => Promise<Result>) => {
  const before = lastWork.get(spotId) ?? Promise.resolve();
  const result = before.then(work, work);
  lastWork.set(spotId, result);
  return result;
};

export const isUnread = (spotId: string) => unread.has(spotId);

/** Sends a change of the spot's photos. When that fails, it may have been made all the same. */
export const changePhotos = async <Answer>(spotId: string, send: () => Promise<Answer>) => {
  unread.add(spotId);
  const answer = await send();
  unread.delete(spotId);
  return answer;
};

export const readPhotos = async (spotId: string) => {
  await readHostSpot(spotId);
  unread.delete(spotId);
};
