/*
 * Joins the route, the conversation and the message list. `useConversation` holds the state and
 * the actions, the list draws them, and this component adds what needs navigation: sending a text
 * that came with the route, and opening a photo.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { Loader } from '@/ui/feedback/Loader';
import { ChatSingleScrollView } from '../messages/ChatSingleScrollView';
import type { ViewedPhoto } from '../messages/MessagePhoto';
import { isHostMode, type Me, type Member } from './conversation';
import { useConversation } from './useConversation';

interface ChatSingleScreenProps extends GuestScreenProps<'SingleChat'> {
  member: Member;
  me: Me;
}

/** One conversation of the viewer with the member. */
export const ChatSingleScreen = ({ route, navigation, member, me }: ChatSingleScreenProps) => {
  const { params = {} } = route;
  const conversation = useConversation(member, me, params);
  useOpeningReport({
    view: isHostMode(params) ? 'host_message_thread_view' : 'guest_message_thread_view',
  });

  // A caller's text goes out by itself, once: it leaves the route, which may be drawn anew.
  const { text } = params;
  // As an effect event it uses the current `conversation` and `navigation`, while the effect below
  // depends on the text alone.
  const sendText = useEffectEvent(() => {
    // Clearing the param runs the effect once more, with `undefined`, and that run ends here.
    if (!text) return;
    navigation.setParams({ text: undefined });
    conversation.send(text);
  });
  useEffect(() => sendText(), [text]);

  const openPhoto = useCallback(
    ({ url, width, height }: ViewedPhoto) =>
      navigation.push('SpotDetails', {
        screen: 'PhotoViewer',
        params: {
          images: [{ id: '0', url }],
          index: 0,
          id: '0',
          initialImage: { id: '0', url, size: { width, height } },
          onIndexChange: () => undefined,
        },
      }),
    [navigation],
  );

  // A failed opening isn't `isOpening` any more, so the list is drawn then too and can offer to
  // try again.
  if (conversation.isOpening) return <Loader />;
  return (
    <ChatSingleScrollView
      conversation={conversation}
      member={member}
      ownId={me.id}
      onPhotoPress={openPhoto}
    />
  );
};
