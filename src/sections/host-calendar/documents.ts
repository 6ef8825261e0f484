/*
 * Reads what a host's calendar shows for a spot: its blocks and the visits of guests. Blocks and
 * the list of visits are queries that a component watches, while the range check runs only when
 * its returned function is called. Block times pass through `inSpotZone` on the way out, whereas
 * visits leave as the server sent them. `SPOT_BLOCKS` is shared with the create mutation, which
 * appends its new block to the cached result of this query.
 */
import { useCallback, useMemo } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { useQuery } from '@/data/client/graphqlClient';
import { useLoadMoreQuery } from '@/data/client/paging/useLoadMoreQuery';
import { useQueryOnDemand } from '@/data/operations/queryOnDemand';
import type { Zone } from '@/data/rules/timeZone';
import { CALENDAR_BLOCK } from '@/data/schema/fragments';
import { graphql, type ResultOf } from '@/data/schema/graphql';
import { inSpotZone } from './blockDays';

export const SPOT_BLOCKS = graphql(
  `
    query getSpotBlocks($id: ID!) {
      calendarBlocks(spotId: $id) { ...CalendarBlock }
    }
  `,
  [CALENDAR_BLOCK],
);

/**
 * Ascending order decides which visits fall outside the limit: of 320 matches, the latest 20 are
 * missing.
 */
const SPOT_RESERVATIONS = graphql(`
  query SpotReservations($spots: [ID!], $from: ISO8601DateTime, $to: ISO8601DateTime, $status: [String!]) {
    reservationsPaged(
      asHost: true, spots: $spots, from: $from, to: $to, page: 1, limit: 300, status: $status,
      sortBy: DATE, sortOrder: ASC
    ) {
      metadata { currentPage }
      collection {
        id date time length status datePart quantity note
        user { id nameAndInitial avatar rating reviewsCount }
      }
    }
  }
`);

/**
 * One entry of the list, with null ruled out for the page, for its collection and for the entry
 * itself.
 */
export type CalendarReservation = NonNullable<
  NonNullable<ResultOf<typeof SPOT_RESERVATIONS>['reservationsPaged']>['collection']
>[number];

/**
 * At most ten visits come back, so the length of the answer is no total: 12 matches still give 10.
 */
const RESERVATIONS_IN_RANGE = graphql(`
  query reservationsInRange($spots: [ID!], $from: ISO8601DateTime, $to: ISO8601DateTime, $status: [String!]) {
    reservations(asHost: true, spots: $spots, from: $from, to: $to, status: $status, limit: 10, offset: 0) {
      id date length
    }
  }
`);

export interface CalendarSpot {
  id: string;
  timezone?: Zone;
}

/** The blocks of a spot, in the order of the server. */
export const useGetCalendarBlock = ({ id, timezone }: CalendarSpot) => {
  const { data, loading, error, refetch } = useQuery(SPOT_BLOCKS, {
    variables: { id },
    fetchPolicy: 'cache-and-network',
  });
  const records = data?.calendarBlocks;
  // Keeps the same array between renders until the records or the zone change, and stays undefined
  // while there are no records.
  const calendarBlocks = useMemo(
    () => records?.map((record) => inSpotZone(record, timezone)),
    [records, timezone],
  );
  // With 'cache-and-network' a request can still run while cached blocks show, so loading counts
  // only as long as there are no records.
  return { calendarBlocks, loading: loading && !records, error: graphqlErrorString(error), refetch };
};

/** The visits of a spot that take place between two instants: the first 300 of them. */
export const useGetReservations = (spotId: string, from: string, to: string) => {
  const { data, ...list } = useLoadMoreQuery(
    SPOT_RESERVATIONS,
    // The cache then keeps one list of the spot, which each answer replaces.
    { spots: [spotId], from, to, status: ['upcoming', 'past', 'active'], fromTo: true },
    'reservationsPaged',
    [from, spotId],
    'from-to',
  );
  return { reservations: data?.reservationsPaged?.collection, ...list };
};

/** Asks the server for visits of a spot between two instants: guests book meanwhile. */
export const useReservationsInRange = (spotId: string) => {
  const [run] = useQueryOnDemand(RESERVATIONS_IN_RANGE, 'network-only');
  const getReservations = useCallback(
    async (from: string, to: string) => {
      // Past visits are left out here, unlike in the list above.
      const { data } = await run({
        variables: { spots: [spotId], status: ['upcoming', 'active'], from, to },
      });
      // Callers get a list even when the answer holds no data.
      return data?.reservations ?? [];
    },
    [run, spotId],
  );
  return { getReservations };
};
