import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_USER } from '@/data/operations/currentUser';

/** Who is signed in at this moment: rows and other screens keep the search's operations through a sign-in. */
export const currentGuest = () => graphqlClient.readQuery({ query: GET_USER })?.me ?? undefined;
