/*
 * Asks the host to confirm before a spot becomes active again. It changes nothing itself: confirm
 * is passed on as onConfirm, and the other props, loading and onModalHide among them, reach
 * ConfirmSheet through the spread.
 */
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';

interface ConfirmReactivateModalProps extends SheetProps {
  onModalHide: () => void;
  confirm: () => void;
  loading: boolean;
}

export const ConfirmReactivateModal = ({ confirm, ...sheet }: ConfirmReactivateModalProps) => (
  <ConfirmSheet
    {...sheet}
    title="Reactivate spot?"
    text="Making this spot active will allow guests to find it during search and book new visits according to the spot availability."
    confirmTitle="Reactivate spot"
    onConfirm={confirm}
    cancelTitle="Keep inactive"
  />
);
