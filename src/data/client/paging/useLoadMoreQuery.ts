import {
  type ErrorLike,
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { handled } from '../handled';
import { type PagingMode, pagingModes, type Place } from './pagingModes';

interface PagedQuery<Data, Variables> {
  data: Data | undefined;
  /** True only while there is nothing to show yet. */
  loading: boolean;
  /** True while a request runs and the list has items. */
  fetchingMore: boolean;
  refreshing: boolean;
  error: ErrorLike | undefined;
  /** What is loaded tells by itself that nothing follows. */
  isWhole: boolean;
  /** Absent while a request runs and once the list has ended. */
  loadNextPage: (() => Promise<void>) | undefined;
  refetch: () => Promise<void>;
  stopPolling: () => void;
  /** The variables of the page that was asked for last. */
  variables: Variables;
}

const valueAt = (data: unknown, path: string) =>
  path.split('.').reduce<unknown>((value, key) => (value as Record<string, unknown> | null)?.[key], data);

/** How far a list was read; `place` is the page that was asked for last. */
const startOf = (resetKey: string) => ({ resetKey, place: {} as Place, ended: false });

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
  const { limit, first } = variables;

  // By content: callers build some of these values anew on each render.
  const resetKey = JSON.stringify(resetDeps);
  const [progress, setProgress] = useState(() => startOf(resetKey));
  if (progress.resetKey !== resetKey) setProgress(startOf(resetKey));
  const [refreshing, setRefreshing] = useState(false);

  const result = useQuery(query, { variables, fetchPolicy, notifyOnNetworkStatusChange: true });
  const { data, error, observable } = result;
  const list = valueAt(data, dataPath);
  const hasData = rules.hasData(list);
  const ended = progress.ended && !rules.hasMore?.(list);
  const latest = { ...variables, ...progress.place };

  // Also when someone else asks for it, by the query's name. A render may come too late to see the status.
  const refetches = useRef(0);
  useEffect(() => {
    const statuses = observable.subscribe(({ networkStatus }) => {
      if (networkStatus !== NetworkStatus.refetch) return;
      refetches.current += 1;
      setProgress((current) => startOf(current.resetKey));
    });
    return () => statuses.unsubscribe();
  }, [observable]);

  // A poll asks for the first page, which would take the place of all that are loaded.
  const [polling, setPolling] = useState(true);
  const interval = polling && !rules.hasLaterPages?.(list, limit) ? pollInterval : 0;
  useEffect(() => observable.startPolling(interval), [observable, interval]);

  const readNextPage = async () => {
    // A second press may come before the next render.
    const now = observable.getCurrentResult();
    if (now.loading) return;
    const refetchesBefore = refetches.current;
    const place = rules.next(valueAt(now.data, dataPath), latest);
    const next: Place = { ...place, merge: true };
    const page = await result.fetchMore({ variables: next as Partial<Variables> });
    if (refetches.current !== refetchesBefore) {
      // The page belongs to the former list and may leave a gap in this one.
      await observable.refetch().retain();
      return;
    }
    const last = rules.isLast(valueAt(page.data, dataPath), { limit, first });
    setProgress((current) => (current === progress ? { ...progress, place, ended: last } : current));
  };

  const refetch = useCallback(() => {
    const readAnew = async () => {
      setRefreshing(true);
      try {
        const answer = await observable.refetch(rules.first as Partial<Variables>).retain();
        const last = rules.isLast(valueAt(answer.data, dataPath), { limit, first });
        setProgress((current) => (current.resetKey === resetKey ? { ...current, ended: last } : current));
        rules.trim?.(dataPath, limit);
      } finally {
        setRefreshing(false);
      }
    };
    return handled(readAnew());
  }, [observable, rules, dataPath, limit, first, resetKey]);

  return {
    data,
    loading: result.loading && !hasData,
    fetchingMore: result.loading && hasData,
    refreshing,
    error,
    isWhole: rules.isLast(list, { limit, first }),
    loadNextPage: result.loading || ended ? undefined : () => handled(readNextPage()),
    refetch,
    stopPolling: () => setPolling(false),
    variables: latest,
  };
};
