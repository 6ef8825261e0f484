import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_USER } from './currentUser';

/** Who is signed in at this moment, for what runs outside of a render or outlives its screen. */
export const currentGuest = () => graphqlClient.readQuery({ query: GET_USER })?.me ?? undefined;
