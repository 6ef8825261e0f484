import { useEffect, useEffectEvent } from 'react';
import type { GuestParams } from '@/app/routes';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { trackAmplitudeEvent, trackBackEndEvent, trackEvent } from '@/data/analytics/track';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { isProd } from '@/data/client/environment';
import { useGetUser } from '@/data/operations/currentUser';
import { unmountCalendarAndBooking } from '@/flows/navigation/stacks';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { askForStoreReview } from '@/platform/store-review';
import type { VisitNavigation } from './useVisitActions';

/** What happens once when a visit's page opens; after a booking it is the confirmation. */
export const useVisitOpening = (
  { completedBooking, open_from }: GuestParams['GuestReservation'],
  hasVisit: boolean,
  navigation: VisitNavigation,
) => {
  const { user, loading } = useGetUser();
  const { showModal } = useShowModal();
  useLoadingTrace('guest_reservation_trace', hasVisit);

  const confirmBooking = () => {
    if (isProd) void send(askForStoreReview);
    unmountCalendarAndBooking(navigation);
    trackEvent(TrackEvent.Booking);
    trackEvent(TrackEvent.BookingConfirmed, { [TrackDimension.Guest]: getValueUserDimension(user) });
    trackBackEndEvent('booking_confirmation_view');
    void trackAmplitudeEvent('bookingconfirmationview');
  };

  const open = useEffectEvent(() => {
    if (completedBooking) {
      confirmBooking();
      return;
    }
    trackEvent(TrackEvent.Reservation, { [TrackDimension.Guest]: getValueUserDimension(user) });
    trackBackEndEvent('visit_detail_view');
  });
  useEffect(() => open(), []);

  const isSurveyDue = open_from === 'review' && !loading && !user?.fennockSurveys?.disappointmentLevel;
  const askSurvey = useEffectEvent(() => {
    showModal({ name: ModalsName.Survey });
    navigation.setParams({ open_from: 'VisitsScreen' });
  });
  useEffect(() => {
    if (isSurveyDue) askSurvey();
  }, [isSurveyDue]);
};
