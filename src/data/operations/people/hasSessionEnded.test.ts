/*
 * Checks what counts as the end of a session: an answer without a user, or a 401. A 500 or a
 * broken connection says nothing about the session and must give false.
 */
import { ApolloLink } from '@apollo/client';
import { throwError } from 'rxjs';
import { openMarketplace } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { hasSessionEnded } from './hasSessionEnded';
import { GET_USER } from './currentUser';

const failWith = (error: object) => graphqlClient.setLink(new ApolloLink(() => throwError(() => error)));

test.each<[answer: string, ended: boolean, arrange: (session: { email?: string }) => void]>([
  ['the person', false, () => undefined],
  ['nobody', true, (session) => delete session.email],
  ['401', true, () => failWith(Object.assign(new Error('Unauthorized'), { statusCode: 401 }))],
  ['500', false, () => failWith(Object.assign(new Error('Broken'), { statusCode: 500 }))],
  ['no answer', false, () => failWith(new TypeError('Network request failed'))],
])('the server answers with %s: ended is %s', async (_, ended, arrange) => {
  const { session } = await openMarketplace('guest@fennock.example');
  // Puts the user into the cache first, so that a check which trusted the cache would still find
  // somebody in the row 'nobody' and fail.
  await graphqlClient.query({ query: GET_USER });
  arrange(session);
  expect(await hasSessionEnded()).toBe(ended);
});
