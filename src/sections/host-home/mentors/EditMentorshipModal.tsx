/*
 * Shows the settings sheet of a mentor: a switch for new mentees and, while it is on, the welcome
 * message. Both are edited as drafts in local state and reach the caller only through onSubmit,
 * when the host saves. The drafts are read from the user just once, at mounting, so the parent
 * must remount the sheet to start afresh; HostMentorScreen does so with a key. The sheet doesn't
 * close itself on save but leaves that to its parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Field } from '@/ui/fields/Field';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody, ModalFooter } from '@/ui/sheet/CommonModal';
import { MediumP, MediumS2, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { FaqRow } from './FaqRow';
import { welcomeMessage } from './welcomeMessage';

/**
 * Visibility and progress belong to the parent; the sheet only reports what the host wants.
 */
interface EditMentorshipModalProps {
  showModal: boolean;
  onClose: () => void;
  onModalHide: () => void;
  /**
   * Gets both values on each save, including the one that wasn't changed.
   */
  onSubmit: (hostMentor: boolean, hostMentorsMessageText: string) => void;
  /**
   * Marks the sheet as busy, shows progress on the save button and makes Cancel do nothing.
   */
  loading: boolean;
  /**
   * Without a user, the switch starts off.
   */
  user?: CurrentUser;
}

/** Whether a mentor takes new mentees, and how they are welcomed. */
export const EditMentorshipModal = ({
  showModal,
  onClose,
  onModalHide,
  onSubmit,
  loading,
  user,
}: EditMentorshipModalProps) => {
  // A later change of the user does not move the switch, since useState ignores its argument after
  // the first render. This is what lets a draft survive a refetch or a failed save.
  const [isMentor, setIsMentor] = useState(!!user?.hostMentor);
  // Passed as a function, so the message is built at mounting and not on each render. As the text
  // is held here and not in the field, turning the switch off and on again brings back what was
  // typed, although the field was unmounted in between.
  const [text, setText] = useState(() => welcomeMessage(user));
  // Set on save and not while typing, so a mark stays until the next press of the save button.
  const [isMissing, setIsMissing] = useState(false);

  // The message is required whatever the switch says.
  const save = () => {
    // Set on both outcomes, so a valid save also clears the mark of an earlier attempt.
    setIsMissing(!text);
    if (text) onSubmit(isMentor, text);
  };

  // The two branches tell the host what the chosen position of the switch means before anything is
  // saved: on shows the weekly assignment and the message, off shows that the badge disappears.
  return (
    <CommonModal
      present={showModal}
      onClose={onClose}
      onModalHide={onModalHide}
      busy={loading}
      title="Settings"
    >
      <ModalBody>
        <View style={styles.body}>
          <Row self="stretch" content="space-between">
            <MediumP>Take new mentees</MediumP>
            <ColoredSwitch aria-label="Take new mentees" value={isMentor} onChange={setIsMentor} />
          </Row>
          {isMentor ? (
            <>
              <Row self="stretch" items="flex-start" style={[styles.box, styles.green]}>
                <Icons.CheckmarkOutlineIcon color={Palette.primaryGreen500} />
                <RegularS1 flex={1}>
                  5 new mentees will be assigned to you each week. We will send them a welcome message.
                  Mentees will be your mentee for one month, but you can still chat after that if you like.
                </RegularS1>
              </Row>
              <SemiBoldP>Message</SemiBoldP>
              {isMissing && <MediumS2 color="alertError500">This field is required</MediumS2>}
              <Field
                multiline
                aria-label="Message"
                placeholder="Please write your thank you message here..."
                status={isMissing ? 'error' : undefined}
                value={text}
                onChangeText={setText}
                style={styles.field}
              />
            </>
          ) : (
            <>
              <View style={[styles.box, styles.grey]}>
                <RegularS1>New mentees won't be assigned to you.</RegularS1>
              </View>
              <Row self="stretch" items="flex-start" style={[styles.box, styles.yellow]}>
                <Icons.WarningTriangleOutlineIcon size={20} color={Palette.deepGray} />
                <RegularS1 flex={1}>Your mentor badge only shows when you are taking new mentees.</RegularS1>
              </Row>
            </>
          )}
          <FaqRow />
        </View>
      </ModalBody>
      <ModalFooter>
        <FooterButton
          title="Save changes"
          loading={loading}
          onPress={save}
          onCancelPress={() => {
            // While a save runs, the sheet has to stay, so that a failure can be shown with the
            // draft still in place.
            if (!loading) onClose();
          }}
        />
      </ModalFooter>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  box: { gap: 12, padding: 16, borderRadius: 10 },
  green: { backgroundColor: Palette.honeyDew },
  grey: { backgroundColor: Palette.showWhite },
  yellow: { backgroundColor: '#FFFAE2' },
  field: { height: 136 },
});
