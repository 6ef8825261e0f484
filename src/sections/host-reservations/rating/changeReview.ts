import type { ApolloCache } from '@apollo/client';
import { cache } from '@/data/client/cache';
import { graphql, type ResultOf } from '@/data/schema/graphql';

const REVIEW_OF_GUEST = graphql(`
  fragment ReviewOfGuest on Reservation {
    reviews { __typename id stars comment createdAt submittedAt }
  }
`);

type CachedReview = NonNullable<ResultOf<typeof REVIEW_OF_GUEST>['reviews']>[number];

/** What a host wrote about the guest of one visit. */
export type HostReview = Omit<CachedReview, '__typename'>;

const NO_REVIEW: HostReview = { id: '', stars: null, comment: '', createdAt: null, submittedAt: null };

const placeOf = (reservationId: string) => ({
  id: cache.identify({ __typename: 'Reservation', id: reservationId }),
  fragment: REVIEW_OF_GUEST,
});

const read = (from: ApolloCache, reservationId: string): HostReview | undefined =>
  from.readFragment(placeOf(reservationId))?.reviews?.[0];

const write = (to: ApolloCache, reservationId: string, review: HostReview) =>
  to.writeFragment({
    ...placeOf(reservationId),
    data: { reviews: [{ ...review, __typename: 'Review' as const }] },
  });

/** The last change of each reservation's review. */
const lastChanges = new Map<string, Promise<unknown>>();
let count = 0;

/**
 * Shows a change of the host's review at once, and sends it when the one before it is through: they may come faster
 * than their answers, and the last one must win. `send` gets the review as the server has it. A failure takes the
 * change back.
 */
export const changeReview = (
  reservationId: string,
  change: Partial<HostReview>,
  send: (saved: HostReview | undefined) => Promise<HostReview | null | undefined>,
) => {
  count += 1;
  const layer = `review of a guest ${count}`;
  cache.recordOptimisticTransaction(
    (shown) => write(shown, reservationId, { ...(read(shown, reservationId) ?? NO_REVIEW), ...change }),
    layer,
  );
  const before = lastChanges.get(reservationId);
  const save = async () => {
    await before;
    try {
      const review = await send(read(cache, reservationId));
      if (review) write(cache, reservationId, review);
    } finally {
      cache.removeOptimistic(layer);
    }
  };
  const saving = save();
  lastChanges.set(
    reservationId,
    saving.catch(() => undefined),
  );
  return saving;
};
