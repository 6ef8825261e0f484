import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { googleAndroid, googleIOS } from '@/data/client/environment';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/currentUser';
import { useAddGoogleCalendar, useREmoveGoogleCalendar } from '@/data/operations/googleCalendar';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { showAlert } from '@/platform/alert';
import { googleSignIn } from '@/platform/google-sign-in';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';
import { ConfirmCalendarDisconnect } from './ConfirmCalendarDisconnect';

const SCOPES = [
  'https://www.googleapis.com/auth/calendar.app.created',
  'https://www.googleapis.com/auth/userinfo.email',
];

const reasonOf = (failure: unknown) => (failure instanceof Error ? failure.message : JSON.stringify(failure));

/** Visits that appear in the host's own calendar by themselves. */
export const GoogleCalendar = () => {
  const { user, loading } = useGetUser();
  const { addGoogleCalendar } = useAddGoogleCalendar();
  const { removeGoogleCalendar } = useREmoveGoogleCalendar();
  const connection = useOneAtATime((failure) => showAlert('Error logging in', reasonOf(failure)));
  const removal = useOneAtATime();
  const [isAsking, setIsAsking] = useState(false);

  const connect = () =>
    void connection.run(async () => {
      const clients = { iosClientId: googleIOS, webClientId: googleAndroid };
      const code = await googleSignIn.signIn(clients, SCOPES);
      if (code) await addGoogleCalendar({ variables: { code } });
    });
  const disconnect = () =>
    void removal.run(async () => {
      await removeGoogleCalendar();
      setIsAsking(false);
    });

  if (!user?.googleCalendarEmail) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-busy={connection.busy}
        disabled={connection.busy || loading}
        onPress={connect}
        style={styles.connect}
      >
        <Icons.AddCalendarIcon size={24} color={Palette.primaryGreen500} />
        <MediumP>Connect Google Calendar</MediumP>
      </TouchableOpacity>
    );
  }
  return (
    <Row self="stretch" style={styles.connected}>
      <Icons.AddCalendarIcon size={24} color={Palette.primaryGreen500} />
      <RegularP flex={1} numberOfLines={1}>
        {user.googleCalendarEmail}
      </RegularP>
      <SecondaryButton
        size="small"
        title="Disconnect"
        loading={removal.busy || loading}
        onPress={() => setIsAsking(true)}
      />
      <ConfirmCalendarDisconnect
        present={isAsking}
        loading={removal.busy}
        onClose={() => setIsAsking(false)}
        confirm={disconnect}
      />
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
