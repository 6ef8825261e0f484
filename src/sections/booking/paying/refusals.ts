import { requestError } from '@/data/client/errors';
import { hasSessionEnded } from '@/data/operations/people/hasSessionEnded';

/** Whether the server said that it didn't make a change. A fault further down the answer comes after the change. */
export const isRefusal = (error: unknown) => {
  const { graphQLErrors, networkError } = requestError(error);
  const status = networkError?.statusCode ?? 0;
  return (status >= 400 && status < 500) || !!graphQLErrors?.some(({ path }) => !path || path.length < 2);
};

/** A session that has ended needs no alert: the sign-in opens by itself, and says so. */
export const isForSignIn = async (error: unknown) => isRefusal(error) && (await hasSessionEnded());
