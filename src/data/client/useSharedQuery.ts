import {
  type DocumentNode,
  NetworkStatus,
  type ObservableQuery,
  type TypedDocumentNode,
} from '@apollo/client';
import { useState, useSyncExternalStore } from 'react';
import { asapScheduler, observeOn, type Subscription } from 'rxjs';
import { graphqlClient } from './graphqlClient';

type Answer<Data> = ObservableQuery.Result<Data, 'complete' | 'empty'>;

const watch = <Data>(query: TypedDocumentNode<Data>) => {
  const watcher = graphqlClient.watchQuery({ query });
  const now = () => watcher.getCurrentResult() as Answer<Data>;
  const listeners = new Set<() => void>();
  let subscription: Subscription | undefined;
  let answer = now();

  return {
    current: () => {
      // While nobody listens, the cache may have changed.
      if (!subscription) answer = now();
      return answer;
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      // Not in the middle of somebody's drawing.
      subscription ??= watcher.pipe(observeOn(asapScheduler)).subscribe((next) => {
        const { data, error, networkStatus } = answer;
        if (next.data === data && next.error === error && next.networkStatus === networkStatus) return;
        answer = next as Answer<Data>;
        listeners.forEach((tell) => tell());
      });
      return () => {
        listeners.delete(listener);
        // Who comes in the place of another one asks nothing anew.
        setTimeout(() => {
          if (listeners.size) return;
          subscription?.unsubscribe();
          subscription = undefined;
        });
      };
    },
    refetch: () => watcher.refetch(),
  };
};

const watchers = new Map<DocumentNode, ReturnType<typeof watch>>();
graphqlClient.onClearStore(async () => watchers.clear());

/** Whoever comes after a failure asks anew. */
const join = <Data>(query: TypedDocumentNode<Data>) => {
  const joined = watchers.get(query) as ReturnType<typeof watch<Data>> | undefined;
  if (joined && !joined.current().error) return joined;
  const first = watch(query);
  watchers.set(query, first);
  return first;
};

const NOT_ASKED: Answer<never> = {
  data: undefined,
  dataState: 'empty',
  loading: false,
  networkStatus: NetworkStatus.ready,
  partial: true,
};
const notAsked = () => NOT_ASKED;
const neverChanges = () => () => undefined;

/**
 * `useQuery` for what dozens of components on a screen want to know, as who is signed in: one watcher serves them all.
 * Nothing is asked while it `isNeeded` by nobody.
 */
export const useSharedQuery = <Data>(query: TypedDocumentNode<Data>, isNeeded = true) => {
  const [{ subscribe, current, refetch }] = useState(() => join(query));
  const answer: Answer<Data> = useSyncExternalStore(
    isNeeded ? subscribe : neverChanges,
    isNeeded ? current : notAsked,
  );
  return { ...answer, refetch };
};
