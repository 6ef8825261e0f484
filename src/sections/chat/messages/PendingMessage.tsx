/*
 * Draws a message of one's own that is still pending: faded, with the time its sending started,
 * and below it a line about its state. The status 'sending' only says so; any other counts as
 * failed and offers a retry, which gives the message's `key` back to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularP, RegularS2 } from '@/ui/text/variants';
import type { PendingMessage as Pending } from '../conversation/unsent';

interface PendingMessageProps {
  pending: Pending;
  onRetryPress: (key: string) => void;
}

/** A message that is on its way to the server, or didn't get there. */
export const PendingMessage = ({ pending, onRetryPress }: PendingMessageProps) => {
  // Text and photo are each optional. `!!message` keeps an empty text from landing as a bare
  // string in a `View`.
  const { key, message, photo, status, startedAt } = pending;
  return (
    <View style={styles.item}>
      <View style={styles.content}>
        <RegularS2 color="mediumGray">{dayjs(startedAt).format('h:mm a')}</RegularS2>
        {!!message && (
          <View style={styles.bubble}>
            <RegularP>{message}</RegularP>
          </View>
        )}
        {photo && (
          <View accessible role="img" aria-label="Photo">
            <Icons.PhotoIcon size={24} />
          </View>
        )}
      </View>
      {status === 'sending' ? (
        <RegularS2 color="mediumGray">Sending...</RegularS2>
      ) : (
        <RegularS2 role="alert" color="alertError500">
          {'Message not sent. '}
          <RegularS2 color="alertError500" onPress={() => onRetryPress(key)} style={textUnderline}>
            Retry now
          </RegularS2>
        </RegularS2>
      )}
    </View>
  );
};

/**
 * Only `content` is faded, so the failure and its retry stay at full strength. Width limit,
 * padding and radius equal those of the bubble in MessageItem.tsx.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'flex-end', gap: 4, marginTop: 8 },
  content: { maxWidth: '85%', alignItems: 'flex-end', gap: 4, opacity: 0.5 },
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: Palette.showWhite,
  },
});
