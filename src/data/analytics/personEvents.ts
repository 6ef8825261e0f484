import { currentGuest } from '../operations/people/currentGuest';
import { getValueUserDimension } from './dimensions';
import { TrackDimension } from './events';
import { trackEvent } from './track';

const trackAs = (dimension: string) => (name: string | undefined, parameters?: Record<string, string>) =>
  trackEvent(name, { [dimension]: getValueUserDimension(currentGuest()), ...parameters });

/** Sends an event together with what events tell of the guest. */
export const trackGuestEvent = trackAs(TrackDimension.Guest);

/** Sends an event together with what events tell of the host. */
export const trackHostEvent = trackAs(TrackDimension.Host);
