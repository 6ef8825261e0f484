/*
 * Reads the dogs near a point page by page and sends the viewer's choice about one of them to the
 * server. The list is fetched only when `getDogs` is called and stays out of the cache, so a swipe
 * changes nothing in it until it is fetched again. Both swipes are plain mutations that name no
 * query to read anew.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { PHOTO_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf } from '@/data/schema/graphql';
import { useQueryOnDemand } from '../queryOnDemand';

/**
 * Shared by the list and the answer to a right swipe, so a matched dog arrives with the same
 * fields as a candidate. Photos are left out because each operation selects its own.
 */
const PLAYMATE_FRAGMENT = graphql(`
  fragment Playmate on Dog {
    id about birthAt breeds energyLevel favoriteActivities gender hideFromPlaymates name neutered
    owner {
      id aboutHost nameAndInitial avatar createdAt emailVerified stripeVerified
      phoneNumberVerified firstname stateShort city state
    }
    playstyleComment reactiveComment socializationLevel trainingLevel weight distanceFrom
  }
`);

export const PLAYMATES = graphql(
  `
    query playmates($id: ID, $page: Int, $limit: Int, $withDistanceFrom: CoordinatesInputObject) {
      playmates(id: $id, page: $page, limit: $limit, withDistanceFrom: $withDistanceFrom) {
        collection {
          ...Playmate
          photos { ...Photo }
        }
        metadata { currentPage limitValue totalCount totalPages }
      }
    }
  `,
  [PLAYMATE_FRAGMENT, PHOTO_FRAGMENT],
);

/**
 * Both types are derived from the query, so a field added to or dropped from the selection changes
 * them too.
 */
export type PlaymatesPage = NonNullable<ResultOf<typeof PLAYMATES>['playmates']>;
export type Playmate = PlaymatesPage['collection'][number];

/** As much of another person's dog as is known. Of one that came by a link it is little. */
export type KnownPlaymate = Partial<Omit<Playmate, 'photos' | 'owner'>> & {
  /**
   * The id is the one field that is certain; whoever reads another one has to cope with its
   * absence.
   */
  id: string;
  /**
   * Looser than the photos of the query, so that an answer which selects nothing but `image`, as
   * the swipes do, fits as well.
   */
  photos?: readonly { image?: string | null }[] | null;
  /**
   * An owner may be missing altogether, but one that is there has an id.
   */
  owner?: (Partial<NonNullable<Playmate['owner']>> & { id: string }) | null;
};

/**
 * Asks for less of the other dog than the right swipe does: id, name and images.
 */
const SWIPE_LEFT = graphql(`
  mutation swipeLeft($id: ID!, $playmateId: ID!, $withDistanceFrom: CoordinatesInputObject) {
    swipeLeft(id: $id, playmateId: $playmateId, withDistanceFrom: $withDistanceFrom) {
      dog { id }
      dogId id match
      playmateDog {
        id name
        photos { image }
      }
      playmateDogId
    }
  }
`);

const SWIPE_RIGHT = graphql(
  `
    mutation swipeRight($id: ID!, $playmateId: ID!, $withDistanceFrom: CoordinatesInputObject) {
      swipeRight(id: $id, playmateId: $playmateId, withDistanceFrom: $withDistanceFrom) {
        dog { id }
        dogId id match
        playmateDog {
          ...Playmate
          photos { image }
        }
        playmateDogId
      }
    }
  `,
  [PLAYMATE_FRAGMENT],
);

/** The dogs near a point that one of the viewer's dogs may like; the caller keeps the list. */
export const useDogsForPlaymates = () => {
  // With 'no-cache' the answer lives in this hook alone, so a mutation that writes the same dog to
  // the cache does not alter the candidates.
  const [getDogs, { data, fetchMore, refetch, loading, error }] = useQueryOnDemand(PLAYMATES, 'no-cache');
  // Before the first answer there is no metadata; the empty object keeps the destructuring from
  // throwing and leaves all three values undefined.
  const { currentPage, totalPages, totalCount } = data?.playmates?.metadata ?? {};
  return { getDogs, fetchMore, refetch, loading, error, currentPage, totalPages, totalCount };
};

export const useSwipeLeft = () => {
  const [swipeLeft, { loading, error }] = useMutation(SWIPE_LEFT);
  return { swipeLeft, loading, error: graphqlErrorString(error) };
};

/** The answer's `match` says whether both dogs like each other now. */
export const useSwipeRight = () => {
  // Unlike the list, this answer goes through the cache, where the matched dog is kept under its
  // id.
  const [swipeRight, { loading, error }] = useMutation(SWIPE_RIGHT);
  return { swipeRight, loading, error: graphqlErrorString(error) };
};
