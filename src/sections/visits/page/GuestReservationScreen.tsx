/*
 * Combines what the route already knows of a visit with what the server says, and picks the page
 * to match. A visit that was read gets the full page, one known only from the route gets
 * KnownVisit with a way to retry, and without either the loader screen shows an error. The actions
 * and the opening steps work on that same combined visit.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { attempt } from '@/data/analytics/attempt';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useGetReservation } from '@/data/operations/bookings/guestReservations';
import { useGetUser } from '@/data/operations/people/currentUser';
import { Palette } from '@/palette';
import { isVisit } from '@/sections/booking/visit';
import { InfoBanner } from '@/ui/feedback/InfoBanner';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { GuestReservationScrollView } from './GuestReservationScrollView';
import { KnownVisit } from './KnownVisit';
import { useVisitActions } from './useVisitActions';
import { useVisitOpening } from './useVisitOpening';

/**
 * Used when there is no visit and the request gave no error to show either.
 */
const NOT_FOUND = { message: 'The server has no such visit.' };

/** One visit. */
export const GuestReservationScreen = ({ route, navigation }: GuestScreenProps<'GuestReservation'>) => {
  const { reservation: known } = route.params;
  // The host may have called off a visit that was read before.
  const visit = useGetReservation(known.id, undefined, 'cache-and-network');
  const { reservation = known, error, refetch } = visit;
  const isRead = !!visit.reservation;
  // A cached visit stays on screen while it is being read again; the loader covers just the first
  // read.
  const loading = visit.loading && !isRead;
  const { loading: loadingUser } = useGetUser();
  // Once there is something to show, a failed request no longer takes the page away.
  const hasVisit = isVisit(reservation);
  const readAgain = () => void attempt(refetch);
  useOnReturn(readAgain);
  const actions = useVisitActions(reservation, readAgain, navigation);
  useVisitOpening(route.params, hasVisit, navigation);

  return (
    <LoaderScreen
      loading={loading || loadingUser}
      error={hasVisit ? undefined : (error ?? NOT_FOUND)}
      crashReport={`reservation ID: ${known.id}`}
      onRetryPress={refetch}
    >
      <View style={styles.page}>
        {reservation.fullRefund && (
          <InfoBanner iconSize={24} text="We have issued a full refund for this visit." />
        )}
        {hasVisit &&
          (isRead ? (
            <GuestReservationScrollView reservation={reservation} actions={actions} />
          ) : (
            <KnownVisit reservation={reservation} actions={actions} onRetryPress={refetch} />
          ))}
      </View>
    </LoaderScreen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
});
