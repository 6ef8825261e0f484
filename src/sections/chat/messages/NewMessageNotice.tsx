/*
 * Puts the member's newest message as invisible text into a status region, which screen readers
 * announce when it changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import type { Member } from '../conversation/conversation';
import type { ChatMessage } from '../conversation/thread';

interface NewMessageNoticeProps {
  newest: ChatMessage | undefined;
  member: Member;
}

/** Tells screen readers what the member writes while the conversation is open. */
export const NewMessageNotice = ({ newest, member }: NewMessageNoticeProps) => {
  // Keeps the id from the first render, so a message already there at opening isn't announced. If
  // there was none, the member's first one counts as new.
  const [idAtOpening] = useState(newest?.id);
  const isNew = newest && newest.id !== idAtOpening && newest.from?.id === member.id;
  return (
    <View role="status" style={styles.unseen}>
      {isNew && <Text key={newest.id}>{`${member.firstname ?? 'Somebody'}: ${newest.body || 'Photo'}`}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
