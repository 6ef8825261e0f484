/*
 * Reads the profiles of other people, and blocks or unblocks them for the signed-in user. Both
 * mutations have the queries in `READ_AGAIN.blockedUsers` read again and wait for them. If an
 * answer is lost, `tellsUser` reads the signed-in user anew, and the person's place in
 * `blockedUsers` decides whether the change was made.
 */
import { useQuery } from '@/data/client/graphqlClient';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';
import { tellsUser } from './currentUser';

export const GET_OTHER_USER = graphql(`
  query getOtherUser($id: ID!) {
    user(id: $id) {
      id firstname nameAndInitial createdAt about aboutHost hostMentor activeRoamcard emailVerified
      phoneNumberVerified stripeVerified city state stateShort avatar
      dogs {
        id name breeds
        photos { id image }
      }
      memberships { active roamcardType }
      mostVisitedSpots {
        id title visitsCount thumbPhoto state stateShort distanceFrom city enclosureType size price
      }
      spots {
        id title thumbPhoto live publishedAt city state stateShort distanceFrom enclosureType size
        price inactiveWarning
      }
      rating ratingFromGuests reviewsCount reviewsFromGuestsCount
    }
  }
`);

export const USERS_QUERY = graphql(`
  query users($ids: [ID]!) {
    users(ids: $ids) { id avatarAws avatar firstname lastInitial nameAndInitial }
  }
`);

export const BLOCK_USER = graphql(`
  mutation blockUser($id: ID!) {
    blockUser(id: $id) {
      id
      blockedUsers { id }
    }
  }
`);

export const UNBLOCK_USER = graphql(`
  mutation unblockUser($id: ID!) {
    unblockUser(id: $id) {
      id
      blockedUsers { id }
    }
  }
`);

export const MSGS_CREATE_CHANNEL = graphql(`
  query createChannelWith($id: ID!, $about: About) {
    channelWith(id: $id, about: $about) { sid uniqueName friendlyName token }
  }
`);

/**
 * The error for an answer that came without one but holds no user.
 */
const NOBODY = { message: 'The server knows no such person.' };

/** A person's public profile, read anew at each opening; what the caller knows already stands in until it arrives. */
export const useAnotherUser = <Known>(id: string, fallback: Known) => {
  const {
    data,
    loading,
    error = NOBODY,
    refetch,
  } = useQuery(GET_OTHER_USER, {
    variables: { id },
    fetchPolicy: 'cache-and-network',
  });
  const user = data?.user ?? undefined;
  // With a user there is neither loading nor error, even if refreshing a cached profile fails.
  // Without one the fallback shows: with `loading` while the request runs, then with the request's
  // error, or with NOBODY if the server answered null.
  return {
    user: user ?? fallback,
    loading: loading && !user,
    error: user || loading ? undefined : error,
    refetch,
  };
};

/**
 * With `skip` nothing is asked and `users` stays undefined.
 */
export const useGetUsers = (variables: VariablesOf<typeof USERS_QUERY>, skip = false) => {
  const { data, loading, error } = useQuery(USERS_QUERY, { variables, skip });
  return { users: data?.users ?? undefined, loading, error };
};

/**
 * A missing list counts as not blocked.
 */
const isBlocked = tellsUser(
  ({ blockedUsers }, { id }: { id: string }) => !!blockedUsers?.some((blocked) => blocked.id === id),
);
/**
 * Only an answer is negated: if the reading itself fails, the failure passes through instead of
 * counting as unblocked.
 */
const isUnblocked = async (sent: { id: string }) => !(await isBlocked(sent));

/**
 * Because of `wait`, a call settles once the lists are read again. A list that fails to load
 * doesn't make the block fail.
 */
export const useBlockUser = () => {
  const [blockUser, { loading, error, data }] = useTracedMutation(
    BLOCK_USER,
    READ_AGAIN.blockedUsers,
    isBlocked,
    { wait: true },
  );
  return { blockUser, loading, error, data };
};

export const useUnblockUser = () => {
  const [unblockUser, { loading, error, data }] = useTracedMutation(
    UNBLOCK_USER,
    READ_AGAIN.blockedUsers,
    isUnblocked,
    { wait: true },
  );
  return { unblockUser, loading, error, data };
};
