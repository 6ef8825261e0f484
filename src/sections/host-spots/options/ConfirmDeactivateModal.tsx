/*
 * Asks the host to confirm a deactivation by passing the sheet's state, loading included, straight
 * through to ConfirmSheet; confirm alone is taken out, to go on as onConfirm, and keeping the spot
 * active gets the filled button.
 */
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';

interface ConfirmDeactivateModalProps extends SheetProps {
  onModalHide: () => void;
  confirm: () => void;
  loading: boolean;
}

export const ConfirmDeactivateModal = ({ confirm, ...sheet }: ConfirmDeactivateModalProps) => (
  <ConfirmSheet
    {...sheet}
    title="Confirm deactivation?"
    text="Deactivating this spot will prevent guests from finding it during search and booking new visits."
    confirmTitle="Confirm deactivation"
    confirmLook="outlined"
    onConfirm={confirm}
    cancelTitle="Keep active"
    cancelLook="filled"
  />
);
