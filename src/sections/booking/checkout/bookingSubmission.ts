import { requestError } from '@/data/client/errors';
import { within } from '@/data/client/within';
import { isStripeError } from '@/data/rules/checkout';

interface Booking {
  spotId: string;
  date: string;
  time: number;
}

interface BookedVisit {
  id: string;
}

/** The server may still be at work on a booking when its connection breaks, and the network be back in a moment. */
const PAUSES_BEFORE_LOOKS = [0, 2000, 5000];
const LOOK_LIMIT = 10_000;

const NOT_BOOKED = 'Your booking did not go through, and you were not charged. Please try again.';
const EARLIER_BOOKED =
  'Your earlier booking went through after all. You find it among your visits. Nothing else was booked: ' +
  'press “Book” again if you want this visit too.';

/** Nobody could say yet whether the visit is booked. */
export class UnclearBookingError extends Error {
  override message =
    'We lost the connection and can’t tell yet whether you are booked. Press “Book” again when you are online: ' +
    'you will not be charged twice.';
}

/** Whether the server answered that it didn't book. A fault further down the answer comes after the booking. */
const isRefusal = (error: unknown) =>
  Boolean(requestError(error).graphQLErrors?.some(({ path }) => !path || path.length < 2));

const isSameVisit = (one: Booking, other: Booking) =>
  one.spotId === other.spotId && one.date === other.date && one.time === other.time;

/**
 * Sends bookings, each of them once. Resolves to the booked visit. When an answer gets lost, `findVisit` asks the
 * server for the visit that the booking made, and once more before the next one is sent.
 */
export const createBookingSubmission = <Sent extends Booking>(
  findVisit: (booking: Sent) => Promise<BookedVisit | undefined>,
) => {
  /** Its answer got lost, and no visit of it has been seen. */
  let unanswered: Sent | undefined;

  const look = async (booking: Sent) => {
    try {
      return await within(LOOK_LIMIT, findVisit(booking));
    } catch {
      throw new UnclearBookingError();
    }
  };

  const clearUp = async (booking: Sent) => {
    unanswered = booking;
    let failure: unknown;
    for (const pause of PAUSES_BEFORE_LOOKS) {
      await new Promise((resolve) => setTimeout(resolve, pause));
      try {
        const visit = await look(booking);
        if (visit) {
          unanswered = undefined;
          return visit;
        }
        failure = new Error(NOT_BOOKED);
      } catch (error) {
        failure = error;
      }
    }
    throw failure;
  };

  return async (booking: Sent, reserve: () => Promise<BookedVisit>): Promise<BookedVisit> => {
    if (unanswered) {
      const earlier = unanswered;
      const visit = await look(earlier);
      unanswered = undefined;
      if (visit && isSameVisit(earlier, booking)) return visit;
      if (visit) throw new Error(EARLIER_BOOKED);
    }
    try {
      return await reserve();
    } catch (error) {
      if (!isRefusal(error)) return clearUp(booking);
      // On a broken connection a device may send a request anew by itself, which then finds its own visit there.
      const visit = isStripeError(error) ? undefined : await look(booking).catch(() => undefined);
      if (visit) return visit;
      throw error;
    }
  };
};
