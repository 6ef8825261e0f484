/*
 * Draws one message with its optional day heading, text bubble and photo, and holds the
 * short-lived state around it: the copied notice and the open menu. What the message looks like
 * follows from `messageLook`, which compares it with the next older one. Likes and photo presses
 * go up to the parent, while copying is settled here.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { attempt } from '@/data/analytics/attempt';
import { dayWord } from '@/data/rules/bookings/visitTimes';
import type { Day } from '@/data/rules/days';
import { copyText } from '@/platform/clipboard';
import { findPlace, type MenuPlace } from '@/ui/popup/FloatingMenu';
import { MediumS2 } from '@/ui/text/variants';
import type { Member } from '../conversation/conversation';
import type { ChatMessage } from '../conversation/thread';
import { MessageItem } from './MessageItem';
import { messageLook } from './messageLook';
import { MENU_WIDTH, MessageMenu } from './MessageMenu';
import { MessagePhoto, type ViewedPhoto } from './MessagePhoto';

/** Copies a text, and tells for three seconds that it did. */
const useCopied = (text: string | null) => {
  const [copied, setCopied] = useState(false);
  // The three seconds run from the first copy: copying again while the notice shows leaves the
  // state as it is, so the timer isn't restarted. Clearing it on unmount keeps it from firing for
  // a message that is gone.
  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(() => setCopied(false), 3000);
    return () => clearTimeout(timer);
  }, [copied]);
  return { copied, copy: async () => setCopied(await attempt(() => copyText(text ?? ''))) };
};

interface ChatMessageItemProps {
  message: ChatMessage;
  /** The next older one. */
  previous?: ChatMessage;
  today: Day;
  member: Member;
  ownId: string;
  onLike: (message: ChatMessage, liked: boolean) => void;
  onPhotoPress: (photo: ViewedPhoto) => void;
}

/** One message: its text, its photo, and the day that it began. */
export const ChatMessageItem = memo(
  ({ message, previous, today, member, ownId, onLike, onPhotoPress }: ChatMessageItemProps) => {
    const { body, photoUrls, hasPhoto, createdAt } = message;
    // The older neighbour matters to the result, so the list has to pass the message that really
    // precedes this one.
    const { isFromMember, isGrouped, isFirstOfDay, isLiked } = messageLook(
      message,
      previous,
      member.id,
      ownId,
    );
    const { copied, copy } = useCopied(body);
    // Handed to `findPlace` on a press, to place the menu by the bubble.
    const bubble = useRef<View>(null);
    // Doubles as the open state: the menu shows while there is a place, and closing sets it back
    // to undefined.
    const [menu, setMenu] = useState<MenuPlace>();
    // Sends the state that is wanted, not a toggle: for a liked message this is false.
    const like = () => onLike(message, !isLiked);
    // Only the first photo is shown. Without one this is false or undefined, and the photo block
    // is left out.
    const photoUrl = hasPhoto && photoUrls?.[0];

    // The member's bubble opens the menu on a press and is liked on a double press. My own has
    // neither, and a press copies its text at once.
    return (
      <View style={isGrouped ? styles.grouped : styles.item}>
        {isFirstOfDay && (
          <MediumS2 color="mediumGray" align="center" margin={{ bottom: 16 }}>
            {createdAt && dayWord({ date: createdAt }, 'dddd, MMMM D', today)}
          </MediumS2>
        )}
        {!!body && (
          <MessageItem
            ref={bubble}
            message={message}
            copied={copied}
            position={isFromMember ? 'left' : 'right'}
            showTime={!isGrouped}
            showAvatar={!isGrouped}
            liked={isLiked}
            member={member}
            onDoublePress={isFromMember ? like : undefined}
            onPress={isFromMember ? () => findPlace(bubble.current, MENU_WIDTH, setMenu) : copy}
          />
        )}
        {!!photoUrl && (
          <View style={[isFromMember ? styles.left : styles.right, !!body && styles.belowText]}>
            <MessagePhoto url={photoUrl} onPress={onPhotoPress} />
          </View>
        )}
        {menu && (
          <MessageMenu
            place={menu}
            onClose={() => setMenu(undefined)}
            onCopyPress={() => void copy()}
            onLikePress={like}
          />
        )}
      </View>
    );
  },
);
ChatMessageItem.displayName = 'ChatMessageItem';

const styles = StyleSheet.create({
  item: { marginTop: 16 },
  grouped: { marginTop: 8 },
  // Beside the column of the member's face.
  left: { alignItems: 'flex-start', marginLeft: 40 },
  right: { alignItems: 'flex-end' },
  belowText: { marginTop: 16 },
});
