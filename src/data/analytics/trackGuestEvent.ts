import { currentGuest } from '../operations/people/currentGuest';
import { getValueUserDimension } from './dimensions';
import { TrackDimension } from './events';
import { trackEvent } from './track';

/** Sends an event together with what events tell of the guest. */
export const trackGuestEvent = (name: string | undefined, parameters?: Record<string, string>) =>
  trackEvent(name, { [TrackDimension.Guest]: getValueUserDimension(currentGuest()), ...parameters });
