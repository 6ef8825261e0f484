import type { ApolloLink, Observable } from '@apollo/client';
import { throwError, timeout } from 'rxjs';
import { LateAnswerError } from '../within';

// In milliseconds.
const QUERY = 30_000;
/** Given up early, a change that the server makes all the same would look undone. */
export const CHANGE_LIMIT = 60_000;
const WITH_FILE = 5 * 60_000;

/**
 * Breaks a request off when no answer comes in time: for its caller the connection was lost, nothing was refused.
 * A request may name a limit of its own as `timeLimit` in its context.
 */
export const inTime = (
  answers: Observable<ApolloLink.Result>,
  operation: ApolloLink.Operation,
  hasFile: boolean,
) => {
  // Live updates may stay quiet as long as they like.
  if (operation.operationType === 'subscription') return answers;
  const usual = operation.operationType === 'mutation' ? CHANGE_LIMIT : QUERY;
  const { timeLimit = hasFile ? WITH_FILE : usual } = operation.getContext() as { timeLimit?: number };
  return answers.pipe(timeout({ first: timeLimit, with: () => throwError(() => new LateAnswerError()) }));
};
