/*
 * Asks for confirmation before a guest is taken off a visit, with wording that depends on whether
 * the guest is the current user. Confirming runs the removal under a lock that also marks the
 * sheet as busy, then closes it and, for one's own removal, goes back a page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUserId } from '@/data/operations/people/currentUser';
import { useDeclineInvite } from '@/data/operations/bookings/invitations';
import { NoBorderButton } from '@/ui/buttons/NoBorderButton';
import { WideButton } from '@/ui/buttons/WideButton';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';
import type { Visit, VisitGuest } from '../visit';

interface ConfirmRemoveModalProps extends SheetProps {
  /**
   * The guest to be removed, who may be the person looking at the sheet.
   */
  removeUser: VisitGuest;
  reservation: Visit;
}

/** Takes a guest off a visit. Those who take off themselves leave its page. */
export const ConfirmRemoveModal = ({
  present,
  onClose,
  removeUser,
  reservation,
}: ConfirmRemoveModalProps) => {
  const navigation = useNavigation();
  const { userId } = useUserId();
  const { declineInvite } = useDeclineInvite();
  const { busy, run } = useOneAtATime();
  // Decides the texts as well as whether the page is left afterwards.
  const isSelf = removeUser.id === userId;

  // The sheet closes only after the request has resolved. If it throws, neither closing nor going
  // back is reached, so the sheet stays for another try.
  const remove = async () => {
    await declineInvite({ variables: { id: reservation.id, userId: removeUser.id } });
    onClose();
    // Comes after onClose, so the sheet is told to close before the page beneath it is left.
    if (isSelf) navigation.goBack();
  };

  return (
    <CommonModal headerType={ModalHeaderStyle.Empty} present={present} onClose={onClose} busy={busy}>
      <ModalBody>
        <SemiBoldM1 role="heading">
          {`Remove ${isSelf ? 'yourself' : (removeUser.nameAndInitial ?? 'guest')} from this visit?`}
        </SemiBoldM1>
        <RegularP style={styles.text}>
          {isSelf
            ? 'You will not see it in your visits page anymore.'
            : 'They will be removed from the list of guests for this reservation.'}
        </RegularP>
        <WideButton
          title={isSelf ? 'Remove myself' : 'Remove guest'}
          titleColor="alertError500"
          loading={busy}
          onPress={() => void run(remove)}
          style={styles.button}
        />
        <NoBorderButton title="Cancel" onPress={busy ? undefined : onClose} />
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  text: { marginTop: 8, marginBottom: 24 },
  button: { marginBottom: 8 },
});
