import { useEffect, useEffectEvent } from 'react';
import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension } from '@/data/analytics/events';
import { trackBackEndEvent, trackEvent } from '@/data/analytics/track';
import { currentGuest } from '@/data/operations/people/currentGuest';

/** Tells the services once that a host has opened a screen. `view` is the marketplace server's name of it. */
export const useHostReport = (event: string, view: string) => {
  const report = useEffectEvent(() => {
    trackEvent(event, { [TrackDimension.Host]: getValueUserDimension(currentGuest()) });
    trackBackEndEvent(view);
  });
  useEffect(() => report(), []);
};
