import { ApolloLink } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { defaultIfEmpty, defer, finalize, mergeMap, of, ReplaySubject, tap } from 'rxjs';

type Answer = ReplaySubject<ApolloLink.Result>;

/** The requests on their way that ask for the same. */
interface Requests {
  open: number;
  /** Of the one that was sent last. */
  newest: Answer;
}

const requests = new Map<string, Requests>();

export const questionOf = ({ query, variables }: Pick<ApolloLink.Operation, 'query' | 'variables'>) =>
  print(query) + JSON.stringify(variables);

/**
 * Of two answers to the same question the one to the later request stays: the earlier may tell how things were before a
 * change, and may come last. So whoever asked earlier gets the later one's answer too, unless that fails.
 */
export const newestAnswer = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'query') return forward(operation);
  const question = questionOf(operation);
  return defer(() => {
    const answer: Answer = new ReplaySubject(1);
    const same = requests.get(question) ?? { open: 0, newest: answer };
    requests.set(question, same);
    same.open += 1;
    same.newest = answer;
    return forward(operation).pipe(
      mergeMap((result) => (same.newest === answer ? of(result) : same.newest.pipe(defaultIfEmpty(result)))),
      tap((result) => answer.next(result)),
      // One that failed or was broken off has no answer.
      finalize(() => {
        answer.complete();
        same.open -= 1;
        if (!same.open) requests.delete(question);
      }),
    );
  });
});
