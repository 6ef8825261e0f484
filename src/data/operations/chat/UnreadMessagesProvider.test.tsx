/*
 * Tests how the unread count follows live events, first against the marketplace of the test
 * server, then on a socket that answers only when the test says so. The first part runs in real
 * time and waits for results. The second uses fake timers and counts opened and still open
 * subscriptions, which shows when the provider restarts and when it leaves off.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { Subscriber } from 'rxjs';
import { channelOfPair } from '../../../../server/chat/channels';
import { markAsRead, send } from '../../../../server/chat/messages';
import { find } from '../../../../server/refusal';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { graphqlClient } from '@/data/client/graphqlClient';
import { httpTransport } from '@/data/client/transport/httpTransport';
import { useMessagesContext } from './MessagesProvider';
import { UnreadMessagesProvider, useUnreadMessagesCount } from './UnreadMessagesProvider';

// Jest hoists this above the imports, so the provider gets the mock too and each test sets
// `isConnecing` by hand.
jest.mock('./MessagesProvider', () => ({ useMessagesContext: jest.fn() }));

const connecting = (isConnecing: boolean) => jest.mocked(useMessagesContext).mockReturnValue({ isConnecing });

const wrapper = ({ children }: PropsWithChildren) => (
  <WithClient>
    <UnreadMessagesProvider>{children}</UnreadMessagesProvider>
  </WithClient>
);

test('follows what the others write, until the user signs out', async () => {
  const { marketplace, session } = await openMarketplace('guest@fennock.example');
  connecting(false);
  const { result } = renderHook(useUnreadMessagesCount, { wrapper });
  expect(result.current).toBe(0);
  await waitFor(() => expect(result.current).toBe(2));

  // A message from a person whose conversation had nothing unread raises the count from 2 to 3;
  // reading it brings back 2.
  const maya = find(marketplace.people, '3');
  const channel = channelOfPair(marketplace, '1', maya.id)!;
  send(marketplace, channel, maya, { body: 'Are you coming?', type: 'manual' });
  await waitFor(() => expect(result.current).toBe(3));
  markAsRead(marketplace, channel, '1');
  await waitFor(() => expect(result.current).toBe(2));

  // Signing out takes both steps: the session loses its email, and the store that holds the user
  // is emptied. Without a user id the provider gives 0, whatever the last count was.
  session.email = undefined;
  await act(() => graphqlClient.clearStore());
  await waitFor(() => expect(result.current).toBe(0));
});

describe('on a connection without answers', () => {
  /** Counts the subscriptions and keeps hold of the latest. */
  const openSilentSocket = async () => {
    await openMarketplace('guest@fennock.example');
    const socket: { opened: number; open: number; latest?: Subscriber<ApolloLink.Result> } = {
      opened: 0,
      open: 0,
    };
    const silent = new ApolloLink(
      () =>
        new Observable((subscriber) => {
          socket.opened += 1;
          socket.open += 1;
          socket.latest = subscriber;
          // Runs on unsubscribing and also after an error, so `open` shows whether a restart has
          // closed the subscription before it.
          return () => {
            socket.open -= 1;
          };
        }),
    );
    // Only subscriptions meet the silence. Queries still go over HTTP, since the provider needs
    // the user's id before it subscribes.
    graphqlClient.setLink(
      ApolloLink.split(({ operationType }) => operationType === 'subscription', silent, httpTransport),
    );
    return socket;
  };
  const event = (unreadConversationCount: number, collection: object[]) => ({
    data: { userSubscription: { id: '1', unreadConversationCount, channelsPagedV2: { collection } } },
  });

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // The async variant lets promises settle between timers, and `act` applies the state updates
  // they cause.
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  test('subscribes anew every 5 seconds until the first event, and not after an error', async () => {
    const socket = await openSilentSocket();
    connecting(true);
    const { result, rerender } = renderHook(useUnreadMessagesCount, { wrapper });
    await pass(60_000);
    expect(socket.opened).toBe(0);

    connecting(false);
    rerender({});
    // The restarts are due at 5 and 10 seconds. At 4.9 there is one subscription; at 14.9 there
    // have been three, of which the first two are closed.
    await pass(4_900);
    expect(socket).toMatchObject({ opened: 1, open: 1 });
    await pass(10_000);
    expect(socket).toMatchObject({ opened: 3, open: 1 });

    act(() => socket.latest?.next(event(3, [{ sid: 'CH1' }])));
    expect(result.current).toBe(3);
    // An event without a conversation is passed over, so its 7 doesn't replace the 3.
    act(() => socket.latest?.next(event(7, [])));
    expect(result.current).toBe(3);
    await pass(20_000);
    expect(socket).toMatchObject({ opened: 3, open: 1 });

    act(() => socket.latest?.error(new Error('Connection refused')));
    await pass(20_000);
    expect(socket).toMatchObject({ opened: 3, open: 0 });
    expect(result.current).toBe(3);

    // Holding subscriptions back and letting them go again opens a fresh one, even after an error.
    // The mock triggers no render itself, hence each `rerender`.
    connecting(true);
    rerender({});
    connecting(false);
    rerender({});
    await pass(0);
    expect(socket).toMatchObject({ opened: 4, open: 1 });
  });
});
