import type { TypedDocumentNode } from '@apollo/client';
import { graphqlClient } from '@/data/client/graphqlClient';

/**
 * The account that has just signed in, always from the server: the cache holds the one before it, or none, and so
 * may an answer that is still on its way.
 */
export const readSignedInUser = async <User extends object>(
  query: TypedDocumentNode<{ me: User | null }, object>,
) => {
  const { data } = await graphqlClient.query({
    query,
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false },
  });
  if (!data?.me) throw new Error('Your account could not be loaded. Please try again.');
  return data.me;
};
