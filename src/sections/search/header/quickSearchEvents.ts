import { TrackEvent } from '@/data/analytics/events';
import { availabilityEvents, timeEvents } from '../filters/availabilityEvents';

/** What analytics hear of a quick search, by the number of chosen dates and times. */
export const quickSearchEvents = (dates: number, times: number, openNow: boolean) => [
  ...timeEvents(dates, times),
  ...availabilityEvents(dates, times),
  ...(openNow ? [TrackEvent.FilterOpenNow] : []),
];
