import { type ReactElement, type Ref, useCallback } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { today } from '@/data/rules/days';
import { os } from '@/platform/os';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Spinner } from '@/ui/feedback/Spinner';
import type { Member } from '../conversation/conversation';
import type { ChatMessage } from '../conversation/thread';
import { ChatMessageItem } from './ChatMessageItem';
import type { ViewedPhoto } from './MessagePhoto';

interface MessageListProps {
  ref: Ref<FlatList<ChatMessage>>;
  messages: readonly ChatMessage[];
  member: Member;
  ownId: string;
  /** Runs with the animations. */
  onScroll: ScrollHandlerProcessed<never>;
  isLoadingOlder: boolean;
  hasOlderFailed: boolean;
  onLoadOlder: () => void;
  onLike: (message: ChatMessage, liked: boolean) => void;
  onPhotoPress: (photo: ViewedPhoto) => void;
  /** Stands below the newest message. */
  foot: ReactElement;
}

/** The messages of a conversation, the newest at the bottom. */
export const MessageList = ({
  ref,
  messages,
  member,
  ownId,
  onScroll,
  isLoadingOlder,
  hasOlderFailed,
  onLoadOlder,
  onLike,
  onPhotoPress,
  foot,
}: MessageListProps) => {
  const day = today();
  const renderItem = useCallback(
    ({ item, index }: { item: ChatMessage; index: number }) => (
      <ChatMessageItem
        message={item}
        previous={messages[index + 1]}
        today={day}
        member={member}
        ownId={ownId}
        onLike={onLike}
        onPhotoPress={onPhotoPress}
      />
    ),
    [messages, day, member, ownId, onLike, onPhotoPress],
  );
  const atTop = hasOlderFailed ? undefined : onLoadOlder;
  const top = hasOlderFailed ? (
    <LoadFailure text="Older messages couldn’t be loaded." onRetryPress={onLoadOlder} />
  ) : (
    // Room that stays, or the first message would move when the spinner goes.
    <View style={styles.top}>{isLoadingOlder && <Spinner />}</View>
  );

  return (
    <Animated.FlatList
      ref={ref}
      inverted
      data={messages}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      ListHeaderComponent={foot}
      ListFooterComponent={top}
      onScroll={onScroll}
      scrollEventThrottle={16}
      // Early enough for the older ones to be there when the user is.
      onEndReachedThreshold={2}
      onEndReached={atTop}
      // Android tells reliably only when a fling has come to rest.
      onMomentumScrollEnd={os === 'android' ? atTop : undefined}
      initialNumToRender={24}
      maxToRenderPerBatch={50}
      updateCellsBatchingPeriod={10}
      windowSize={51}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 16 },
  top: { height: 56, justifyContent: 'center' },
});
