import { requestError } from '@/data/client/errors';

interface BookedVisit {
  id: string;
}

/** The server may still be at work on a booking when its connection breaks. */
const SECOND_LOOK = 2000;

const NOT_BOOKED = 'Your booking did not go through, and you were not charged. Please try again.';
const NOT_KNOWN =
  'We lost the connection and can’t tell yet whether you are booked. Press “Book” again when you are online: ' +
  'you will not be charged twice.';

/** Whether the server answered that it didn't book. A fault further down the answer comes after the booking. */
const isRefusal = (error: unknown) =>
  Boolean(requestError(error).graphQLErrors?.some(({ path }) => !path || path.length < 2));

/**
 * Sends bookings, each of them once. Resolves to the booked visit. When an answer gets lost, `findVisit` asks the
 * server for the visit that the booking made, if need be before the next one is sent.
 */
export const createBookingSubmission = <Booking>(
  findVisit: (booking: Booking) => Promise<BookedVisit | undefined>,
) => {
  let unclear: Booking | undefined;

  const clearUp = async (booking: Booking) => {
    unclear = booking;
    try {
      const visit =
        (await findVisit(booking)) ??
        (await new Promise((resolve) => setTimeout(resolve, SECOND_LOOK)).then(() => findVisit(booking)));
      unclear = undefined;
      return visit;
    } catch {
      throw new Error(NOT_KNOWN);
    }
  };

  return async (booking: Booking, reserve: () => Promise<BookedVisit>): Promise<BookedVisit> => {
    const earlier = unclear && (await clearUp(unclear));
    if (earlier) return earlier;
    try {
      return await reserve();
    } catch (error) {
      if (!isRefusal(error)) {
        const visit = await clearUp(booking);
        if (visit) return visit;
        throw new Error(NOT_BOOKED, { cause: error });
      }
      // On a broken connection a device may send a request anew by itself, which then finds its own visit there.
      const visit = await findVisit(booking).catch(() => undefined);
      if (visit) return visit;
      throw error;
    }
  };
};
