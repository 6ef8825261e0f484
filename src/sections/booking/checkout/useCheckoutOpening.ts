import { useEffect, useEffectEvent } from 'react';
import type { BookingParams } from '@/app/routes';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { trackAmplitudeEvent, trackBackEndEvent, trackEvent } from '@/data/analytics/track';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useGetUser } from '@/data/operations/currentUser';

/** Reads the guest's cards and credits anew, and tells the services that checkout was opened. */
export const useCheckoutOpening = ({ spot, createdFrom }: BookingParams['SpotBooking']['details']) => {
  const { user, refetch } = useGetUser();

  const readGuest = useEffectEvent(() => void send(() => refetch()));
  useEffect(() => readGuest(), []);

  const reportOpening = useEffectEvent(() => {
    crashlyticsLog({ screen: 'Booking', spotId: spot.id, createdFrom });
    trackEvent(TrackEvent.Checkout, { [TrackDimension.Guest]: getValueUserDimension(user) });
    trackBackEndEvent('checkout_view');
    void trackAmplitudeEvent('checkoutview');
  });
  const isGuestKnown = Boolean(user);
  useEffect(() => {
    if (isGuestKnown) reportOpening();
  }, [isGuestKnown]);
  useLoadingTrace('checkout_screen_loading_trace', isGuestKnown);
};
