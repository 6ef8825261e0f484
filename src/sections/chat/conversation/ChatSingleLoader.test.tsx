/*
 * Runs the conversation screen against a marketplace opened for one guest, from the route's params
 * to the messages that are stored. Tests work through what a user sees, such as labels, buttons
 * and texts, and look into the marketplace or the recorded requests where the screen alone can't
 * tell, as with a message stored twice. Failures are arranged through `mishaps` or `cutOff` before
 * the step they are meant to hit, so that order matters.
 */
import { CommonActions, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { FlashMessageProvider } from '@/flows/flash-messages/FlashMessageProvider';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { channelOfPair } from '../../../../server/chat/channels';
import { endMessages } from '../../../../server/chat/events';
import { send } from '../../../../server/chat/messages';
import { find } from '../../../../server/refusal';
import { cutOff, openMarketplace, WithClient } from '../../../../tests/marketplace';
import { ChatSingleLoader } from './ChatSingleLoader';

// The hook answers with a fixed value, so the screen can be rendered without that provider around
// it.
jest.mock('@/data/operations/chat/MessagesProvider', () => ({
  useMessagesContext: () => ({ isConnecing: false }),
}));

const { Navigator, Screen } = createStackNavigator();

/** The guest opens a conversation. */
const openChat = async (params: object) => {
  const { marketplace, requests } = await openMarketplace('guest@fennock.example');
  // Rendering is left to the test, which can first set the failures that opening the screen should
  // meet.
  const open = () =>
    render(
      <NavigationContainer ref={navigationRef}>
        <FlashMessageProvider>
          <Navigator screenOptions={{ animation: 'none' }}>
            <Screen
              name="SingleChat"
              component={ChatSingleLoader as ComponentType<object>}
              initialParams={params}
            />
            <Screen name="Elsewhere">{() => null}</Screen>
          </Navigator>
        </FlashMessageProvider>
      </NavigationContainer>,
      { wrapper: WithClient },
    );
  // `replace` takes the current screen away instead of covering it, so whatever shows after coming
  // back was kept outside the component.
  const goTo = (name: string) => act(() => navigationRef.dispatch(StackActions.replace(name)));
  // Filters anew at each call, so a later call also counts the requests made in between.
  const sent = (name: string) => requests.filter((request) => request.name === name);
  return { marketplace, open, goTo, sent };
};

const write = async (text: string) => {
  // Waits for the field, since only a loader shows while the conversation is being opened.
  fireEvent.changeText(await screen.findByLabelText('Message'), text);
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
};
const times = (text: string) => screen.queryAllByText(text).length;

test('the first words to a spot’s host begin the conversation, and go out once', async () => {
  const { marketplace, open, sent } = await openChat({ spot_id: '113', text: 'May I ask something?' });
  const host = find(marketplace.spots, '113').hostId;
  open();
  await screen.findByText('May I ask something?');
  await waitFor(() => expect(channelOfPair(marketplace, '1', host)).toBeDefined());
  // The array must match in length too: `open` keeps its promise, so the screen and the sending
  // share one request.
  expect(sent('createChannelWith')).toMatchObject([
    { variables: { id: host, about: { type: 'USER', spotId: '113' } } },
  ]);
  // The first message has to be through before the second is written, or the order of the two
  // requests below wouldn't be certain.
  await waitFor(() => expect(screen.queryByText('Sending...')).toBeNull());
  await write('It is about the gate.');
  await waitFor(() => expect(screen.queryByText('Sending...')).toBeNull());
  expect(sent('sendMessageV3').map(({ variables }) => variables)).toMatchObject([
    { body: 'May I ask something?', image: null, msgType: 'manual', spotId: '113', targetUserId: host },
    { body: 'It is about the gate.', image: null },
  ]);
  // The text came in as a route param; were it not cleared there, it could go out a second time.
  expect(times('May I ask something?')).toBe(1);
});

test('a message that failed is sent again once, even when its answer gets lost, and outlives its screen', async () => {
  const { marketplace, open, goTo } = await openChat({ chat_member_id: '2' });
  // One outcome for each of three attempts: the first send and the first retry fail, and the
  // second retry is stored though its answer never arrives.
  marketplace.mishaps.set('sendMessageV3', 'failure', 'failure', 'lost answer');
  open();
  await write('The gate is stuck.');
  await screen.findByText(/^Message not sent\./);
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();

  // Twice, before it shows that it is being sent.
  const retry = () => {
    // The link is looked up once and pressed twice within one `act`, so the second press comes
    // before the screen is drawn again and must be ignored by the sending itself.
    const link = screen.getByText('Retry now');
    act(() => {
      fireEvent.press(link);
      fireEvent.press(link);
    });
  };
  retry();
  await screen.findByText(/^Message not sent\./);
  // Leaving unmounts the screen. The record waits in `outbox`, under the member's id, while the
  // error text is gone.
  goTo('Elsewhere');
  expect(screen.queryByText('Something went wrong. Please try again.')).toBeNull();
  goTo('SingleChat');
  await screen.findByText(/^Message not sent\./);
  retry();
  await waitFor(() => expect(screen.queryByText(/Message not sent|Sending/)).toBeNull());
  expect(times('The gate is stuck.')).toBe(1);
  // The screen could hide a duplicate, so the stored messages are counted as well.
  expect(marketplace.messages.filter(({ body }) => body === 'The gate is stuck.')).toHaveLength(1);
});

test('what was typed to one person waits for them while another one is written to', async () => {
  const { open } = await openChat({ chat_member_id: '2' });
  // Only the param changes and the route stays, but the loader's key, the member's id, still gives
  // each person a screen of their own.
  const writeTo = (memberId: string) =>
    act(() => navigationRef.dispatch(CommonActions.setParams({ chat_member_id: memberId })));
  open();
  fireEvent.changeText(await screen.findByLabelText('Message'), 'The gate is');
  writeTo('5');
  await waitFor(() => expect(screen.getByLabelText('Message')).toHaveDisplayValue(''));
  writeTo('2');
  await waitFor(() => expect(screen.getByLabelText('Message')).toHaveDisplayValue('The gate is'));
  // The next person on this device doesn't read it.
  await act(() => graphqlClient.clearStore());
  // Clearing the store also emptied `drafts`, so the field that comes back after loading again has
  // nothing to restore.
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByLabelText('Message')).toHaveDisplayValue('');
});

