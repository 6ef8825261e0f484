import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { graphqlClient } from './graphqlClient';
import { filled } from './lostAnswers';

/** The record that a query names, asked of the server past the cache; the screens that show it follow. */
export const readNow = <Data extends object, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...[variables]: Record<string, never> extends Variables ? [] : [variables: Variables]
) => {
  const ask = async () => {
    const { data } = await graphqlClient.query<Data>({
      query,
      variables,
      // From the cache it would come with what the screens show of a change that is still on its way.
      fetchPolicy: 'no-cache',
      // An answer that is on its way already may be older than a change.
      context: { queryDeduplication: false },
    });
    if (data) graphqlClient.writeQuery<Data>({ query, variables, data });
    return Object.values<Data[keyof Data]>(data ?? {})[0];
  };
  return filled(ask());
};
