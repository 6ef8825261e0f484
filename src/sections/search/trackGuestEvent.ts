import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension } from '@/data/analytics/events';
import { trackEvent } from '@/data/analytics/track';
import { currentGuest } from './currentGuest';

/** Sends an event together with what events tell of the guest. */
export const trackGuestEvent = (name?: string) =>
  trackEvent(name, { [TrackDimension.Guest]: getValueUserDimension(currentGuest()) });
