import {
  type ApolloCache,
  type DocumentNode,
  type MutationUpdaterFunction,
  NetworkStatus,
  type ObservableQuery,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { graphqlClient } from './graphqlClient';
import { handled } from './handled';
import { questionOf } from './transport/newestAnswer';

/**
 * What to read again from the server: a name stands for every query of that name that a screen watches, a
 * document, alone or with its variables, is run once, watched or not.
 */
export type RefetchTarget = string | DocumentNode | { query: DocumentNode; variables: OperationVariables };

// An answer that is on its way already may be older than the change.
const ASK_ANEW = { queryDeduplication: false };

/** A refetch takes no context of its own: the query's holds for the moment. */
const refetchAnew = (query: ObservableQuery) => {
  const { context } = query.options;
  query.options.context = { ...context, ...ASK_ANEW };
  const answer = query.refetch().retain();
  query.options.context = context;
  return answer;
};

/**
 * Who passes over the cache, follows its own requests as paged lists do, waits for an answer, or shows a failure or
 * nothing yet.
 */
const needsOwnAnswer = (query: ObservableQuery) => {
  const { fetchPolicy, notifyOnNetworkStatusChange } = query.options;
  const { data, networkStatus } = query.getCurrentResult();
  return (
    fetchPolicy === 'no-cache' ||
    notifyOnNetworkStatusChange ||
    networkStatus !== NetworkStatus.ready ||
    !data
  );
};

const keyOf = (query: ObservableQuery) =>
  [questionOf(query), query.options.errorPolicy, query.options.fetchPolicy === 'no-cache'].join();

/** Of all who watch the same, the last to come asks. The others learn the answer from the cache. */
const refetchWatched = (isMeant: (query: ObservableQuery) => boolean) => {
  const watched = [...graphqlClient.getObservableQueries('active')].filter(isMeant);
  const asking = watched.filter(needsOwnAnswer);
  const others = new Map(watched.map((query) => [keyOf(query), query]));
  asking.forEach((query) => others.delete(keyOf(query)));
  return [...asking, ...others.values()].map(refetchAnew);
};

const settled = async (answers: Promise<unknown>[]) => {
  await Promise.allSettled(answers);
  // Who follows the cache hears of a change in the next turn.
  await new Promise((resolve) => setTimeout(resolve));
};

/** Resolves when all answers are in. A failed one changes nothing and fails nothing. */
export const refetch = (targets: readonly RefetchTarget[]) =>
  settled(
    targets.flatMap<Promise<unknown>>((target) =>
      typeof target === 'string'
        ? refetchWatched(({ queryName }) => queryName === target)
        : graphqlClient.query({
            ...('query' in target ? target : { query: target }),
            fetchPolicy: 'network-only',
            context: ASK_ANEW,
          }),
    ),
  );

/** Reads again all that the screens watch. */
export const refetchAll = () => settled(refetchWatched(() => true));

/**
 * A mutation after which dependent data is read again. With `wait` it is loading, and its call runs, until that
 * is done; a change that the server made never counts as failed because a refetch was. `update` brings into the cache
 * at once what the answer says.
 */
export const useRefetchingMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  targets: readonly RefetchTarget[],
  {
    wait = false,
    update,
  }: { wait?: boolean; update?: MutationUpdaterFunction<Data, Variables, ApolloCache> } = {},
) => {
  const [mutate, state] = useMutation(mutation, { update });
  const [waiting, setWaiting] = useState(false);
  const run = useCallback(
    (...args: Parameters<typeof mutate>) => {
      const change = async () => {
        setWaiting(wait);
        try {
          const answer = await mutate(...args);
          const done = refetch(targets);
          if (wait) await done;
          return answer;
        } finally {
          setWaiting(false);
        }
      };
      return handled(change());
    },
    [mutate, targets, wait],
  ) as typeof mutate;
  return [run, { ...state, loading: state.loading || waiting }] as const;
};
