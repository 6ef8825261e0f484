/*
 * Runs the real client against a started server and checks when live updates flow, stop and come
 * back as sessions change. One server and one client serve all the tests, so a message sent in one
 * test is still there in the next. Each test therefore stores its own session first, and after
 * each one the cable is closed, the link is back on HTTP and the cache is emptied. Some tests
 * watch a rendered hook under the provider; others take the link straight from `createSplitLink`.
 */
import { ApolloProvider, useSubscription } from '@apollo/client/react';
import { adapters } from '@rails/actioncable';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { firstValueFrom } from 'rxjs';
import { WebSocket } from 'ws';
import { store } from '@/platform/store';
import { channelOfPair } from '../../../../server/chat/channels';
import { send } from '../../../../server/chat/messages';
import { sessionToken } from '../../../../server/people/session';
import { find } from '../../../../server/refusal';
import { startServer } from '../../../../tests/server';
import { graphql } from '@/data/schema/graphql';
// The phone's own: the socket client needs what it defines.
import '@/platform/globals/index';

const UNREAD = graphql(`
  subscription unreadCount($userId: ID!) {
    userSubscription(userId: $userId) { id unreadConversationCount }
  }
`);

/** The client takes the server's address when it is loaded. */
const loadClient = () => ({
  ...(require('../graphqlClient') as typeof import('../graphqlClient')),
  ...(require('./httpTransport') as typeof import('./httpTransport')),
  ...(require('./splitTransport') as typeof import('./splitTransport')),
  ...(require('../session/storedSession') as typeof import('../session/storedSession')),
  ...(require('../updateField') as typeof import('../updateField')),
  ...(require('@/data/operations/chat/MessagesProvider') as typeof import('@/data/operations/chat/MessagesProvider')),
});

let server: Awaited<ReturnType<typeof startServer>>;
let client: ReturnType<typeof loadClient>;

beforeAll(async () => {
  // The cable opens its sockets with the class held here, so this comes before any subscription.
  adapters.WebSocket = WebSocket as unknown as typeof adapters.WebSocket;
  server = await startServer();
  localStorage.setItem('fast:url', server.url);
  client = loadClient();
});
afterEach(async () => {
  client.disconnectActionCable();
  await client.graphqlClient.clearStore();
});
afterAll(() => server.stop());

/**
 * Signs in without a request: the token is computed by the server's own function from the person's
 * uuid and password.
 */
const signIn = async (userId: string) => {
  const { email, uuid, password } = find(server.marketplace.people, userId);
  const session = { userEmail: email, userUuid: uuid, userToken: sessionToken({ uuid, password }) };
  await act(() => client.storeSession(session));
};

const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client.graphqlClient}>
    <client.MessagesProvider>{children}</client.MessagesProvider>
  </ApolloProvider>
);

/** What a screen shows of the unread count of that person. */
const useUnread = (userId: string) => {
  const { isConnecing } = client.useMessagesContext();
  // Skipped while connecting, so that the subscription doesn't go out over the HTTP link; `count`
  // is undefined meanwhile.
  const { data, error } = useSubscription(UNREAD, { variables: { userId }, skip: isConnecing });
  return { isConnecing, count: data?.userSubscription?.unreadConversationCount, error };
};

test('live updates go on after the server stopped and started again', async () => {
  await signIn('1');
  const { result } = renderHook(() => useUnread('1'), { wrapper });
  expect(result.current.isConnecing).toBe(true);
  await waitFor(() => expect(result.current.count).toBe(2));

  const { marketplace } = server;
  const maya = find(marketplace.people, '3');
  const channel = channelOfPair(marketplace, '1', maya.id)!;
  await server.stop();
  await server.start();
  // What the socket client does by itself after some seconds.
  await waitFor(() => expect(client.getCable()?.connect()).toBe(true));
  // Maya writes in her channel with person 1, which takes that person's unread count from 2 to 3.
  send(marketplace, channel, maya, { body: 'Are you coming?', type: 'manual' });
  await waitFor(() => expect(result.current.count).toBe(3));
});

/** The first event, or failure, of a subscription of its own. */
const subscribe = (userId: string) =>
  firstValueFrom(
    client.graphqlClient.subscribe({
      query: UNREAD,
      variables: { userId },
      context: { queryDeduplication: false },
    }),
  );

test('a refused subscription ends in an error', async () => {
  const { uuid } = find(server.marketplace.people, '1');
  await store.setItem('userCreds', JSON.stringify({ userUuid: uuid, userToken: 'stale' }));
  // `createSplitLink` only checks that a uuid and a token are present, so the stale token still
  // yields a link and the refusal has to come from the server.
  client.graphqlClient.setLink((await client.createSplitLink())!);
  expect((await subscribe('1')).error).toEqual(new Error('The server refused the live updates.'));
});

test('an open cable serves its session again; another session closes it, even while it connects', async () => {
  await signIn('1');
  const transport = (await client.createSplitLink())!;
  expect(await client.createSplitLink()).toBe(transport);
  client.graphqlClient.setLink(transport);
  void subscribe('1');
  // Read without awaiting the subscription, while the socket is still connecting. The socket
  // itself is kept because `getCable` returns the new cable once the session changes.
  const socket = client.getCable()?.connection.webSocket;
  expect(socket?.readyState).toBe(WebSocket.CONNECTING);

  await signIn('2');
  expect(await client.createSplitLink()).not.toBe(transport);
  await waitFor(() => expect(socket?.readyState).toBe(WebSocket.CLOSED));
});

test('a session that was read before the sign-out opens nothing after it', async () => {
  await signIn('1');
  const before = client.getCable();
  // Not awaited: the call notes the number of sign-outs and then waits for the session. The next
  // line raises that number by one, so the two differ when the call goes on, and it returns
  // undefined before it touches the cable.
  const late = client.createSplitLink();
  client.disconnectActionCable();
  expect(await late).toBeUndefined();
  expect(client.getCable()).toBe(before);
});

test('a sign-out stands, though the socket was about to be used', async () => {
  await signIn('1');
  const { result } = renderHook(() => useUnread('1'), { wrapper });
  await waitFor(() => expect(client.graphqlClient.link).not.toBe(client.httpTransport));
  expect(result.current.isConnecing).toBe(true);

  act(() => client.updateField({ __typename: 'User', id: '1' }, 'id', ''));
  client.disconnectActionCable();
  // The test expects that nothing changes, and `waitFor` would pass at once, so a fixed pause
  // gives pending work the time to show itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(result.current.isConnecing).toBe(true);
  expect(client.graphqlClient.link).toBe(client.httpTransport);
});

test.each([
  ['a sign-out', () => client.graphqlClient.clearStore()],
  // Then the screens stay as they are.
  ['the session ended elsewhere', () => undefined],
])('the same person signs in again after %s and is live again', async (_, leave) => {
  await signIn('1');
  const { result } = renderHook(() => useUnread('1'), { wrapper });
  await waitFor(() => expect(result.current.count).toBeDefined());

  client.disconnectActionCable();
  await act(async () => leave());
  // Closing the cable also forgot its address, so even an equal address gets a new cable here
  // instead of the transport over the closed one.
  await signIn('1');
  await waitFor(() => expect(result.current).toMatchObject({ isConnecing: true, count: undefined }));

  await act(() => client.graphqlClient.refetchQueries({ include: 'active' }));
  await waitFor(() => expect(result.current.count).toBeDefined());
  expect(client.graphqlClient.link).not.toBe(client.httpTransport);
});
