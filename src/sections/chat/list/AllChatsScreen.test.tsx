/*
 * Runs the list of conversations against a marketplace server in the test, with the real client
 * and a real navigator. The tests cover failures and recovery, live messages with blocking, and
 * paging while the list grows. Each one opens the marketplace as a guest before it renders, then
 * acts on the server's data or the screen and compares the names or sids in the list.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { FlatList } from 'react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { openChannel } from '../../../../server/chat/channels';
import { send } from '../../../../server/chat/messages';
import { addConversations } from '../../../../server/chat/plenty';
import { find } from '../../../../server/refusal';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { AllChatsScreen } from './AllChatsScreen';

// The screen is rendered without the provider of messages, so the hook gets a fixed answer that
// says the connection is made.
jest.mock('@/data/operations/chat/MessagesProvider', () => ({
  useMessagesContext: () => ({ isConnecing: false }),
}));

const { Navigator, Screen } = createStackNavigator();
/**
 * Takes the params of the opened conversation, so the test needs no real screen for it.
 */
const opened = jest.fn();

const open = () =>
  render(
    <NavigationContainer>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="Chat" component={AllChatsScreen as ComponentType<object>} />
        <Screen name="SingleChat">
          {({ route }) => {
            opened(route.params);
            return null;
          }}
        </Screen>
      </Navigator>
    </NavigationContainer>,
    { wrapper: WithClient },
  );
/**
 * Finds the members by the form of their names, such as 'Lena N.', in the order of the list.
 * Titles and messages don't fit the pattern.
 */
const names = () => screen.queryAllByText(/^[A-Z]\w+ [A-Z]\.$/).map(({ props }) => props.children);

test('a failed list isn’t an empty one, and shows without the visits when only they fail', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  // The failure lasts until mend is called, so the list can't recover before 'Try again' is
  // pressed.
  const mend = marketplace.mishaps.keep('User.channelsPagedV2', 'failure');
  marketplace.mishaps.set('firstUpcomingReservations', 'failure');
  open();
  await screen.findByText('Your conversations couldn’t be loaded.');
  expect(screen.queryByText('No active conversations')).toBeNull();
  mend();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Henry S.');
  expect(names()).toEqual(['Lena N.', 'Henry S.', 'Maya O.']);
  // The visits still fail after the list is back, so no line may begin with a day.
  expect(screen.queryByText(/^Today, /)).toBeNull();
  expect(screen.queryByText('Broadcast message')).toBeNull();
});

test('the list follows what happens, and leaves out who was blocked', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const guest = find(marketplace.people, '1');
  open();
  await screen.findByText('Henry S.');

  // The message is sent on the server's side, and act lets the updates that follow reach the
  // screen.
  const write = (personId: string, body: string) =>
    act(async () => {
      const person = find(marketplace.people, personId);
      send(marketplace, openChannel(marketplace, personId, guest.id), person, { body, type: 'manual' });
    });
  await write('3', 'The yard is free.');
  await write('10', 'Hello!');
  // The last to write is first: person 10, Oscar, wrote after person 3, Maya, and both move above
  // Lena and Henry.
  await waitFor(() => expect(names()).toEqual(['Oscar L.', 'Maya O.', 'Lena N.', 'Henry S.']));
  expect(screen.getAllByLabelText('Unread')).toHaveLength(4);

  fireEvent.press(screen.getByText('The yard is free.'));
  expect(opened).toHaveBeenCalledWith({
    channelSid: 'CH2',
    chat_member_id: '3',
    chatType: 'SPOT',
    opened_from: 'AllChatsScreen/Guest',
    spot_id: '105',
    uniqueName: 's-1-3',
  });

  // The server's data is changed directly, so the client learns of it only by reading the user
  // again.
  guest.blockedUserIds.push('10');
  await act(() => graphqlClient.refetchQueries({ include: ['GetUser'] }));
  // The conversation opened above covers the list, so hidden elements have to be searched too.
  // Otherwise the name would be missing in any case.
  expect(screen.queryByText('Oscar L.', { includeHiddenElements: true })).toBeNull();
});

test('45 conversations come in three pages, each once, though another one began meanwhile', async () => {
  const { marketplace, requests } = await openMarketplace('guest@fennock.example');
  addConversations(marketplace);
  open();
  await waitFor(() => expect(names()).not.toEqual([]));
  const list = () => screen.UNSAFE_getByType(FlatList);
  // Counts different sids. The length is compared with the same number below, so a conversation
  // listed twice would fail the test.
  const sids = () => new Set(list().props.data.map(({ sid }: { sid: string }) => sid)).size;

  const june = find(marketplace.people, '7');
  const guest = find(marketplace.people, '1');
  marketplace.people.push({ ...june, id: '900', uuid: 'new', blockedUserIds: [] });
  send(marketplace, openChannel(marketplace, '900', guest.id), june, {
    body: 'I am new here.',
    type: 'manual',
  });
  await screen.findByText('I am new here.');
  // The new conversation makes 21 of the first 20 and moves the others down by one. The second
  // page therefore repeats one and adds 19, which gives 40, and the third adds the last 6. Another
  // call at the end adds nothing.
  for (const count of [40, 46, 46]) {
    await act(async () => list().props.onEndReached?.());
    await waitFor(() => expect(sids()).toBe(count));
    expect(list().props.data).toHaveLength(count);
  }
  const pages = requests.filter(({ name }) => name === 'getPagedChatsList');
  // Three calls for more led to two further requests, so none is sent after the last page.
  expect(pages.map(({ variables }) => variables.page)).toEqual([1, 2, 3]);
});
