/*
 * Reports the confirmed booking, asks for a store review in production, and removes the calendar's
 * stack from the navigation, once per mount. It also holds the hardware back button for as long as
 * the screen is mounted.
 */
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { trackEvent } from '@/data/analytics/track';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { isProd } from '@/data/client/environment';
import { unmountStack } from '@/flows/navigation/stacks';
import type { Navigation } from '@/flows/navigation/types';
import { askForStoreReview } from '@/platform/store-review';

/** What happens once when a booking is confirmed. A phone's back button does nothing from then on. */
export const useConfirmationOpening = (navigation: Navigation) => {
  const open = useEffectEvent(() => {
    trackEvent(TrackEvent.Booking);
    if (isProd) void send(askForStoreReview);
    unmountStack(navigation, 'SpotCalendar');
  });
  useEffect(() => {
    open();
    // Returning true tells React Native that the press is dealt with, so no default step back
    // follows.
    const hold = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => hold.remove();
  }, []);
  useOpeningReport({ event: TrackEvent.BookingConfirmed });
};
