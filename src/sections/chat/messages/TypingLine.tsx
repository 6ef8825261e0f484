/*
 * Holds one flag, which a start event sets and an end event clears, and shows a line of text while
 * it is set.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSubsTypingEnd, useSubsTypingStart } from '@/data/operations/chat/chatLive';
import { RegularS2 } from '@/ui/text/variants';
import type { Member } from '../conversation/conversation';

interface TypingLineProps {
  conversationSid: string;
  member: Member;
  ownId: string;
  /** Without live updates nobody would tell when the typing ends. */
  isLive: boolean;
}

/** Tells that the other one is typing. */
export const TypingLine = ({ conversationSid, member, ownId, isLive }: TypingLineProps) => {
  const [isTyping, setIsTyping] = useState(false);
  useSubsTypingStart(conversationSid, ownId, !isLive, (event) => event?.typing && setIsTyping(true));
  useSubsTypingEnd(conversationSid, ownId, !isLive, (event) => !event?.typing && setIsTyping(false));
  // Set during the render, so React renders again at once; by then the flag is false and this
  // can't loop. Typing seen before live updates stopped doesn't come back with them.
  if (isTyping && !isLive) setIsTyping(false);

  return (
    <View role="status" style={styles.line}>
      {isTyping && (
        <RegularS2 color="mediumGray" numberOfLines={1}>
          {`${member.firstname ?? 'Somebody'} is typing...`}
        </RegularS2>
      )}
    </View>
  );
};

/**
 * The height is fixed, so nothing around it moves as the text comes and goes.
 */
const styles = StyleSheet.create({
  line: { height: 16 },
});
