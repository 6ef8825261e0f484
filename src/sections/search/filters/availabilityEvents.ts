import { TrackEvent } from '@/data/analytics/events';

const oneOrTwo = (count: number) => (count > 1 ? 2 : 1);

/** What analytics hear of chosen parts of the day, beside so many dates. */
export const timeEvents = (dates: number, times: number): string[] => {
  if (!times) return [];
  return dates
    ? [
        TrackEvent[`FilterDate${oneOrTwo(dates)}Time${oneOrTwo(times)}`],
        TrackEvent.FilterAvailabilityFilterDateAndTime,
      ]
    : [TrackEvent.FilterAvailabilityFilterTimeOnly, TrackEvent[`FilterTime${oneOrTwo(times)}`]];
};

/** And of dates or times at all. */
export const availabilityEvents = (dates: number, times: number): string[] => {
  if (!dates && !times) return [];
  if (times) return [TrackEvent.FilteAvailability];
  return [
    TrackEvent.FilteAvailability,
    TrackEvent.FilterAvailabilityFilterDateOnly,
    TrackEvent[`FilterDate${oneOrTwo(dates)}`],
  ];
};
