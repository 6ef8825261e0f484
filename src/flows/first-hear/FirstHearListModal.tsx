/*
 * Shows the list of answers and saves the chosen one to the user's record. Picking "Other" or a
 * network opens a sheet for a text, and submitting that sheet saves at once; the other answers
 * wait for the footer button. Both ways end in the same save, which leaves the screen and shows a
 * thank you message after the update succeeds. The answer and the typed text stay in state until
 * then, so a failed save can be repeated.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateUser, useUserId } from '@/data/operations/people/currentUser';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { PickerModalListItem } from '@/ui/pickers/PickerModalListItem';
import { useFlashMessage } from '../flash-messages/FlashMessageProvider';
import {
  BasicScreenModal,
  ScreenModalBody,
  ScreenModalFooter,
  ScreenModalHeader,
} from '../modal-screens/BasicScreenModal';
import { useLeave } from '../navigation/useLeave';
import { asksForAccount, HOW_DID_YOU_HEAR } from './firstHear';
import { FirstHearOtherModal } from './FirstHearOtherModal';
import { FirstHearTitle } from './FirstHearTitle';

const OTHER = 'Other';

/** Asks a host once how they first heard of Fennock. */
export const FirstHearListModal = ({ navigation }: GuestScreenProps<'FirstHearList', ModalParams>) => {
  const { userId } = useUserId();
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  const { busy, run } = useOneAtATime();
  const [answer, setAnswer] = useState<string | null>(null);
  /** What was typed for it, to be sent again after a failure. */
  const [typed, setTyped] = useState('');
  const [isAskingMore, setIsAskingMore] = useState(false);

  // Drops the text of the earlier answer, so that an account typed for Instagram can't be sent
  // with Tiktok. The footer button works from here on, even if the sheet is closed without a text.
  const choose = (chosen: string) => {
    setAnswer(chosen);
    setTyped('');
    setIsAskingMore(chosen === OTHER || asksForAccount(chosen));
  };
  const save = (text: string) =>
    void run(async () => {
      const said = asksForAccount(answer)
        ? { firstHear: answer, firstHearSocialMedia: text || null }
        : { firstHear: text || answer, firstHearSocialMedia: null };
      await updateUser({ variables: { id: userId ?? '', ...said } });
      // Reached only when the update has not thrown, so a failure leaves the screen and its state
      // in place.
      leave();
      showFlashMessage({ title: 'Info submitted', description: 'Thank you for sharing!' });
    });

  return (
    <BasicScreenModal>
      <ScreenModalHeader>
        <View style={styles.header}>
          <CloseOutlineButton iconSize={20} onPress={() => navigation.goBack()} />
        </View>
      </ScreenModalHeader>
      <ScreenModalBody>
        <FirstHearTitle />
        <View role="radiogroup" style={styles.answers}>
          {HOW_DID_YOU_HEAR.map((text) => (
            <PickerModalListItem
              key={text}
              text={text}
              selected={text === answer}
              colorScheme="grey"
              onPress={() => choose(text)}
            />
          ))}
        </View>
        <FirstHearOtherModal
          // What was typed for one answer doesn't go with another.
          key={answer}
          present={isAskingMore}
          onClose={() => setIsAskingMore(false)}
          answer={answer}
          onSubmit={(text) => {
            // The text is also passed straight to save, because typed keeps its old value until
            // the next render.
            setTyped(text);
            save(text);
          }}
        />
      </ScreenModalBody>
      <ScreenModalFooter>
        <FooterButton
          title="Save and continue"
          disabled={!answer}
          loading={busy}
          onPress={() => save(typed)}
        />
      </ScreenModalFooter>
    </BasicScreenModal>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', padding: 16 },
  answers: { marginTop: 24 },
});
