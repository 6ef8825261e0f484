import { parseStored } from '@/data/client/parseStored';
import type { Day } from '@/data/rules/days';
import { store } from '@/platform/store';

/** A booking that the server hasn't answered for yet. */
export interface SentBooking {
  userId: string;
  spotId: string;
  /** On the spot's calendar. */
  date: Day;
  /** The hour at which the visit starts. */
  time: number;
  /** What messages to the guest call it. */
  name: string;
  /** The guest's visits before it. A later list has the new one too. */
  earlierVisitIds: readonly string[];
  /** In milliseconds since 1970. */
  sentAt: number;
}

const DAY = 24 * 3_600_000;

const keyOf = (userId: string) => `sentBooking:${userId}`;

/** Keeps the booking on the device, where it outlives a reload and another account's session. */
export const keepSentBooking = (booking: SentBooking) =>
  store.setItem(keyOf(booking.userId), JSON.stringify(booking));

/** Tells whether it was still there: another tab may have been answered first. */
export const forgetSentBooking = async ({ userId, sentAt }: SentBooking) => {
  const kept = await readSentBooking(userId);
  if (kept?.sentAt !== sentAt) return false;
  await store.removeItem(keyOf(userId));
  return true;
};

/** One of another day no longer keeps the guest from booking: by then the server's e-mails have told. */
export const readSentBooking = async (userId: string, now = Date.now()): Promise<SentBooking | undefined> => {
  const booking = parseStored<SentBooking>(await store.getItem(keyOf(userId)));
  return booking && now - booking.sentAt < DAY ? booking : undefined;
};
