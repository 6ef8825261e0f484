import { useEffect, useEffectEvent } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { requestError } from '@/data/client/errors';
import { useGetReservation } from '@/data/operations/bookings/guestReservations';
import { useGetUser } from '@/data/operations/people/currentUser';
import { ErrorState } from '@/ui/feedback/ErrorState';
import { Loader } from '@/ui/feedback/Loader';
import { NotFound } from '@/ui/feedback/NotFound';

/** Where links to a visit arrive. Its place is taken by the visit's page, for those who take part in the visit. */
export const GuestReservationLoader = ({ route, navigation }: GuestScreenProps<'GuestReservationLoader'>) => {
  const { id } = route.params.reservation;
  const { user, loading: loadingUser } = useGetUser();
  const { reservation, loading: loadingVisit, error } = useGetReservation(id);
  const loading = loadingUser || loadingVisit;
  const takesPart =
    !!user &&
    !!reservation &&
    [reservation.user, ...(reservation.guests ?? [])].some((guest) => guest?.id === user.id);

  const openVisit = useEffectEvent(() => navigation.replace('GuestReservation', route.params));
  useEffect(() => {
    if (!loading && takesPart) openVisit();
  }, [loading, takesPart]);

  const hasFailed = !!error && !!user?.id;
  useEffect(() => {
    if (hasFailed) crashlyticsError(new Error(`Impossible to load the screen, reservation ID: ${id}`));
  }, [hasFailed, id]);

  if (loading) return <Loader />;
  if (takesPart) return null;
  // Without an answer nobody knows whether there is such a visit.
  if (requestError(error).networkError) return <ErrorState />;
  return (
    <NotFound title="Go home" onButtonPress={() => navigation.navigate('Guest', { screen: 'GuestTabs' })} />
  );
};
