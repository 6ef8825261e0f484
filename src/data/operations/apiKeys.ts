/*
 * Reads the API keys through the shared watcher, so that components asking for them share one
 * request; null keys come out as undefined.
 */
import { useSharedQuery } from '../client/useSharedQuery';
import { graphql } from '../schema/graphql';

export const GET_API_KEYS = graphql(`
  query apiKeys {
    apiKeys { google stripePublic }
  }
`);

export const useGetApiKeys = () => {
  const { data, loading, error } = useSharedQuery(GET_API_KEYS);
  return { apiKeys: data?.apiKeys ?? undefined, loading, error };
};
