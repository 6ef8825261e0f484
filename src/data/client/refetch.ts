import type {
  ApolloCache,
  DocumentNode,
  MutationUpdaterFunction,
  ObservableQuery,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { graphqlClient } from './graphqlClient';
import { handled } from './handled';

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

/** Resolves when all answers are in. A failed one changes nothing and fails nothing. */
export const refetch = async (targets: readonly RefetchTarget[]) => {
  const watched = [...graphqlClient.getObservableQueries('active')];
  await Promise.allSettled(
    targets.flatMap<Promise<unknown>>((target) =>
      typeof target === 'string'
        ? watched.filter(({ queryName }) => queryName === target).map(refetchAnew)
        : [
            graphqlClient.query({
              ...('query' in target ? target : { query: target }),
              fetchPolicy: 'network-only',
              context: ASK_ANEW,
            }),
          ],
    ),
  );
};

/** Reads again all that the screens watch. */
export const refetchAll = () =>
  Promise.allSettled([...graphqlClient.getObservableQueries('active')].map(refetchAnew));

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
