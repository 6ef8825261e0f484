/*
 * Shows one reservation to its host, along with a menu and the way to cancel or refund it. The
 * record from the route serves until one has been read; status, actions and the possible change
 * are derived from whichever is at hand. Choosing a change, on the page or in the menu, opens an
 * explainer, and continuing from there leads to the screen that carries the choice on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostReservationsParams } from '@/app/routes/hostReservations';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useHostReservation } from '@/data/operations/bookings/hostReservations';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Palette } from '@/palette';
import { useIsChanging } from '@/sections/visits/change/sentChanges';
import { InfoBanner } from '@/ui/feedback/InfoBanner';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { CancelReservationModal } from '../cancel/CancelReservationModal';
import type { HostChange } from '../cancel/useHostChange';
import { hasTimes } from '../hasTimes';
import { reservationActions } from './reservationActions';
import { ReservationDetails } from './ReservationDetails';
import { ReservationOptionsModal } from './ReservationOptionsModal';

type Props = HostScreenProps<'Reservation', HostReservationsParams>;

/** One reservation for its host. */
export const HostReservationScreen = ({ route, navigation }: Props) => {
  const { reservation: known, opened_from: openedFrom } = route.params;
  // `known` fills in when the query gives no reservation, so after a failure the page can still
  // show what the opener passed.
  const { reservation = known, loading, error, refetch } = useHostReservation({ code: known.id }, known);
  useOnReturn();
  const isChanging = useIsChanging(known.id);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // `change` and `isOpen` are kept apart so that the explainer still has its wording while it
  // hides. It stays undefined until a change is first chosen.
  const [explained, setExplained] = useState<{ change: HostChange; isOpen: boolean }>();
  const { afterHide, onModalHide } = useAfterHide();

  // The opener may know less of the spot.
  const spot = { ...route.params.spot, ...reservation.spot };
  // The rest hangs on this: without times there is no status, and so no title, no dots in the
  // header, no change and no details.
  const hasReservation = hasTimes(reservation);
  const status = hasReservation ? reservationStatus(reservation) : undefined;
  const actions = reservationActions(reservation, spot.id, navigation);

  // Money is given back once: nothing is offered on a record that may be old, or while an answer is due.
  const isSure = !error && !isChanging && !reservation.fullRefund;
  // A Confirmed visit can be canceled and a Past one refunded; the other two offer nothing. A Past
  // visit with `fullRefund` set ends with no change as well, because `isSure` is false.
  const possible = { Confirmed: 'cancel', Past: 'refund', Active: undefined, Canceled: undefined } as const;
  const change = isSure && status ? possible[status] : undefined;

  useLoadingTrace('host_reservation_trace', !loading && hasReservation);
  useOpeningReport({
    log: { screen: 'HostReservationScreen', id: String(known.id), openedFrom },
    hostEvent: TrackEvent.HostReservationDetails,
    view: 'reservation_detail_view',
  });
  const pageTitle = status === 'Active' ? 'Visiting now' : status && `${status} reservation`;
  // With no title the header gets no `onDotsPress` either, so the menu can't be opened from there
  // before the status is known.
  useHeaderParams(pageTitle ? { pageTitle, onDotsPress: () => setIsMenuOpen(true) } : {});

  // The rejection of a failed retry is dropped here so that it doesn't go unhandled.
  const readAgain = () => void refetch().catch(() => undefined);
  const openCancel = (chosen: HostChange) => setExplained({ change: chosen, isOpen: true });
  // Changes `isOpen` alone and leaves undefined as it is, so closing is harmless when nothing was
  // opened.
  const closeExplainer = () => setExplained((last) => last && { ...last, isOpen: false });
  const continueCanceling = (chosen: HostChange) => {
    // The step is handed over before the explainer is told to close, so it is already waiting when
    // `onModalHide` reports that the modal is gone. Turning the two around could let that report
    // pass with nothing to run.
    afterHide(() => navigation.navigate('HostCancelReservation', { reservation, change: chosen }));
    closeExplainer();
  };

  if (loading) return <Loader />;
  // An error doesn't take the place of the page. If the record at hand has times, the details stay
  // below a notice that they may have changed; otherwise the failure is shown without them.
  return (
    <View style={styles.page}>
      {reservation.fullRefund && (
        <InfoBanner
          iconSize={24}
          text="We have issued a full refund to the guest. You will not be paid for the reservation."
        />
      )}
      {error && (
        <LoadFailure
          text={
            hasReservation
              ? 'We couldn’t check whether this reservation has changed.'
              : 'This reservation couldn’t be loaded.'
          }
          onRetryPress={readAgain}
        />
      )}
      {hasReservation && (
        <ReservationDetails
          reservation={reservation}
          spot={spot}
          status={status}
          actions={actions}
          change={change}
          openCancel={openCancel}
        />
      )}
      <ReservationOptionsModal
        present={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        openChat={() => actions.openChat('ReservationOptionsModal')}
        openSupport={actions.openSupport}
        openCancel={openCancel}
        change={change}
      />
      {explained && (
        <CancelReservationModal
          present={explained.isOpen}
          onClose={closeExplainer}
          onModalHide={onModalHide}
          onContinueCanceling={() => continueCanceling(explained.change)}
          change={explained.change}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Palette.white } });
