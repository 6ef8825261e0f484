import { useEffect } from 'react';
import { TrackEvent } from '@/data/analytics/events';
import { trackBrazeEvent } from '@/data/analytics/track';
import { useLoadingTrace } from '@/data/analytics/useLoadingTrace';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';

/** Tells the services that a spot's calendar was opened, and how long its first times took. */
export const useCalendarView = (spotId: string, loading: boolean) => {
  useLoadingTrace('guest_calendar_trace', !loading);
  useOpeningReport({
    event: TrackEvent.Calendar,
    view: 'guest_calendar_view',
    amplitude: 'guestcalendarview',
  });
  useEffect(() => trackBrazeEvent('checkout_started', { spot_id: spotId }), [spotId]);
};
