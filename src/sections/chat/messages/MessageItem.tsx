/*
 * Draws one text message as a row: on the left a place for the face, then a column with the time,
 * the bubble and the note about copying. Which parts show is up to the caller through the props;
 * no state is kept here. Presses and double presses on the bubble are passed on, and `ref` reaches
 * the bubble rather than the whole row.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { MediumS2, RegularP, RegularS2 } from '@/ui/text/variants';
import { TouchableDoubleTap } from '@/ui/touchables/TouchableDoubleTap';
import type { Member } from '../conversation/conversation';
import type { ChatMessage } from '../conversation/thread';

const CopiedNote = () => (
  <Row role="status" margin={{ top: 4 }}>
    <Icons.CheckIcon size={16} color={Palette.alertSuccess500} />
    <MediumS2 color="alertSuccess500" margin={{ left: 4 }}>
      Message copied!
    </MediumS2>
  </Row>
);

interface MessageItemProps {
  message: ChatMessage;
  copied: boolean;
  position: 'left' | 'right';
  showTime: boolean;
  liked: boolean;
  /**
   * Matters on the left only. Without a face its 32 wide place stays empty, so the bubbles of a
   * group keep one left edge.
   */
  showAvatar: boolean;
  member: Member;
  onDoublePress?: () => void;
  onPress: () => void;
  /** Of the bubble. */
  ref?: Ref<View>;
}

/** The text of a message in its bubble: the member's on the left beside their face, one's own on the right. */
export const MessageItem = ({
  message,
  copied,
  position,
  showTime,
  liked,
  showAvatar,
  member,
  onDoublePress,
  onPress,
  ref,
}: MessageItemProps) => {
  const isLeft = position === 'left';
  return (
    <View style={[styles.row, !isLeft && styles.right]}>
      {isLeft && (
        <View style={styles.face}>{showAvatar && <UserAvatar size={32} url={member.avatar} />}</View>
      )}
      <View style={[styles.column, !isLeft && styles.columnRight]}>
        {showTime && (
          <RegularS2 color="mediumGray" margin={{ bottom: 4 }}>
            {dayjs(message.createdAt).format('h:mm a')}
          </RegularS2>
        )}
        <TouchableDoubleTap
          ref={ref}
          onPress={onPress}
          onDoublePress={onDoublePress}
          style={({ pressed }) => [styles.bubble, isLeft ? theirs(pressed) : own(pressed)]}
        >
          <RegularP>{message.body}</RegularP>
          {liked && (
            <View role="img" aria-label="Liked" style={styles.heart}>
              <Icons.LikeIcon size={16} color="#EE2762" />
            </View>
          )}
        </TouchableDoubleTap>
        {copied && <CopiedNote />}
      </View>
    </View>
  );
};

/**
 * The fill changes while the bubble is pressed. A pressed bubble of the member takes `showWhite`,
 * the colour in which one's own rests. Both functions stand below the component that uses them,
 * which works because they are called only when it renders.
 */
const theirs = (pressed: boolean) => ({
  borderColor: Palette.fogGray,
  backgroundColor: pressed ? Palette.showWhite : Palette.white,
});
const own = (pressed: boolean) => ({
  borderColor: Palette.showWhite,
  backgroundColor: pressed ? Palette.fogGray : Palette.showWhite,
});

/**
 * The column takes at most 85% of the row and may shrink, so a long text wraps. The heart hangs 8
 * below the lower edge of the bubble; clipping the bubble's overflow would cut it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  face: { width: 32, marginRight: 8, justifyContent: 'flex-end' },
  column: { flexShrink: 1, maxWidth: '85%', alignItems: 'flex-start' },
  columnRight: { alignItems: 'flex-end' },
  bubble: { maxWidth: '100%', paddingHorizontal: 12, paddingVertical: 8, borderWidth: 1, borderRadius: 16 },
  heart: { position: 'absolute', right: 4, bottom: -8 },
});
