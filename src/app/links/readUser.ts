import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_USER_SHORT } from '@/data/operations/people/currentUser';

/** The signed-in person, as far as it decides where links and push messages lead. */
export const readUser = async (fetchPolicy?: 'no-cache') => {
  const { data } = await graphqlClient.query({ query: GET_USER_SHORT, fetchPolicy });
  return data?.me;
};
