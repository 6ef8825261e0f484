import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { skipToken, useSubscription } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { ENDS_WITH_CONNECTION } from '@/data/client/transport/cableTransport';

/** Before a subscription without a first event counts as lost on its way, in milliseconds. */
const PATIENCE = 5000;
/** Before one that has ended starts anew. */
const PAUSE = 1000;

const context = { ...ENDS_WITH_CONNECTION, queryDeduplication: false };

/**
 * Hands on each event of a subscription, and starts it anew when it gets lost or ends, be it with the connection. While
 * it `isLive` nothing is missed; whatever happened before may have been. Without variables it waits.
 */
export const useLiveEvents = <Data, Variables extends OperationVariables>(
  subscription: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables> | undefined,
  onEvent: (event: Data) => void,
) => {
  const [hasEnded, setHasEnded] = useState(false);
  const options = {
    variables,
    fetchPolicy: 'no-cache',
    context,
    onData: ({ data }: { data: { data?: Data } }) => data.data && onEvent(data.data),
    onComplete: () => setHasEnded(true),
  } as useSubscription.Options<Data, Variables>;
  const { data, loading, error, restart } = useSubscription(subscription, variables ? options : skipToken);

  const isLive = !!variables && !loading && !error && !hasEnded;
  // What isn't allowed now will not be allowed later; the server's own errors may pass.
  const isForbidden = !!error && !CombinedGraphQLErrors.is(error);
  const wait = hasEnded && !error ? PAUSE : PATIENCE;
  const isLost = !!variables && !isLive && !isForbidden;
  useEffect(() => {
    if (!isLost) return;
    const timer = setInterval(() => {
      setHasEnded(false);
      restart();
    }, wait);
    return () => clearInterval(timer);
  }, [isLost, wait, restart]);

  return { data, isLive };
};
