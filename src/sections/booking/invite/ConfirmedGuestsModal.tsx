/*
 * Lists the guests of a visit with their roles and puts a remove button beside those the viewer
 * may take off. The viewer's rights follow from comparing their id with that of the visit's owner,
 * who also gets a line for inviting more people. Removing does not happen here: this sheet closes
 * first, and the chosen guest is then passed to the caller.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { useUserId } from '@/data/operations/people/currentUser';
import { Palette } from '@/palette';
import { CloseRoundButton } from '@/ui/buttons/CloseRoundButton';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';
import type { Visit, VisitGuest } from '../visit';
import { InviteLine } from './InviteLine';

interface ConfirmedGuestsModalProps extends SheetProps {
  list: readonly VisitGuest[];
  reservation: Visit;
  /** Opens the next sheet, once this one has gone. */
  confirmRemove: (guest: VisitGuest) => void;
}

/**
 * Shared by the avatars and the circle around the invite icon, so that the last line keeps in step
 * with the guests above.
 */
const AVATAR = 46;

/** Everybody who comes to a visit. Who booked it may take off the others, and those themselves. */
export const ConfirmedGuestsModal = ({
  list,
  present,
  onClose,
  reservation,
  confirmRemove,
}: ConfirmedGuestsModalProps) => {
  const { userId } = useUserId();
  const { afterHide, onModalHide } = useAfterHide();
  const ownerId = reservation.user?.id;
  // Without the check for a user id, two unknown ids would compare as equal and make the viewer an
  // owner.
  const isOwner = !!userId && userId === ownerId;

  // The viewer's own id is tested first, so an owner looking at the list reads "(You)" and not
  // "(Owner)".
  const roleOf = (id: string) => {
    if (id === userId) return ' (You)';
    return id === ownerId ? ' (Owner)' : '';
  };
  // Say guest 1 booked and 2 and 3 come along. Guest 1 may remove 2 and 3 but not themselves,
  // while guest 2 may remove only 2.
  const canRemove = (id: string) => (isOwner ? id !== ownerId : id === userId);
  // The follow-up is registered before closing starts, so that it is in place when the sheet
  // reports that it has hidden.
  const remove = (guest: VisitGuest) => {
    afterHide(() => confirmRemove(guest));
    onClose();
  };

  return (
    <CommonModal title="Confirmed guests" present={present} onClose={onClose} onModalHide={onModalHide}>
      <ModalBody>
        <SemiBoldM1 role="heading">Who’s coming?</SemiBoldM1>
        {list.map((guest, index) => (
          <Fragment key={guest.id}>
            {index > 0 && <Divider />}
            <Row self="stretch" style={styles.line}>
              <UserAvatar size={AVATAR} url={guest.avatar} />
              <RegularP flex={1} margin={{ horizontal: 16 }}>
                {`${guest.nameAndInitial ?? ''}${roleOf(guest.id)}`}
              </RegularP>
              {canRemove(guest.id) && (
                <CloseRoundButton
                  aria-label={`Remove ${guest.nameAndInitial ?? 'guest'}`}
                  onPress={() => remove(guest)}
                />
              )}
            </Row>
          </Fragment>
        ))}
        {isOwner && (
          <>
            <Divider />
            <InviteLine reservation={reservation} style={styles.line} iconStyle={styles.circle} />
          </>
        )}
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  line: { paddingVertical: 12 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    backgroundColor: Palette.showWhite,
  },
});
