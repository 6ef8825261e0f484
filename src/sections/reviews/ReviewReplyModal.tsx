/*
 * Collects the host's text in a modal sheet and posts it through `useReply`. The draft is local
 * state, and a dismissal and a successful post both end in the same `close`. While a post runs,
 * `busy` is handed to the sheet and disables the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import type { Review } from '@/data/operations/records';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';
import { useReply } from './useReply';

interface ReviewReplyModalProps extends SheetProps {
  review: Review;
}

/** The host's public reply to a review. */
export const ReviewReplyModal = ({ review, present, onClose }: ReviewReplyModalProps) => {
  const { providedBy, comment } = review;
  const [text, setText] = useState('');
  const reply = useReply(review);
  const { busy, run } = useOneAtATime();

  // Empties the draft as well, since the parent keeps this component mounted and the old text
  // would be there at the next opening.
  const close = () => {
    setText('');
    onClose();
  };

  const post = () => {
    // Two blanks enable the button but trim to nothing, so the field is emptied and nothing is
    // sent. Any other text goes out untrimmed.
    if (!text.trim()) return setText('');
    void run(async () => {
      // If this rejects, `close` isn't reached, and the sheet stays open with the text ready for
      // another try.
      await reply.post(text);
      close();
    });
  };

  return (
    <CommonModal
      present={present}
      onClose={close}
      busy={busy}
      title="Leave a reply"
      scrollEnabled
      extraScrollHeight={120}
    >
      <ModalBody>
        <View style={styles.body}>
          <Row self="stretch" style={styles.author}>
            <UserAvatar size={24} url={providedBy?.avatar} />
            <SemiBoldP flex={1} color="deepGray">
              {providedBy?.nameAndInitial}
            </SemiBoldP>
          </Row>
          {!!comment && <RegularP>{comment}</RegularP>}
          <MediumP>Your public reply:</MediumP>
          <Field
            aria-label="Your public reply"
            value={text}
            onChangeText={setText}
            multiline
            autoGrow
            style={styles.field}
          />
          <Button
            title="Post reply"
            size="medium"
            disabled={busy || !text}
            onPress={post}
            style={styles.button}
          />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  author: { gap: 8 },
  field: { minHeight: 120, maxHeight: 200 },
  button: { alignSelf: 'flex-end', width: 128 },
});
