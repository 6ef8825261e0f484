import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostReservationsParams } from '@/app/routes/hostReservations';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { requestError } from '@/data/client/errors';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useHostReservation } from '@/data/operations/bookings/hostReservations';
import { isHost } from '@/data/rules/formats';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { NotFound } from '@/ui/feedback/NotFound';

type Props = HostScreenProps<'HostReservationLoader', HostReservationsParams>;

/** Where links to a reservation arrive. Its place is taken by the reservation's page, for the spot's own host. */
export const HostReservationLoader = ({ route, navigation }: Props) => {
  const { id } = route.params.reservation;
  const { user, loading: loadingUser, error: userError, refetch: readUser } = useGetUser();
  const { reservation, loading: loadingReservation, error, refetch } = useHostReservation({ code: id });
  const loading = loadingUser || loadingReservation;
  const isOwn = !!user?.id && user.id === reservation?.spot?.host?.id;

  const openReservation = useEffectEvent(() => navigation.replace('Reservation', route.params));
  useEffect(() => {
    if (!loading && isOwn) openReservation();
  }, [loading, isOwn]);

  const hasFailed = !!error && !!user?.id;
  useEffect(() => {
    if (hasFailed) crashlyticsError(new Error(`Impossible to load the screen, reservation ID: ${id}`));
  }, [hasFailed, id]);

  if (loading) return <Loader />;
  if (isOwn) return null;
  // Without an answer nobody knows whether there is such a reservation.
  const isUnanswered =
    !!requestError(error).networkError || (!user && !!requestError(userError).networkError);
  if (isUnanswered) {
    const tryAgain = () => {
      if (!user) void readUser().catch(() => undefined);
      void refetch().catch(() => undefined);
    };
    return (
      <View style={styles.failure}>
        <LoadFailure text="This reservation couldn’t be loaded." onRetryPress={tryAgain} />
        <WideButton borderless title="Go back" onPress={() => navigation.goBack()} />
      </View>
    );
  }
  return isHost(user) ? (
    <NotFound title="Go back" onButtonPress={() => navigation.goBack()} />
  ) : (
    <NotFound title="Go home" onButtonPress={() => navigation.navigate('Guest', { screen: 'GuestTabs' })} />
  );
};

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: Palette.white },
});
