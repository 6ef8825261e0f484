/*
 * Puts together the channel, the thread and the sending of one conversation, and looks after its
 * beginning and end. On mounting, the channel is opened first and the newest messages are read
 * after it; sending gets the same `open` and thread. On unmounting, the server is told that the
 * viewer has left.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { handled } from '@/data/client/handled';
import { showError } from '@/data/client/useOneAtATime';
import { useTypingEnd, useUnsubscribeChats } from '@/data/operations/chat/chatMessages';
import { showAlert } from '@/platform/alert';
import { trackLoadMessageError } from '../chatReports';
import { isServersId } from './channelId';
import type { ConversationParams, Me, Member } from './conversation';
import { useChannel } from './useChannel';
import { useSending } from './useSending';
import { useThread } from './useThread';

export type Conversation = ReturnType<typeof useConversation>;

/** All of one conversation with that member, for as long as its screen is there. */
export const useConversation = (member: Member, me: Me, params: ConversationParams) => {
  const { conversationSid, open } = useChannel(member, me, params);
  const thread = useThread(conversationSid, open);
  const { pending, send, retry } = useSending({
    memberId: member.id,
    ownId: me.id,
    spotId: params.spot_id,
    isPlaymates: params.opened_from === 'Playmates',
    open,
    thread,
  });

  // A failure is passed on only while there are no messages; once some are loaded, they show
  // instead.
  const [state, setState] = useState<'opening' | 'open' | 'failed'>('opening');
  /** Answers whether the messages are there. */
  const begin = async () => {
    try {
      await open();
    } catch (error) {
      await showError(error, () => showAlert('Error', 'Something went wrong. Please try again later'));
      return false;
    }
    return thread.readNewest().then(
      () => true,
      (error: unknown) => {
        // Unlike a failed opening, this brings no alert: it is reported, and the state shows it.
        trackLoadMessageError(error);
        return false;
      },
    );
  };
  const beginOnce = useEffectEvent(begin);
  // Runs once per mount, so another member needs a new mount.
  useEffect(() => void beginOnce().then((isRead) => setState(isRead ? 'open' : 'failed')), []);
  const tryAgain = async () => {
    // Takes the failure away while the attempt runs, without going back to the full loader.
    setState('open');
    if (!(await begin())) setState('failed');
  };

  const { unsubscribeChats } = useUnsubscribeChats();
  const { typingEnd } = useTypingEnd();
  const leave = useEffectEvent(() => {
    // A key of our own means nothing was opened at the server, so there is nothing to end.
    if (!isServersId(conversationSid)) return;
    const variables = { conversationSid };
    void handled(unsubscribeChats({ variables }));
    void handled(typingEnd({ variables }));
  });
  // The cleanup goes through the effect event because the server's id may arrive after mounting; a
  // plain closure would still hold the first key.
  useEffect(() => () => leave(), []);

  return {
    conversationSid,
    messages: thread.messages,
    /** Nothing can be shown or written yet. */
    isOpening: state === 'opening',
    hasFailed: state === 'failed' && !thread.messages,
    tryAgain: () => void tryAgain(),
    older: thread.older,
    isLive: thread.isLive,
    pending,
    send,
    retry,
  };
};
