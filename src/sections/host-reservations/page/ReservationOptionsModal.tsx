/*
 * Lists what a host can do with a reservation, in a sheet: write to the guest, ask support, and at
 * most one of cancelling or refunding. The caller owns both the visibility and the work behind the
 * entries. The sheet picks the entries, and closes itself before it hands over to the chosen
 * callback.
 */
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import type { HostChange } from '../cancel/useHostChange';

interface ReservationOptionsModalProps extends SheetProps {
  openChat: () => void;
  openSupport: () => void;
  /**
   * Gets the kind of change that was offered, so one callback serves both the cancel and the
   * refund entry.
   */
  openCancel: (change: HostChange) => void;
  /** How the guest can be given the money back, if at all. */
  change: HostChange | undefined;
}

const grey = { size: 24, color: Palette.deepGray };

/** What the three dots over a reservation offer. */
export const ReservationOptionsModal = ({
  present,
  onClose,
  openChat,
  openSupport,
  openCancel,
  change,
}: ReservationOptionsModalProps) => {
  // The sheet is asked to close before the action runs, so that it doesn't stay over whatever the
  // action opens.
  const closeAnd = (action: () => void) => () => {
    onClose();
    action();
  };
  // 'cancel' and 'refund' exclude each other, as `change` holds a single value. When it is
  // undefined, just the chat and support entries remain.
  return (
    <CommonModal title="Reservation options" present={present} onClose={onClose}>
      <ModalBody>
        <IconTextChevron
          icon={<Icons.ChatBubbleOutlineIcon {...grey} />}
          title="Message guest"
          onPress={closeAnd(openChat)}
        />
        <IconTextChevron
          icon={<Icons.QuestionOutlineIcon {...grey} />}
          title="Contact support"
          onPress={closeAnd(openSupport)}
        />
        {change === 'cancel' && (
          <IconTextChevron
            icon={<Icons.CalendarCancelIcon size={24} color={Palette.alertError500} />}
            title="Cancel reservation"
            textColor="alertError500"
            onPress={closeAnd(() => openCancel('cancel'))}
          />
        )}
        {change === 'refund' && (
          <IconTextChevron
            icon={<Icons.RefundIcon {...grey} />}
            title="Refund this guest"
            onPress={closeAnd(() => openCancel('refund'))}
          />
        )}
      </ModalBody>
    </CommonModal>
  );
};
