/*
 * Lets the guest turn booking reminders on or off. The screen shows a loader with a retry until
 * useGetUser has a user, and only then mounts the switch, so the stored value is known from its
 * first render. A press goes through useSavedSwitch, which moves the switch at once and saves the
 * value with updateUser.
 */
import { StyleSheet, View } from 'react-native';
import { type CurrentUser, useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { Palette } from '@/palette';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { useSavedSwitch } from './useSavedSwitch';

const BookingReminders = ({ user: { id, bookingReminders } }: { user: CurrentUser }) => {
  const { updateUser } = useUpdateUser();
  // A null or missing bookingReminders counts as off. The callback returns the promise of
  // updateUser, because useSavedSwitch needs its outcome to know whether the switch has to go
  // back.
  const [isOn, change] = useSavedSwitch(!!bookingReminders, (on) =>
    updateUser({ variables: { id, bookingReminders: on } }),
  );
  return (
    <View style={styles.page}>
      <SemiBoldP role="heading">Booking reminders</SemiBoldP>
      <Row self="stretch" style={styles.row}>
        <RegularP flex={1}>Get reminders before and after your visits via SMS, email, and push.</RegularP>
        <ColoredSwitch aria-label="Booking reminders" value={isOn} onChange={change} />
      </Row>
    </View>
  );
};

/** Which messages the guest wants to get. */
export const NotificationSettingsScreen = () => {
  const { user, loading, error, refetch } = useGetUser();
  // Tests user and not loading or error, so a switch that is already shown stays in place during a
  // later fetch.
  if (!user)
    return (
      <LoaderScreen
        loading={loading}
        error={error}
        crashReport="Notification settings"
        onRetryPress={refetch}
      />
    );
  return <BookingReminders user={user} />;
};

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 24, backgroundColor: Palette.white },
  row: { gap: 16 },
});
