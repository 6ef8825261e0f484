import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { graphqlClient } from './graphqlClient';

const NO_RECORD = 'Something went wrong. Please try again.';

/** The record that a query names, asked of the server past the cache; the screens that show it follow. */
export const readNow = async <Data extends object, Variables extends OperationVariables>(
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
  const [record] = Object.values<Data[keyof Data]>(data ?? {});
  // The server has answered: it gives nothing to somebody whose session has ended, and that is a refusal.
  if (!record) throw new CombinedGraphQLErrors({ errors: [{ message: NO_RECORD }] });
  return record;
};
