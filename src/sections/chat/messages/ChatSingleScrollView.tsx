/*
 * Lays out an open conversation: the message list, or a loader or failure in its place, and the
 * input field. The scroll offset is shared between the list, which writes it, and the button for
 * going down, which reads it. Messages being sent and the typing line form a foot that goes along
 * with the list as well as with the failure. The list returns to its newest end when a message
 * arrives or is sent.
 */
import { useCallback, useEffect, useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { handled } from '@/data/client/handled';
import { useLikeMessageV2 } from '@/data/operations/chat/chatMessages';
import { Palette } from '@/palette';
import { AboveKeyboard } from '@/platform/keyboard';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import type { Member } from '../conversation/conversation';
import type { ChatMessage } from '../conversation/thread';
import type { Conversation } from '../conversation/useConversation';
import { MessageInput } from './MessageInput';
import { MessageList } from './MessageList';
import type { ViewedPhoto } from './MessagePhoto';
import { NewMessageNotice } from './NewMessageNotice';
import { PendingMessage } from './PendingMessage';
import { ScrollDownButton } from './ScrollDownButton';
import { TypingLine } from './TypingLine';

/**
 * The greatest distance from the newest message that is still scrolled with animation: from 1500
 * the list glides, from 2500 it jumps.
 */
const NEAR = 2000;

interface ChatSingleScrollViewProps {
  conversation: Conversation;
  member: Member;
  ownId: string;
  onPhotoPress: (photo: ViewedPhoto) => void;
}

/** The messages, what is being sent, and the field for the next one. */
export const ChatSingleScrollView = ({
  conversation,
  member,
  ownId,
  onPhotoPress,
}: ChatSingleScrollViewProps) => {
  const { conversationSid, messages, isLive, pending, send, retry, older, hasFailed, tryAgain } =
    conversation;
  const list = useRef<FlatList<ChatMessage>>(null);
  /** How far the newest message is scrolled out of sight. */
  const offset = useSharedValue(0);
  // Writes to a shared value instead of state, so scrolling doesn't render the whole conversation
  // again.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.y;
  });
  const scrollToNewest = useCallback(
    // From far away the way there would be long, and blank.
    () => list.current?.scrollToOffset({ offset: 0, animated: offset.value < NEAR }),
    [offset],
  );

  // Messages are ordered from the newest, so loading older ones leaves this id alone and the
  // reader keeps their place.
  const newestId = messages?.[0]?.id;
  // Pending ones are ordered the other way, with the latest at the end; undefined when nothing is
  // being sent.
  const lastPending = pending.at(-1)?.key;
  // Also runs once on mount, when the list may not be there yet; the optional call then does
  // nothing. `scrollToNewest` has to keep its identity, or each render would pull the reader back
  // down.
  useEffect(() => scrollToNewest(), [scrollToNewest, newestId, lastPending]);

  const { likeMessageV2 } = useLikeMessageV2();
  // Kept stable for the memoized message items, which would otherwise all render again with this
  // component.
  const like = useCallback(
    ({ id }: ChatMessage, liked: boolean) => void handled(likeMessageV2({ variables: { id, liked } })),
    [likeMessageV2],
  );

  // Built apart from the list, so that a message which failed to send can be retried even when the
  // others couldn't be loaded.
  const foot = (
    <View style={styles.foot}>
      <TypingLine conversationSid={conversationSid} member={member} ownId={ownId} isLive={isLive} />
      {pending.map((record) => (
        <PendingMessage key={record.key} pending={record} onRetryPress={retry} />
      ))}
    </View>
  );

  const body = () => {
    // Asked first, so messages that are there stay visible even if a later request fails. An empty
    // array passes too, and shows an empty list instead of the loader.
    if (messages)
      return (
        <>
          <MessageList
            ref={list}
            messages={messages}
            member={member}
            ownId={ownId}
            onScroll={onScroll}
            isLoadingOlder={older.loading}
            hasOlderFailed={older.failed}
            onLoadOlder={older.load}
            onLike={like}
            onPhotoPress={onPhotoPress}
            foot={foot}
          />
          <ScrollDownButton offset={offset} onPress={scrollToNewest} />
          <NewMessageNotice newest={messages[0]} member={member} />
        </>
      );
    // Neither messages nor a failure means that the first answer is still awaited.
    if (!hasFailed) return <Loader />;
    return (
      <>
        <LoadFailure
          text="Your messages couldn’t be loaded."
          onRetryPress={tryAgain}
          style={styles.failure}
        />
        {foot}
      </>
    );
  };

  // The field stands outside `body()`, so it stays mounted, with what was typed, while loader,
  // failure and list replace one another.
  return (
    <AboveKeyboard style={styles.screen}>
      <MessageInput
        memberId={member.id}
        conversationSid={conversationSid}
        onSend={send}
        onPhotoPress={onPhotoPress}
      />
      <View style={styles.body}>{body()}</View>
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  // Keys and screen readers reach the field before the messages, of which the newest comes first.
  screen: { flex: 1, flexDirection: 'column-reverse', backgroundColor: Palette.white },
  body: { flex: 1 },
  failure: { flex: 1, justifyContent: 'center' },
  foot: { paddingTop: 4 },
});
