/*
 * Lets a host edit a spot's booking preferences, the people who are told of bookings and the
 * Google Calendar link. EditedSpot supplies the record for the route's id, and the form works on a
 * local copy of it. Preferences and contacts wait for Save changes, which sends the contacts first
 * and the preferences after them; connecting or disconnecting the calendar goes out at once, apart
 * from that button. The footer shows as loading while a save or the calendar is busy.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { send } from '@/data/analytics/send';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { useUpdateSpot } from '@/data/operations/spots/updateSpot';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useSaving } from '@/flows/flash-messages/useSaving';
import { useLeave } from '@/flows/navigation/useLeave';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { CheckBox } from '@/ui/fields/CheckBox';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { EditedSpot } from '../EditedSpot';
import { GoogleCalendar } from './GoogleCalendar';
import { NotifiedPeople } from './NotifiedPeople';
import { PreferenceFields } from './PreferenceFields';
import { type Preferences, preferencesOf, sentPreferences } from './preferences';
import { useContacts } from './useContacts';
import { useGoogleCalendar } from './useGoogleCalendar';

type ScreenProps = HostScreenProps<'SpotPreferences', SpotEditParams>;

/** How guests may book a spot, and who hears of it. */
export const SpotPreferencesScreen = ({ route, navigation }: ScreenProps) => {
  const { id } = route.params.spot;
  const { refetch } = useGetUser();
  // An effect event calls the refetch of the latest render without being a dependency, so the user
  // is read anew per spot id and not whenever refetch changes identity.
  const readUser = useEffectEvent(() => void send(() => refetch()));
  useEffect(() => {
    crashlyticsLog(`SpotEdit, preferences, id:${id}`);
    readUser();
  }, [id]);
  return <EditedSpot id={id}>{(spot) => <PreferencesForm spot={spot} navigation={navigation} />}</EditedSpot>;
};

const PreferencesForm = ({ spot, navigation }: { spot: HostSpot; navigation: ScreenProps['navigation'] }) => {
  // Taken once, when the form mounts: a record that is refreshed later changes neither this nor
  // the edits. The fields get it beside the edited values.
  const [stored] = useState<Preferences>(() => preferencesOf(spot));
  const [preferences, setPreferences] = useState(stored);
  const people = useContacts(spot);
  const calendar = useGoogleCalendar();
  const { updateSpot } = useUpdateSpot();
  const showFlashMessage = useFlashMessage();
  const leave = useLeave(navigation);
  const { busy, run } = useSaving();
  // Merges into the latest state rather than this render's, so two changes before the next render
  // both stay.
  const change = (changes: Partial<Preferences>) => setPreferences((latest) => ({ ...latest, ...changes }));

  // The order matters. people.send throws when the typed text is no contact, and then the
  // preferences aren't sent, no message shows and the form stays open. When updateSpot fails
  // instead, the contacts are already stored; the hook has put the server's entries in its list by
  // then, so saving again doesn't add them twice.
  const saveChanges = () =>
    void run(async () => {
      await people.send();
      await updateSpot({ variables: { id: spot.id, ...sentPreferences(preferences) } });
      showFlashMessage();
      leave();
    });

  return (
    <View style={styles.screen}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <PreferenceFields stored={stored} preferences={preferences} change={change} />
        <Divider />
        <NotifiedPeople people={people} saving={busy} />
        <Divider />
        <SemiBoldM2>Reservation reminders</SemiBoldM2>
        <Row self="stretch" style={styles.reminders}>
          <CheckBox
            size={32}
            aria-label="Reservation reminders"
            checked={preferences.reservationReminders}
            onChecked={(reservationReminders) => change({ reservationReminders })}
          />
          <RegularP flex={1}>{'Get reservation reminder\nnotifications 1 hour before start time'}</RegularP>
        </Row>
        <SemiBoldM2>Add reservations automatically to your Google Calendar</SemiBoldM2>
        <GoogleCalendar calendar={calendar} />
      </KeyboardScrollView>
      <FooterButton
        title="Save changes"
        loading={busy || calendar.busy}
        onPress={saveChanges}
        onCancelPress={navigation.goBack}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16 },
  reminders: { gap: 12 },
});
