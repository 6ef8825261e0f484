/*
 * Draws one conversation as a pressable row with the face, the name, the last message with its
 * age, and the next visit when there is one. Whether something is unread is worked out once from
 * the entry's count, and then sets the font weights, the text colour, the right margin and the dot
 * at the end. The props are compared by memo, while the age comes from a hook with state of its
 * own, so the label moves on even when the list passes the same props.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { Dot } from '@/ui/marks/Dot';
import { Text } from '@/ui/text/Text';
import { RegularS1 } from '@/ui/text/variants';
import type { ChatListEntry } from './chatEntries';
import { useLastMessageTimePassed } from './useLastMessageTimePassed';
import { VisitBadge } from './VisitBadge';

interface ChatListItemProps {
  chat: ChatListEntry;
  isLastMessageMine: boolean;
  /** The viewer has published spots. */
  isHosting: boolean;
  /**
   * Gets the row's own entry back, so one function can serve many rows; a new function on each
   * render would defeat memo.
   */
  onPress: (chat: ChatListEntry) => void;
}

export const ChatListItem = memo(({ chat, isLastMessageMine, isHosting, onPress }: ChatListItemProps) => {
  const { member, lastMessage, reservation } = chat;
  const age = useLastMessageTimePassed(lastMessage);
  const isUnread = chat.unreadMessagesCount > 0;
  // The strict comparison with 0 keeps the greeting away when there is no reservation or its count
  // is missing, since neither equals 0.
  const isFirstVisit = isHosting && reservation?.previuosVisitsFromGuest === 0;
  const hasPhoto = lastMessage?.type === 'media' || lastMessage?.hasPhoto;

  return (
    <TouchableOpacity accessibilityRole="link" onPress={() => onPress(chat)} style={styles.row}>
      <UserAvatar size={48} url={member?.avatar} />
      <View style={[styles.texts, !isUnread && styles.read]}>
        <Row self="stretch">
          <Text size="p" family={isUnread ? 'SemiBold' : 'Medium'} numberOfLines={1} style={styles.name}>
            {member?.nameAndInitial}
          </Text>
          {isFirstVisit && (
            <View role="img" aria-label="First visit" style={styles.greeting}>
              <Icons.HelloIcon size={16} color={Palette.secondaryBlue500} />
            </View>
          )}
        </Row>
        <Row self="stretch">
          {hasPhoto && (
            <View role="img" aria-label="Photo" style={styles.photo}>
              <Icons.PhotoIcon size={12} />
            </View>
          )}
          <Text
            size="s1"
            family={isUnread ? 'Medium' : 'Regular'}
            color={isUnread ? 'darkGray' : 'mediumGray'}
            numberOfLines={1}
            style={styles.message}
          >
            {isLastMessageMine && 'You: '}
            {lastMessage?.body}
          </Text>
          <Dot color="lightGray" />
          <RegularS1 color="mediumGray">{age}</RegularS1>
        </Row>
        {reservation && <VisitBadge reservation={reservation} />}
      </View>
      {isUnread && <View role="img" aria-label="Unread" style={styles.unread} />}
    </TouchableOpacity>
  );
});
ChatListItem.displayName = 'ChatListItem';

/**
 * In the style array `read` comes after `texts`, so its right margin of 16 replaces the 4. An
 * unread row has 4 plus the dot's 10 there, 14 in all, so the texts keep almost the same width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderBottomColor: Palette.fogGray,
  },
  texts: { flex: 1, marginLeft: 12, marginRight: 4 },
  read: { marginRight: 16 },
  name: { flexShrink: 1, maxWidth: '90%' },
  greeting: { marginLeft: 4 },
  photo: { marginRight: 4 },
  message: { flexShrink: 1 },
  unread: { width: 10, height: 10, borderRadius: 5, backgroundColor: Palette.primaryGreen500 },
});
