import { earningsOf, sumOf } from '../bookings/price';
import { clockOf } from '../bookings/slots';
import { isPaidVisit, startOf } from '../bookings/states';
import type { Context } from '../context';
import type { Records } from '../records';
import type { PersonRecord } from '../people/records';

/** Days as YYYY-MM-DD, both included. */
interface Period {
  from?: string | null;
  to?: string | null;
}

/** What a host's visits brought by now; a visit counts to its day on the spot's calendar. */
export const earned = (marketplace: Records, hostId: string, { from, to }: Period = {}) => {
  const { spots, reservations, now } = marketplace;
  return sumOf(
    reservations.flatMap((reservation) => {
      const spot = spots.find(({ id }) => id === reservation.spotId);
      const start = startOf(reservation);
      if (spot?.hostId !== hostId || !isPaidVisit(reservation) || start > now()) return [];
      const { date } = clockOf(spot, start);
      return (from && date < from) || (to && date > to) ? [] : [earningsOf(reservation).netToHost];
    }),
  );
};

/** Payments for memberships of a single spot are nothing: nobody holds one any more. */
export const earnings = (
  { id }: PersonRecord,
  { fromMembers, ...period }: Period & { fromMembers?: boolean | null },
  { marketplace }: Context,
) => (fromMembers ? 0 : earned(marketplace, id, period));
