/*
 * Supplies the wording and the red look of the question before a disconnect; `loading` and the
 * sheet's own props pass through to ConfirmSheet unchanged.
 */
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';

interface ConfirmCalendarDisconnectProps extends SheetProps {
  loading: boolean;
  confirm: () => void;
}

export const ConfirmCalendarDisconnect = ({ confirm, ...sheet }: ConfirmCalendarDisconnectProps) => (
  <ConfirmSheet
    {...sheet}
    title="Disconnect Google Calendar"
    text="Are you sure you want to disconnect Google Calendar?"
    confirmTitle="Disconnect"
    confirmLook="red"
    onConfirm={confirm}
  />
);
