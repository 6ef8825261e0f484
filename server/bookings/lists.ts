import type { Context } from '../context';
import { pageOf } from '../page';
import { earningsOf, sumOf } from './price';
import type { ReservationRecord } from './records';
import { isPaidVisit, type ReservationFilter, reservationsOf } from './states';

const earningsOfAll = (reservations: ReservationRecord[]) =>
  sumOf(reservations.filter(isPaidVisit).map((reservation) => earningsOf(reservation).netToHost));

const soonestFirst = (reservations: ReservationRecord[]) => [...reservations].reverse();

export const listResolvers = {
  Query: {
    reservations: (
      _: unknown,
      { offset, limit, ...filter }: ReservationFilter & { offset?: number | null; limit?: number | null },
      context: Context,
    ) => {
      const first = offset ?? 0;
      return reservationsOf(context, filter).slice(first, first + (limit ?? 20));
    },

    reservationsPaged: (
      _: unknown,
      {
        page,
        limit,
        sortOrder,
        ...filter
      }: ReservationFilter & { page?: number | null; limit?: number | null; sortOrder?: string | null },
      context: Context,
    ) => {
      const reservations = reservationsOf(context, filter);
      const { collection, metadata } = pageOf(
        sortOrder === 'ASC' ? soonestFirst(reservations) : reservations,
        { page, limit },
      );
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
      const nextWith = (personId: string) =>
        visits.findLast(
          ({ userId, spotId }) =>
            personId === (asHost ? userId : allSpots.find(({ id }) => id === spotId)?.hostId),
        );
      return (userIds ?? []).map(nextWith).filter(Boolean);
    },

    totalEarnings: (_: unknown, filter: ReservationFilter, context: Context) =>
      earningsOfAll(reservationsOf(context, filter)),
  },
};
