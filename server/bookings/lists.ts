/*
 * Answers the queries that list, count and add up visits. They all go through one filter, which
 * picks the viewer's side as guest or host and returns the matches with the latest date first. The
 * resolvers then cut a page from that list, count it, search it or sum its earnings, and some of
 * them rely on its order.
 */
import { type Context, signedIn } from '../context';
import { type PageRequest, pageOf } from '../page';
import { earningsOf, sumOf } from './price';
import type { ReservationRecord } from './records';
import { endOf, isGuestOf, isHostOf, isPaidVisit, startOf, stateOf } from './states';

interface ReservationFilter {
  asHost?: boolean | null;
  spots?: string[] | null;
  status?: string[] | null;
  from?: string | null;
  to?: string | null;
}

/** The viewer's visits, or as a host those to the own spots; the latest first. */
const reservationsOf = (context: Context, { asHost, spots, status, from, to }: ReservationFilter) => {
  const { marketplace } = context;
  const { id } = signedIn(context);
  const now = marketplace.now();
  // Callers may spell the state with one l; stateOf is compared with the spelling with two.
  const states = status?.map((word) => (word === 'canceled' ? 'cancelled' : word));
  // A visit matches when it overlaps the time between from and to, not only when it lies within:
  // one from 10:00 to 12:00 passes a from of 11:00 but not one of 12:00. Empty lists of spots or
  // states filter nothing. The sort works on filter's new array, so the stored order stays as it
  // is.
  return marketplace.reservations
    .filter(
      (reservation) =>
        (asHost ? isHostOf(marketplace, id, reservation) : isGuestOf(id, reservation)) &&
        (!spots?.length || spots.includes(reservation.spotId)) &&
        (!states?.length || states.includes(stateOf(reservation, now))) &&
        (!from || endOf(reservation) > new Date(from)) &&
        (!to || startOf(reservation) < new Date(to)),
    )
    .sort((one, other) => other.date.localeCompare(one.date));
};

const earningsOfAll = (reservations: ReservationRecord[]) =>
  sumOf(reservations.filter(isPaidVisit).map((reservation) => earningsOf(reservation).netToHost));

export const listResolvers = {
  Query: {
    reservations: (
      _: unknown,
      { offset, limit, ...filter }: ReservationFilter & { offset?: number | null; limit?: number | null },
      context: Context,
    ) => {
      const first = offset ?? 0;
      // An offset of 40 without a limit gives the entries 40 to 59.
      return reservationsOf(context, filter).slice(first, first + (limit ?? 20));
    },

    reservationsPaged: (
      _: unknown,
      { page, limit, sortOrder, ...filter }: ReservationFilter & PageRequest & { sortOrder?: string | null },
      context: Context,
    ) => {
      const reservations = reservationsOf(context, filter);
      const { collection, metadata } = pageOf(
        sortOrder === 'ASC' ? reservations.toReversed() : reservations,
        { page, limit },
      );
      // The total covers all matches, not just the page, so it stays the same from page to page.
      return { collection, metadata: { ...metadata, totalEarnings: earningsOfAll(reservations) } };
    },

    upcomingReservationsCount: (_: unknown, __: unknown, context: Context) =>
      reservationsOf(context, { asHost: true, status: ['upcoming'] }).length,

    /** The next visit that the viewer has with each of those people. */
    firstUpcomingReservations: (
      _: unknown,
      {
        asHost,
        spotIds,
        userIds,
      }: { asHost?: boolean | null; spotIds?: string[] | null; userIds?: string[] | null },
      context: Context,
    ) => {
      const { spots: allSpots } = context.marketplace;
      const visits = reservationsOf(context, { asHost, spots: spotIds, status: ['upcoming', 'active'] });
      // The list runs from latest to earliest, so the last match is the soonest visit. A host
      // looks for the guest who booked, a guest for the host of the spot.
      const nextWith = (personId: string) =>
        visits.findLast(
          ({ userId, spotId }) =>
            personId === (asHost ? userId : allSpots.find(({ id }) => id === spotId)?.hostId),
        );
      // The order follows userIds; people without such a visit drop out, so the result can be
      // shorter.
      return (userIds ?? []).map(nextWith).filter(Boolean);
    },

    totalEarnings: (_: unknown, filter: ReservationFilter, context: Context) =>
      earningsOfAll(reservationsOf(context, filter)),
  },
};
