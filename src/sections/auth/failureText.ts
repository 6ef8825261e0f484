import { graphqlErrorString } from '@/data/client/errors';

/** A refusal as the server sent it, in JSON. An error object keeps its message out of that. */
export const failureJson = (failure: unknown) =>
  failure instanceof Error ? graphqlErrorString(failure) : JSON.stringify(failure);

/** What a refused sign-in says: the server puts its reason into `error`. */
export const failureReason = (failure: unknown) =>
  graphqlErrorString(failure) || (Object(failure) as { error?: string }).error || 'Please try again later.';
