/*
 * Runs the opening steps of checkout once per mount, while the opening report and the loading
 * trace are given a flag that turns true when the user is there.
 */
import { useEffect, useEffectEvent } from 'react';
import type { BookingParams } from '@/app/routes/booking';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetUser } from '@/data/operations/people/currentUser';

/** Reads the guest's cards and credits anew, and tells the services that checkout was opened. */
export const useCheckoutOpening = ({ spot, createdFrom }: BookingParams['SpotBooking']['details']) => {
  const { user, refetch } = useGetUser();
  const isGuestKnown = Boolean(user);

  // An effect event reads the latest refetch and spot without being a dependency, so the effect
  // below can keep its empty list and doesn't run again when they change.
  const open = useEffectEvent(() => {
    void send(() => refetch());
    crashlyticsLog({ screen: 'Booking', spotId: spot.id, createdFrom });
  });
  useEffect(() => open(), []);
  useOpeningReport(
    { event: TrackEvent.Checkout, view: 'checkout_view', amplitude: 'checkoutview' },
    isGuestKnown,
  );
  useLoadingTrace('checkout_screen_loading_trace', isGuestKnown);
};
