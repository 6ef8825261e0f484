import { useEffect, useEffectEvent } from 'react';
import type { HostReservationsParams, HostScreenProps } from '@/app/routes';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { requestError } from '@/data/client/errors';
import { useGetUser } from '@/data/operations/currentUser';
import { useHostReservation } from '@/data/operations/hostReservations';
import { isHost } from '@/data/rules/formats';
import { ErrorState } from '@/ui/feedback/ErrorState';
import { Loader } from '@/ui/feedback/Loader';
import { NotFound } from '@/ui/feedback/NotFound';

type Props = HostScreenProps<'HostReservationLoader', HostReservationsParams>;

/** Where links to a reservation arrive. Its place is taken by the reservation's page, for the spot's own host. */
export const HostReservationLoader = ({ route, navigation }: Props) => {
  const { id } = route.params.reservation;
  const { user, loading: loadingUser } = useGetUser();
  const { reservation, loading: loadingReservation, error } = useHostReservation({ code: id });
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
  if (requestError(error).networkError) return <ErrorState />;
  return isHost(user) ? (
    <NotFound title="Go back" onButtonPress={() => navigation.goBack()} />
  ) : (
    <NotFound title="Go home" onButtonPress={() => navigation.navigate('Guest', { screen: 'GuestTabs' })} />
  );
};
