import { ApolloClient } from '@apollo/client';
import { cache } from './cache';
import { httpTransport } from './httpTransport';

/** The app's one GraphQL client, with its one cache. */
export const graphqlClient = new ApolloClient({
  link: httpTransport,
  cache,
  // A refetch of the current user must never look like loading: screens would go away in mid-payment.
  defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  devtools: { enabled: false },
});

export { useQuery } from '@apollo/client/react';
