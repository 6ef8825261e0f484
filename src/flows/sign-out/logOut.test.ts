import { adapters } from '@rails/actioncable';
import { waitFor } from '@testing-library/react-native';
import { WebSocket } from 'ws';
import { sessionToken } from '../../../server/people/session';
import { startServer } from '../../../tests/server';
// The phone's own: the socket client needs what it defines.
import '../../platform/globals/index';

/** The client takes the server's address when it is loaded. */
const loadApp = () => ({
  ...(require('./logOut') as typeof import('./logOut')),
  ...(require('@/data/client/graphqlClient') as typeof import('@/data/client/graphqlClient')),
  ...(require('@/data/client/transport/splitTransport') as typeof import('@/data/client/transport/splitTransport')),
  ...(require('@/data/client/session/storedSession') as typeof import('@/data/client/session/storedSession')),
  ...(require('@/data/operations/people/currentUser') as typeof import('@/data/operations/people/currentUser')),
});

test('a sign-out empties the cache and closes the socket', async () => {
  adapters.WebSocket = WebSocket as unknown as typeof adapters.WebSocket;
  const server = await startServer();
  localStorage.setItem('fast:url', server.url);
  const app = loadApp();
  const { id, uuid, password } = server.marketplace.people[0]!;
  await app.storeSession({ userUuid: uuid, userToken: sessionToken({ uuid, password }) });
  await app.createSplitLink();
  app.getCable()?.connect();
  const socket = app.getCable()?.connection.webSocket;
  await waitFor(() => expect(socket?.readyState).toBe(WebSocket.OPEN));
  await app.graphqlClient.query({ query: app.GET_USER });
  expect(app.graphqlClient.extract()).toHaveProperty(`User:${id}`);

  // There are no screens to start anew.
  jest.spyOn(console, 'error').mockReturnValueOnce(undefined).mockReturnValueOnce(undefined);
  await app.logOut(id, jest.fn());
  expect(app.graphqlClient.extract()).toEqual({});
  await waitFor(() => expect(socket?.readyState).toBe(WebSocket.CLOSED));
  await server.stop();
});
