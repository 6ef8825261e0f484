import { requestError } from '@/data/client/errors';
import { graphqlClient } from '@/data/client/graphqlClient';
import { isRefusal } from '@/data/client/lostAnswers';
import { isSomebodyShown } from '@/data/client/session/storedSession';
import { USER_ID } from './currentUser';

/**
 * Asks the server once, past the cache, whether it still knows the session. Without an answer nobody can tell, and a
 * failure alone ends no session.
 */
export const hasSessionEnded = async () => {
  try {
    const { data } = await graphqlClient.query({
      query: USER_ID,
      fetchPolicy: 'no-cache',
      context: { queryDeduplication: false, timeLimit: 10_000 },
    });
    return !data?.me;
  } catch (error) {
    return [401, 403].includes(requestError(error).networkError?.statusCode ?? 0);
  }
};

/** A session that has ended needs no alert: the sign-in opens by itself, and says so. */
export const isForSignIn = async (error: unknown) =>
  isSomebodyShown() && isRefusal(error) && (await hasSessionEnded());
