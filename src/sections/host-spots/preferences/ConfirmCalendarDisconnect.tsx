import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';

interface ConfirmCalendarDisconnectProps {
  present: boolean;
  loading: boolean;
  onClose: () => void;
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
