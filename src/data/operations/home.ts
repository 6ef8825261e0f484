import { HOME_PAGE } from '../client/storageKeys';
import { usePersistQuery } from '../client/usePersistQuery';
import { BASE_SPOT_FRAGMENT } from '../schema/fragments';
import { graphql, type ResultOf } from '../schema/graphql';
import { useUserId } from './people/currentUser';

export const USER_FOR_HOME = graphql(
  `
    query GetHome {
      me {
        id firstname
        visitAgainSpots { ...BaseSpot }
        otherSpotsYouMayLike { ...BaseSpot }
        newSpotsAround { ...BaseSpot }
      }
    }
  `,
  [BASE_SPOT_FRAGMENT],
);

export type Home = NonNullable<ResultOf<typeof USER_FOR_HOME>['me']>;
export type HomeSpot = NonNullable<Home['newSpotsAround']>[number];

/** The spots that the server picks for the guest; until they are there, those of the last time. */
export const useHomePage = () => {
  const { userId } = useUserId();
  const { data, loading, error, refetch } = usePersistQuery(USER_FOR_HOME, {}, HOME_PAGE);
  // What is stored may be somebody else's.
  const home = userId && data?.me?.id !== userId ? undefined : (data?.me ?? undefined);
  return { home, loading: loading && !home, error, refetch };
};
