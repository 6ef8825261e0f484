import { TrackEvent } from '@/data/analytics/events';
import { trackHostEvent } from '@/data/analytics/personEvents';
import { send } from '@/data/analytics/send';
import { logAppsflyerEvent, trackBackEndEvent } from '@/data/analytics/track';
import { facebook } from '@/platform/facebook';

/** Tells the services of a new spot; those behind the ads also of one that has photos enough to be booked. */
export const reportPublished = (spotId: string, photosCount: number) => {
  trackHostEvent(TrackEvent.SpotCreated);
  void send(() => facebook.logEvent('SubmitApplication', `submit_application.${spotId}`));
  if (photosCount > 3) {
    void logAppsflyerEvent('af_update', spotId);
    void send(() => facebook.logEvent('Schedule', `schedule.${spotId}`));
  }
  trackBackEndEvent('publish_spot_click');
};
