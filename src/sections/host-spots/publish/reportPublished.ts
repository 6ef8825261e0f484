import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { logAppsflyerEvent, trackBackEndEvent, trackEvent } from '@/data/analytics/track';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { facebook } from '@/platform/facebook';

/** Tells the services of a new spot; those behind the ads also of one that has photos enough to be booked. */
export const reportPublished = (spotId: string, photosCount: number, user?: CurrentUser) => {
  trackEvent(TrackEvent.SpotCreated, { [TrackDimension.Host]: getValueUserDimension(user) });
  void send(() => facebook.logEvent('SubmitApplication', `submit_application.${spotId}`));
  if (photosCount > 3) {
    void logAppsflyerEvent('af_update', spotId);
    void send(() => facebook.logEvent('Schedule', `schedule.${spotId}`));
  }
  trackBackEndEvent('publish_spot_click');
};
