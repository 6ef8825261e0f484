import { useEffect, useEffectEvent } from 'react';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { trackAmplitudeEvent, trackBackEndEvent, trackBrazeEvent, trackEvent } from '@/data/analytics/track';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useGetUser } from '@/data/operations/currentUser';

/** Tells the services that a spot's calendar was opened, and how long its first times took. */
export const useCalendarView = (spotId: string, loading: boolean) => {
  const { user } = useGetUser();
  useLoadingTrace('guest_calendar_trace', !loading);

  const report = useEffectEvent(() => {
    trackEvent(TrackEvent.Calendar, { [TrackDimension.Guest]: getValueUserDimension(user) });
    trackBackEndEvent('guest_calendar_view');
    void trackAmplitudeEvent('guestcalendarview');
    trackBrazeEvent('checkout_started', { spot_id: spotId });
  });
  useEffect(() => report(), []);
};