test('a message whose answer got lost is found though no live updates come', async () => {
  const { marketplace, open } = await openChat({ chat_member_id: '2' });
  // `keep` makes every subscription fail until it is undone, whereas `set` below spends its
  // outcome on one send. The message can then be found only by reading a page.
  marketplace.mishaps.keep('conversationSubscription', 'failure');
  marketplace.mishaps.set('sendMessageV3', 'lost answer');
  open();
  await write('The gate is stuck.');
  await waitFor(() => expect(screen.queryByText('Sending...')).toBeNull());
  expect(screen.queryByText(/^Message not sent\./)).toBeNull();
  expect(times('The gate is stuck.')).toBe(1);

  // When nobody could look either, the next try does so first.
  marketplace.mishaps.set('sendMessageV3', 'lost answer');
  // Now reading fails too, so the record has to show as failed although its message is stored.
  // After `mend`, a retry that sent without looking would store it twice.
  const mend = marketplace.mishaps.keep('messagesPaged', 'failure');
  await write('It opens now.');
  await screen.findByText(/^Message not sent\./);
  mend();
  fireEvent.press(screen.getByText('Retry now'));
  await waitFor(() => expect(screen.queryByText(/Message not sent|Sending/)).toBeNull());
  expect(marketplace.messages.filter(({ body }) => body === 'It opens now.')).toHaveLength(1);
});

test('a conversation that couldn’t be opened is opened with the next message', async () => {
  const { marketplace, open } = await openChat({ chat_member_id: '2' });
  // Just the first attempt fails. `open` forgets a failed promise, so sending can ask for the
  // channel again.
  marketplace.mishaps.set('channelWith', 'failure');
  open();
  await screen.findByText('Your messages couldn’t be loaded.');
  expect(showAlert).toHaveBeenCalledWith('Error', 'Something went wrong. Please try again later');
  await write('Are you there?');
  // An earlier message appears without anyone pressing a retry: sending has loaded the
  // conversation as well.
  await screen.findByText('Come and try it whenever you like!');
  await waitFor(() => expect(screen.queryByText('Sending...')).toBeNull());
  expect(times('Are you there?')).toBe(1);
});

test('messages go on to arrive when a closed screen has ended the live updates', async () => {
  const { marketplace, open, sent } = await openChat({ chat_member_id: '2' });
  open();
  await screen.findByText('Come and try it whenever you like!');
  const host = find(marketplace.people, '2');
  const channel = channelOfPair(marketplace, '1', '2')!;
  // Writes as the other member directly in the marketplace, past the screen.
  const hostWrites = (body: string) => send(marketplace, channel, host, { body, type: 'manual' });
  // Once it reads them, the updates are live.
  await waitFor(() =>
    expect(
      marketplace.messages.every(
        ({ toId, readAt, channelId }) => readAt || toId !== '1' || channelId !== channel.id,
      ),
    ).toBe(true),
  );
  // A baseline, so that the test doesn't depend on how many pages opening takes.
  const pages = sent('messagesPaged').length;
  await act(async () => endMessages(marketplace, channel, '1'));
  hostWrites('First');
  hostWrites('Second');
  await screen.findByText('First');
  expect([times('First'), times('Second')]).toEqual([1, 1]);
  // One further read is enough for both messages and for the break in the updates.
  expect(sent('messagesPaged')).toHaveLength(pages + 1);
});

test('the messages of a known conversation are on their way before it is known who takes part', async () => {
  // The id begins with "CH", so the loader asks for the thread at once instead of waiting for the
  // members.
  const { marketplace, open, sent } = await openChat({ chat_member_id: '2', channelSid: 'CH1' });
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  // The answer about the member is held back until `answer` is called, which leaves the loader
  // without a member while the page is requested.
  marketplace.mishaps.set('user', (work) => held.then(work));
  open();
  await waitFor(() => expect(sent('messagesPaged')).toHaveLength(1));
  // A second request would bring nothing.
  marketplace.mishaps.keep('messagesPaged', 'failure');
  answer();
  await screen.findByText('Come and try it whenever you like!');
});

test('without a network the conversation can be loaded again', async () => {
  const { open } = await openChat({ chat_member_id: '2' });
  // The connection has to be cut before `open`, as the members are asked for on mounting.
  const connect = cutOff('chatMembers');
  open();
  await screen.findByText('This conversation couldn’t be loaded.');
  expect(screen.getByText('Network bad connection')).toBeTruthy();
  connect();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Come and try it whenever you like!');
  expect(screen.queryByText('Network bad connection')).toBeNull();
});
