/*
 * Shows the host's reply below a review and lets the host of the spot write or remove it. Whoever
 * is signed in counts as the host when their id equals that of the spot's host. Without a reply,
 * the host gets a link that opens the modal, which posts by itself; with one, a bin button asks
 * for confirmation and then removes it through `useReply`. Nothing is changed locally on either
 * path: what is drawn follows from the `review` prop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUserId } from '@/data/operations/people/currentUser';
import type { Review } from '@/data/operations/records';
import { dayjs } from '@/data/rules/dayjs';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { showAlert } from '@/platform/alert';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldS1 } from '@/ui/text/variants';
import { ReviewReplyModal } from './ReviewReplyModal';
import { useReply } from './useReply';

/** The host's answer to a review. The host writes and removes it here. */
export const ReviewReply = ({ review }: { review: Review }) => {
  const { userId } = useUserId();
  const { remove } = useReply(review);
  const { busy, run } = useOneAtATime();
  // Kept here because the link that sets it disappears once the review has a reply, while the
  // modal stays mounted for the host in both cases.
  const [replying, setReplying] = useState(false);
  const { reply, spot } = review;
  const host = spot?.host;
  // Without the check of `userId`, a visitor who isn't signed in would pass as the host of a spot
  // that has no host: undefined equals undefined.
  const isHost = !!userId && userId === host?.id;

  // The alert only asks; the removal starts from its first button. It goes through the same `run`
  // whose `busy` disables the bin button.
  const confirmRemoval = (id: string) =>
    showAlert('Remove reply', 'Are you sure you want to remove the reply?', [
      { text: 'Remove', style: 'destructive', onPress: () => void run(() => remove(id)) },
      { text: 'Cancel', style: 'cancel' },
    ]);

  return (
    <>
      {reply && (
        <View>
          <Row self="flex-end" style={styles.line}>
            <UserAvatar size={24} url={host?.avatar} />
            <SemiBoldS1 color="deepGray">{isHost ? 'You replied' : 'Host replied'}</SemiBoldS1>
          </Row>
          {!!reply.text && (
            <>
              <View style={styles.triangle}>
                <Svg width={24} height={12}>
                  <Path d="M0 12 12 0 24 12Z" fill={Palette.showWhite} />
                </Svg>
              </View>
              <Row self="stretch" style={styles.box}>
                <View style={styles.texts}>
                  <RegularP>{reply.text}</RegularP>
                  <RegularP color="mediumGray">
                    {dayjs(reply.createdAt ?? undefined).format('D MMMM YYYY')}
                  </RegularP>
                </View>
                {isHost && (
                  <IconButton
                    aria-label="Remove reply"
                    disabled={busy}
                    onPress={() => confirmRemoval(reply.id)}
                  >
                    <Icons.BinOutlineIcon />
                  </IconButton>
                )}
              </Row>
            </>
          )}
        </View>
      )}
      {!reply && isHost && (
        <Row self="flex-end" hitSlop={10} onPress={() => setReplying(true)} style={styles.line}>
          <Icons.ChatBubbleOutlineIcon size={24} color={Palette.mediumGray} />
          <MediumP color="mediumGray">Reply</MediumP>
        </Row>
      )}
      {isHost && <ReviewReplyModal review={review} present={replying} onClose={() => setReplying(false)} />}
    </>
  );
};

/**
 * The triangle has its tip at the top and the colour of the box, so the two read as one speech
 * bubble.
 */
const styles = StyleSheet.create({
  line: { gap: 8 },
  triangle: { alignSelf: 'flex-end', marginTop: 4, marginRight: 24 },
  box: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: Palette.showWhite },
  texts: { flex: 1, gap: 4 },
});
