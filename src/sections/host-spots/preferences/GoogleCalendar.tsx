/*
 * Shows one of two states of the calendar connection, chosen by whether an email is known. All
 * state and actions come from the `useGoogleCalendar` result passed in, so the parent owns the
 * connection and this component just draws it. Disconnecting takes two steps: the button asks, and
 * the sheet confirms.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';
import { ConfirmCalendarDisconnect } from './ConfirmCalendarDisconnect';
import type { useGoogleCalendar } from './useGoogleCalendar';

/** Visits that appear in the host's own calendar by themselves. */
export const GoogleCalendar = ({ calendar }: { calendar: ReturnType<typeof useGoogleCalendar> }) => {
  // A missing or an empty email both count as not connected. While `busy` the button is disabled,
  // so a second press can't start another connection.
  if (!calendar.email) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-busy={calendar.busy}
        disabled={calendar.busy}
        onPress={calendar.connect}
        style={styles.connect}
      >
        <Icons.AddCalendarIcon size={24} color={Palette.primaryGreen500} />
        <MediumP>Connect Google Calendar</MediumP>
      </TouchableOpacity>
    );
  }
  // The sheet is mounted in this branch alone, so it goes away together with the email once the
  // calendar is disconnected.
  return (
    <Row self="stretch" style={styles.connected}>
      <Icons.AddCalendarIcon size={24} color={Palette.primaryGreen500} />
      <RegularP flex={1} numberOfLines={1}>
        {calendar.email}
      </RegularP>
      <SecondaryButton
        size="small"
        title="Disconnect"
        loading={calendar.busy}
        onPress={calendar.askToDisconnect}
      />
      <ConfirmCalendarDisconnect {...calendar.sheet} />
    </Row>
  );
};

const styles = StyleSheet.create({
  connect: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Palette.softGray,
  },
  connected: { gap: 12 },
});
