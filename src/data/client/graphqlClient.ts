import { ApolloClient } from '@apollo/client';
import { forgetAskedAhead } from './transport/askedAhead';
import { cache } from './cache';
import { FastStore } from './fastStore';
import { httpTransport } from './transport/httpTransport';
import { STORED_ANSWERS } from './storageKeys';
import { forgetShownPerson } from './session/storedSession';

/** The app's one GraphQL client, with its one cache. */
export const graphqlClient = new ApolloClient({
  link: httpTransport,
  cache,
  // A refetch of the current user must never look like loading: screens would go away in mid-payment.
  defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  devtools: { enabled: false },
});

// What is on screen goes with the store, and polls with it. It would show the former user until its next
// answer, and would not notice when the same person signs in again.
graphqlClient.onClearStore(async () => {
  forgetShownPerson();
  forgetAskedAhead();
  STORED_ANSWERS.forEach((key) => FastStore.remove(key));
  graphqlClient.getObservableQueries().forEach((query) => {
    const { fetchPolicy: nextFetchPolicy } = query.options;
    void query.reobserve({ fetchPolicy: 'cache-only', nextFetchPolicy, pollInterval: 0 });
  });
});

export { useQuery } from '@apollo/client/react';
