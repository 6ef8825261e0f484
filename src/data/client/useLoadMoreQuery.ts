import {
  type ErrorLike,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { type PagingMode, pagingModes, type Place } from './pagingModes';

interface PagedQuery<Data, Variables> {
  data: Data | undefined;
  /** True only while there is nothing to show yet. */
  loading: boolean;
  /** True while a request runs and the list has items. */
  fetchingMore: boolean;
  refreshing: boolean;
  error: ErrorLike | undefined;
  /** Absent while a request runs and once the list has ended. */
  loadNextPage: (() => Promise<void>) | undefined;
  refetch: () => Promise<void>;
  stopPolling: () => void;
  /** The variables of the page that was asked for last. */
  variables: Variables;
}

const sameValues = (some: readonly unknown[], others: readonly unknown[]) =>
  some.length === others.length && some.every((value, index) => Object.is(value, others[index]));

/**
 * Where a list stands. `latest` is a copy of the variables of its first page, with those of later pages over
 * it, so that the caller's own never change.
 */
const listFrom = <Variables>(first: Variables, resetDeps: readonly unknown[]) => ({
  resetDeps,
  first,
  latest: { ...first },
  ended: false,
});

/** A list that the server hands out page by page; `dataPath` leads to it in the query's data. */
export const useLoadMoreQuery = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables> & Place,
  dataPath: string,
  resetDeps: readonly unknown[] = [],
  mode: PagingMode = 'page',
  {
    fetchPolicy = 'cache-and-network',
    pollInterval = 0,
  }: { fetchPolicy?: WatchQueryFetchPolicy; pollInterval?: number } = {},
): PagedQuery<Data, Variables> => {
  const rules = pagingModes[mode];
  const listIn = (data: unknown) =>
    dataPath
      .split('.')
      .reduce<unknown>((value, key) => (value as Record<string, unknown> | null)?.[key], data);

  const [list, setList] = useState(() => listFrom(variables, resetDeps));
  if (!sameValues(list.resetDeps, resetDeps)) setList(listFrom(variables, resetDeps));
  const [polling, setPolling] = useState(true);
  const [refreshing, setRefreshing] = useState(false);
  /** The page on its way, with the state of the list that it goes on from. */
  const running = useRef<{ latest: Variables; page: Promise<unknown> }>(undefined);

  const result = useQuery(query, {
    variables,
    fetchPolicy,
    // A poll asks for the first page, which would take the place of all that are loaded.
    pollInterval: polling && (list.latest.page ?? 1) <= 1 ? pollInterval : 0,
    notifyOnNetworkStatusChange: true,
  });
  const { data, error, observable } = result;

  // Also when someone else asks for it, by the query's name. A render may come too late to see the status.
  useEffect(() => {
    const statuses = observable.subscribe(({ networkStatus }) => {
      if (networkStatus === NetworkStatus.refetch) {
        setList(({ first, resetDeps: deps }) => listFrom(first, deps));
      }
    });
    return () => statuses.unsubscribe();
  }, [observable]);

  const loaded = listIn(data);
  const hasData = rules.hasData(loaded);
  const ended = list.ended && !rules.hasMore?.(loaded);

  const loadNextPage = async () => {
    const { latest } = list;
    // A second press before the next render.
    if (running.current?.latest === latest) return;
    const next = rules.next(loaded, latest);
    const place: Place = { ...next, merge: true };
    const page = result.fetchMore({ variables: place as Partial<Variables> });
    running.current = { latest, page };
    try {
      const answer = listIn((await page).data);
      setList((current) =>
        current.latest === latest
          ? {
              ...current,
              // An empty page doesn't count: the list is still as long as before.
              latest: rules.hasData(answer) ? { ...latest, ...next } : latest,
              ended: rules.isLast(answer, variables),
            }
          : current,
      );
    } finally {
      if (running.current?.page === page) running.current = undefined;
    }
  };

  const refetch = async () => {
    setRefreshing(true);
    try {
      // A page that arrived after the refreshed first one would leave a gap behind it.
      await running.current?.page.catch(() => undefined);
      const { data: answer } = await result.refetch(rules.first as Partial<Variables>);
      const ended = rules.isLast(listIn(answer), variables);
      setList((current) => (sameValues(current.resetDeps, resetDeps) ? { ...current, ended } : current));
      rules.trim?.(dataPath, variables.limit);
    } finally {
      setRefreshing(false);
    }
  };

  return {
    data,
    loading: result.loading && !hasData,
    fetchingMore: result.loading && hasData,
    refreshing,
    error,
    loadNextPage: result.loading || ended ? undefined : loadNextPage,
    refetch,
    stopPolling: () => setPolling(false),
    variables: list.latest,
  };
};
