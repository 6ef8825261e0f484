/*
 * Sends GraphQL operations to the server with the session's headers, read from the store anew for
 * each, so a changed session counts from the next request on.
 */
import { ApolloLink, HttpLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { store } from '@/platform/store';
import { baseUrl } from './environment';

const sessionHeaders = new SetContextLink(async ({ headers }) => {
  const { userUuid, userEmail, userToken } = JSON.parse((await store.getItem('userCreds')) ?? '{}');
  return { headers: { ...headers, 'X-USER-EMAIL': userUuid || userEmail, 'X-USER-TOKEN': userToken } };
});

/**
 * `HttpLink` ends the chain, so the headers must come before it.
 */
export const httpTransport = ApolloLink.from([sessionHeaders, new HttpLink({ uri: `${baseUrl}/graphql` })]);
