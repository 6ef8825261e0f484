import { useCallback } from 'react';
import { graphqlErrorString } from '@/data/client/errors';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { useQueryOnDemand } from '../queryOnDemand';

export const REQUEST_MORE_PHOTOS = graphql(`
  query requestMorePhotos($id: ID!) {
    requestMorePhotos(id: $id)
  }
`);

const NOT_SENT = 'Your request could not be sent';

/** Tells a spot's host that a guest wants more photos. Asking is the effect, so no answer comes from the cache. */
export const useRequestMorePhotos = () => {
  const [run, { data, loading, error }] = useQueryOnDemand(REQUEST_MORE_PHOTOS, 'no-cache');
  const requestMorePhotos = useCallback(
    async (request: { variables: VariablesOf<typeof REQUEST_MORE_PHOTOS> }) => {
      const answer = await run(request);
      if (answer.data?.requestMorePhotos === false) throw new Error(NOT_SENT);
      return answer;
    },
    [run],
  );
  const refused = data?.requestMorePhotos === false;
  return { requestMorePhotos, loading, error: refused ? NOT_SENT : graphqlErrorString(error) };
};
