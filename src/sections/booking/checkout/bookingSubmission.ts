import { answerUntilSure, findUntilSure, isRefusal, lookOnce } from '@/data/client/lostAnswers';
import { CHANGE_LIMIT } from '@/data/client/transport/timeLimits';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { isStripeError } from '@/data/rules/bookings/checkout';
import { forgetSentBooking, keepSentBooking, readSentBooking, type SentBooking } from './sentBooking';

export interface BookedVisit {
  id: string;
}

/**
 * Where a guest's last booking stands: answered for, on its way, or "unclear": its answer is late or lost, and the
 * visit is looked for.
 */
export type BookingPhase = 'answered' | 'sent' | 'unclear';

interface Surroundings {
  /** The visit that a booking made, as the server has it now. Fails while that guest isn't the one who asks. */
  findVisit: (booking: SentBooking) => Promise<BookedVisit | undefined>;
  /** Tells the guest what became of a booking for which no checkout waits any more. */
  tell: (booking: SentBooking, visit: BookedVisit | undefined) => void;
}

const NOT_BOOKED = 'Your booking did not go through, and you were not charged. Please try again.';

/** Sends a guest's bookings, each of them once, and none before the last one is answered for. */
export const createBookingSubmission = ({ findVisit, tell }: Surroundings) => {
  const tracesOf = (booking: SentBooking) => ({
    look: () => findVisit(booking),
    readAgain: READ_AGAIN.booking,
  });
  const phases = new Map<string, BookingPhase>();
  const listeners = new Set<() => void>();
  const phaseOf = (userId: string) => phases.get(userId) ?? 'answered';
  const enter = (userId: string, phase: BookingPhase) => {
    phases.set(userId, phase);
    listeners.forEach((listener) => listener());
  };

  /** On a broken connection a device may send a request anew by itself, which is then refused for its own visit. */
  const ownVisitOr = async (refusal: unknown, booking: SentBooking) => {
    const visit = isStripeError(refusal)
      ? undefined
      : await lookOnce(() => findVisit(booking)).catch(() => undefined);
    if (!visit) throw refusal;
    return visit;
  };

  const settle = async (booking: SentBooking, answer: Promise<BookedVisit | null | undefined>) => {
    try {
      return await answerUntilSure(answer, {
        ...tracesOf(booking),
        onUnclear: () => enter(booking.userId, 'unclear'),
        nothingDone: NOT_BOOKED,
      });
    } catch (error) {
      if (isRefusal(error)) return await ownVisitOr(error, booking);
      throw error;
    }
  };

  /**
   * Finds out what became of a booking that a reload, another tab or a lost connection has left without an answer,
   * and tells the guest. False when there is none.
   */
  const clearUp = async (userId: string) => {
    if (phaseOf(userId) !== 'answered') return true;
    const booking = await readSentBooking(userId);
    if (!booking) return false;
    enter(userId, 'unclear');
    try {
      const lostAt = Math.min(Date.now(), booking.sentAt + CHANGE_LIMIT);
      const visit = await findUntilSure(tracesOf(booking), lostAt);
      if (await forgetSentBooking(booking)) tell(booking, visit);
    } finally {
      enter(userId, 'answered');
    }
    return true;
  };

  /** Resolves to the booked visit; to none when an earlier booking had to be cleared up in its place. */
  const submit = async (booking: SentBooking, reserve: () => Promise<BookedVisit | null | undefined>) => {
    if (await clearUp(booking.userId)) return undefined;
    enter(booking.userId, 'sent');
    try {
      await keepSentBooking(booking);
      return await settle(booking, reserve());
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
