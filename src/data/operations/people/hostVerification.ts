import { graphqlClient, useQuery } from '@/data/client/graphqlClient';
import { graphql } from '@/data/schema/graphql';

const VERIFY = graphql(`
  query verify {
    hostVerification { sessionId ephemeralSecret status }
    me { id }
  }
`);

export const useStartHostVerification = () => {
  const { data, loading, error, refetch } = useQuery(VERIFY);
  return { hostVerification: data?.hostVerification, loading, error, refetch };
};

/** Ask anew before each opening of the identity sheet: a secret opens it once. */
export const newHostVerification = async () => {
  const { data } = await graphqlClient.query({ query: VERIFY, fetchPolicy: 'network-only' });
  return data?.hostVerification;
};
