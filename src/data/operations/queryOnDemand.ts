import {
  NetworkStatus,
  type OperationVariables,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { useLazyQuery } from '@apollo/client/react';
import { useCallback } from 'react';

/**
 * A query that runs when a screen asks. The client keeps quiet about requests on their way; here `loading` is
 * true while one of `run` is, but not for a further page or a refetch. Each call of `run` gets its own answer,
 * where the client breaks a request off once another follows or the screen goes away.
 */
export const useQueryOnDemand = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  fetchPolicy?: WatchQueryFetchPolicy,
) => {
  const [execute, result] = useLazyQuery(query, { fetchPolicy, notifyOnNetworkStatusChange: true });
  const run = useCallback((...args: Parameters<typeof execute>) => execute(...args).retain(), [execute]);
  const loading = [NetworkStatus.loading, NetworkStatus.setVariables].includes(result.networkStatus);
  return [run, { ...result, loading }] as const;
};
