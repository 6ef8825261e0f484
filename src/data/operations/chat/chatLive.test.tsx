/*
 * Tests the chat subscriptions end to end: the guest's client listens while the test acts as the
 * host directly on the server's data. Each test first makes sure that its subscription stands,
 * then writes, likes or types as the host and looks at what the hook returns. The last one covers
 * two equal subscriptions side by side.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { ownChannel } from '../../../../server/chat/channels';
import { publishTyping } from '../../../../server/chat/events';
import { like, send } from '../../../../server/chat/messages';
import { find } from '../../../../server/refusal';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import { ChannelFor } from '@/data/schema/enumerations';
import { useSubsConversation, useSubsTypingEnd, useSubsTypingStart, useSubsUser } from './chatLive';
import { useUnsubscribeChats } from './chatMessages';

const wrapper = WithClient;

/** The guest's conversation with the host, seen from the host's side. */
const openConversation = async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const host = find(marketplace.people, '2');
  // The channel is looked up as the host's own, though the client is signed in as the guest.
  const channel = ownChannel({ marketplace, viewer: host }, 'CH1');
  return {
    marketplace,
    host,
    channel,
    write: (body: string) => send(marketplace, channel, host, { body, type: 'manual' }),
  };
};

test('new and changed messages arrive until the viewer leaves', async () => {
  const { marketplace, host, channel, write } = await openConversation();
  const { result } = renderHook(() => ({ ...useSubsConversation('CH1', false), ...useUnsubscribeChats() }), {
    wrapper,
  });
  // The first event brings the message that is already there. Waiting for it proves that the
  // subscription stands before anything new is written.
  await waitFor(() => expect(result.current.message?.body).toBe('Come and try it whenever you like!'));

  const message = write('The gate is open.');
  await waitFor(() =>
    expect(result.current.message).toMatchObject({ body: 'The gate is open.', likedBy: [] }),
  );
  // A like changes a message that has already arrived, so the same message must come a second time
  // with the new `likedBy`.
  like(marketplace, channel, message, host.id, true);
  await waitFor(() => expect(result.current.message?.likedBy).toEqual([host.id]));

  await act(() => result.current.unsubscribeChats({ variables: { conversationSid: 'CH1' } }));
  const unseen = write('Are you there?');
  await waitFor(() => expect(marketplace.messages.at(-1)).toBe(unseen));
  // The viewer has left the conversation, so nothing may mark the new message as read.
  expect(unseen.readAt).toBeNull();
});

test('the viewer sees when the other member begins and stops typing', async () => {
  const { marketplace, host, channel } = await openConversation();
  const { result } = renderHook(
    () => ({ ...useSubsTypingStart('CH1', '1', false), ...useSubsTypingEnd('CH1', '1', false) }),
    { wrapper },
  );
  // The subscriptions are on their way to the server.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  // '1' is the viewer, and the host types. The async callback makes `act` let promises settle, so
  // the event has reached the hook before the check.
  await act(async () => publishTyping(marketplace, channel, host.id, true));
  // The start must not show up as an end too: the two hooks listen to separate subscriptions.
  expect(result.current).toMatchObject({
    typingStart: { userId: host.id, typing: true },
    typingEnd: undefined,
  });
  await act(async () => publishTyping(marketplace, channel, host.id, false));
  expect(result.current.typingEnd).toMatchObject({ userId: host.id, typing: false });
});

test('a second subscription to the same gets a first event of its own', async () => {
  await openMarketplace('guest@fennock.example');
  const follow = () => renderHook(() => useSubsUser(ChannelFor.ForBoth, '1', false), { wrapper }).result;
  const first = follow();
  await waitFor(() => expect(first.current.loading).toBe(false));
  // Begins only after the first has had its event. Joined to that one, it would wait for a further
  // event, and as nobody writes, the test would time out.
  const second = follow();
  await waitFor(() => expect(second.current.chat?.interlocutor?.firstname).toBe('Lena'));
});
