import { TrackEvent } from '@/data/analytics/events';

const oneOrTwo = (count: number) => (count > 1 ? 2 : 1);

/** What analytics hear of a quick search, by the number of chosen dates and times. */
export const quickSearchEvents = (dates: number, times: number, openNow: boolean) => {
  const events: string[] = [];
  if (dates && times)
    events.push(
      TrackEvent[`FilterDate${oneOrTwo(dates)}Time${oneOrTwo(times)}`],
      TrackEvent.FilterAvailabilityFilterDateAndTime,
    );
  else if (times)
    events.push(TrackEvent.FilterAvailabilityFilterTimeOnly, TrackEvent[`FilterTime${oneOrTwo(times)}`]);
  if (dates || times) events.push(TrackEvent.FilteAvailability);
  if (dates && !times)
    events.push(TrackEvent.FilterAvailabilityFilterDateOnly, TrackEvent[`FilterDate${oneOrTwo(dates)}`]);
  if (openNow) events.push(TrackEvent.FilterOpenNow);
  return events;
};
