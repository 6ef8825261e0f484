import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { trackBackEndEvent, trackEvent } from '@/data/analytics/track';

/** Counts a look at one of the places that offer every way to sign up. */
export const trackSignUpPage = () => {
  trackBackEndEvent('signup_page_view');
  trackEvent(TrackEvent.SignUp, { [TrackDimension.Guest]: 'New' });
};
