import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { graphqlClient } from './graphqlClient';

/** Asks the server, past the cache; the screens that show the answer follow. */
export const readNow = async <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...[variables]: Record<string, never> extends Variables ? [] : [variables: Variables]
) => {
  const { data } = await graphqlClient.query<Data>({
    query,
    variables,
    // From the cache it would come with what the screens show of a change that is still on its way.
    fetchPolicy: 'no-cache',
    // An answer that is on its way already may be older than a change.
    context: { queryDeduplication: false },
  });
  if (data) graphqlClient.writeQuery<Data>({ query, variables, data });
  return data;
};
