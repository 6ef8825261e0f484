import { useEffect, useEffectEvent, useRef } from 'react';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import {
  customTrace,
  trackAmplitudeEvent,
  trackBackEndEvent,
  trackBrazeEvent,
  trackEvent,
} from '@/data/analytics/track';
import { useGetUser } from '@/data/operations/currentUser';

/** Tells the services that a spot's calendar was opened, and how long its first times took. */
export const useCalendarView = (spotId: string, loading: boolean) => {
  const { user } = useGetUser();
  const trace = useRef<ReturnType<typeof customTrace>>(null);

  const report = useEffectEvent(() => {
    trackEvent(TrackEvent.Calendar, { [TrackDimension.Guest]: getValueUserDimension(user) });
    trackBackEndEvent('guest_calendar_view');
    void trackAmplitudeEvent('guestcalendarview');
    trackBrazeEvent('checkout_started', { spot_id: spotId });
  });
  useEffect(() => {
    trace.current = customTrace('guest_calendar_trace');
    report();
  }, []);

  useEffect(() => {
    if (loading) return;
    void trace.current?.then(({ stop }) => stop());
    trace.current = null;
  }, [loading]);
};
