import { requestError } from '@/data/client/errors';
import { within } from '@/data/client/within';
import { isStripeError } from '@/data/rules/checkout';
import { lookUntilSure } from '../paying/lookUntilSure';
import { forgetSentBooking, keepSentBooking, readSentBooking, type SentBooking } from './sentBooking';

export interface BookedVisit {
  id: string;
}

/**
 * Where a guest's last booking stands: answered for, on its way, or "unclear": its answer got lost, and the visit is
 * looked for.
 */
export type BookingPhase = 'answered' | 'sent' | 'unclear';

interface Surroundings {
  /** The visit that a booking made, as the server has it now. Fails while that guest isn't the one who asks. */
  findVisit: (booking: SentBooking) => Promise<BookedVisit | undefined>;
  /** Tells the guest what became of a booking for which no checkout waits any more. */
  tell: (booking: SentBooking, visit: BookedVisit | undefined) => void;
}

/** The client waits so long for an answer, and the server may be at work so long after that. */
const ANSWER_LIMIT = 60_000;
const LATE_WORK = 60_000;
const LOOK_LIMIT = 10_000;

const NOT_BOOKED = 'Your booking did not go through, and you were not charged. Please try again.';

/** Whether the server said that nothing is booked. A fault further down the answer comes after the booking. */
const isRefusal = (error: unknown) => {
  const { graphQLErrors, networkError } = requestError(error);
  const status = networkError?.statusCode ?? 0;
  return (status >= 400 && status < 500) || !!graphQLErrors?.some(({ path }) => !path || path.length < 2);
};

/** Sends a guest's bookings, each of them once, and none before the last one is answered for. */
export const createBookingSubmission = ({ findVisit, tell }: Surroundings) => {
  const phases = new Map<string, BookingPhase>();
  const listeners = new Set<() => void>();
  const phaseOf = (userId: string) => phases.get(userId) ?? 'answered';
  const enter = (userId: string, phase: BookingPhase) => {
    phases.set(userId, phase);
    listeners.forEach((listener) => listener());
  };

  const lookFor = (booking: SentBooking) => {
    enter(booking.userId, 'unclear');
    const lostAt = Math.min(Date.now(), booking.sentAt + ANSWER_LIMIT);
    return lookUntilSure(() => findVisit(booking), lostAt + LATE_WORK);
  };

  const visitDespite = async (error: unknown, booking: SentBooking) => {
    if (!isRefusal(error)) return lookFor(booking);
    if (isStripeError(error)) return undefined;
    // On a broken connection a device may send a request anew by itself, which then finds its own visit there.
    return within(LOOK_LIMIT, findVisit(booking)).catch(() => undefined);
  };

  /**
   * Finds out what became of a booking that a reload, another tab or a lost connection has left without an answer,
   * and tells the guest. False when there is none.
   */
  const clearUp = async (userId: string) => {
    if (phaseOf(userId) !== 'answered') return true;
    const booking = await readSentBooking(userId);
    if (!booking) return false;
    try {
      const visit = await lookFor(booking);
      if (await forgetSentBooking(booking)) tell(booking, visit);
    } finally {
      enter(userId, 'answered');
    }
    return true;
  };

  /** Resolves to the booked visit; to none when an earlier booking had to be cleared up in its place. */
  const submit = async (booking: SentBooking, reserve: () => Promise<BookedVisit>) => {
    if (await clearUp(booking.userId)) return undefined;
    enter(booking.userId, 'sent');
    try {
      await keepSentBooking(booking);
      return await reserve().catch(async (error: unknown) => {
        const visit = await visitDespite(error, booking);
        if (visit) return visit;
        throw isRefusal(error) ? error : new Error(NOT_BOOKED);
      });
    } finally {
      // One that stays is looked for once more, and found or given up.
      await forgetSentBooking(booking).catch(() => undefined);
      enter(booking.userId, 'answered');
    }
  };

  return {
    clearUp,
    submit,
    phaseOf,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};
