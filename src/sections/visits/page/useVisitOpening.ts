/*
 * Reports the opening of a visit's page and runs two one-off jobs: the steps after a finished
 * booking, and a survey for a guest who came from a review. Route parameters decide which apply.
 * The effects depend on one flag each, and the effect events read the newest navigation and modal
 * functions without making the effects run again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { GuestParams } from '@/app/routes/guest';
import { TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { trackEvent } from '@/data/analytics/track';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { isProd } from '@/data/client/environment';
import { useGetUser } from '@/data/operations/people/currentUser';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { unmountCalendarAndBooking } from '@/flows/navigation/stacks';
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

  // The request for a store review is limited to production and not awaited, so the two steps
  // after it go ahead without an answer.
  const confirmBooking = useEffectEvent(() => {
    if (isProd) void send(askForStoreReview);
    unmountCalendarAndBooking(navigation);
    trackEvent(TrackEvent.Booking);
  });
  // The parameter stays; what it says happened at the opening.
  const [isConfirmation] = useState(completedBooking);
  useEffect(() => {
    if (isConfirmation) confirmBooking();
  }, [isConfirmation]);
  useOpeningReport(
    isConfirmation
      ? {
          event: TrackEvent.BookingConfirmed,
          view: 'booking_confirmation_view',
          amplitude: 'bookingconfirmationview',
        }
      : { event: TrackEvent.Reservation, view: 'visit_detail_view' },
  );

  // Waits for the user to load, as a level that is merely not there yet would look like an
  // unanswered survey.
  const isSurveyDue = open_from === 'review' && !loading && !user?.fennockSurveys?.disappointmentLevel;
  // Changing open_from makes isSurveyDue false, so the survey doesn't come up again when the user
  // is loaded anew.
  const askSurvey = useEffectEvent(() => {
    showModal({ name: ModalsName.Survey });
    navigation.setParams({ open_from: 'VisitsScreen' });
  });
  useEffect(() => {
    if (isSurveyDue) askSurvey();
  }, [isSurveyDue]);
};
