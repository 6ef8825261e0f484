/*
 * Reads the message token by two routes: a hook that can be skipped and turns null into undefined,
 * and a plain function that bypasses the cache on each call.
 */
import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { graphql } from '@/data/schema/graphql';

export const MESSAGE_TOKEN_QUERY = graphql(`
  query Token {
    messageToken
  }
`);

export const useGetMessageToken = ({ skip }: { skip: boolean }) => {
  const { data, loading, error } = useQuery(MESSAGE_TOKEN_QUERY, { skip });
  return { token: data?.messageToken ?? undefined, loading, error };
};

export const fetchMessageToken = async () => {
  const { data } = await graphqlClient.query({ query: MESSAGE_TOKEN_QUERY, fetchPolicy: 'no-cache' });
  return data?.messageToken;
};
