/*
 * Decides whether a spot passes a guest's search filters. The function matches parts the days and
 * times from the rest: each other filter goes to its own test in TESTS, and if all pass, isFree
 * tries the possible visits against the spot's calendar. Callers hand in a Search with what the
 * tests need beside the spot.
 */
import type { graphql } from '../../src/data/schema/graphql';
import { clockOf, CLOSES, halfHours, OPENS, whyNotFree } from '../bookings/slots';
import type { Records } from '../records';
import { checkedDay, DAY, dayOf } from '../time';
import { hasAmenities } from './amenities';
import { type Coordinates, milesFrom } from './position';
import type { SpotRecord } from './records';
import { isNew, standingOf } from './standing';

/** The guest's search filters; one that is off is missing. */
export type Filters = ReturnType<typeof graphql.scalar<'FiltersInputObject'>>;
/**
 * Judged together by isFree, so TESTS has no entries for these two.
 */
type Times = Pick<Filters, 'availableDates' | 'availableTimes'>;

/** What a filter may need beside the spot. */
interface Search {
  marketplace: Records;
  /** The point that distances count from. */
  from?: Coordinates;
  /** The times are those of the whole visit, not parts of the day in which it may begin. */
  exactTimes?: boolean;
}

/** The visits of a day that suit a guest. */
const wantedVisits = (spot: SpotRecord, times: Times['availableTimes'], exactTimes = false) => {
  // In hours, and never less than one.
  const length = Math.max(1, spot.minimumLength);
  if (times?.length && exactTimes) {
    // From 14 to 16 is one visit of 2 hours at 14. Without an end the difference is 0, and the
    // spot's shortest length takes its place.
    return times.map(([from = 0, to = from]) => ({ time: from, length: to - from || length }));
  }
  // The last start leaves room for the visit before closing. A part of the day from 9 to 12 allows
  // starts from 9 until just before 12, though the visit itself may run past 12.
  return halfHours(OPENS, CLOSES - length)
    .filter((time) => !times?.length || times.some(([from = 0, to = 24]) => time >= from && time < to))
    .map((time) => ({ time, length }));
};

/** Whether such a visit is free on one of the days, by default within a week. */
const isFree = (
  spot: SpotRecord,
  { availableDates, availableTimes }: Times,
  { marketplace, exactTimes }: Search,
) => {
  // Midnight UTC of the day on the spot's own calendar, so that adding whole days gives today and
  // the six days after it.
  const today = Date.parse(clockOf(spot, marketplace.now()).date);
  const dates = availableDates?.length
    ? availableDates.map(checkedDay)
    : Array.from({ length: 7 }, (_, day) => dayOf(new Date(today + day * DAY)));
  const visits = wantedVisits(spot, availableTimes, exactTimes);
  return dates.some((date) => visits.some((visit) => !whyNotFree(marketplace, spot, { date, ...visit })));
};

/**
 * From low to high, since heights are compared by position: FT_5 at 2 satisfies a wish for FT_4 at
 * 1, and a spot without a height gets -1 and fails.
 */
const FENCE_HEIGHTS = ['FT_3', 'FT_4', 'FT_5', 'FT_6_PLUS'];

const answers =
  (question: 'dogsPresent' | 'domesticAnimalsPresent' | 'peoplePresent') =>
  (spot: SpotRecord, wanted: string) =>
    spot[question] === wanted;

/**
 * The type asks for a test for every filter but the times, so a filter that is new in the schema
 * doesn't compile until it has one here.
 */
const TESTS: {
  [Key in Exclude<keyof Filters, keyof Times>]-?: (
    spot: SpotRecord,
    wanted: NonNullable<Filters[Key]>,
    search: Search,
  ) => boolean;
} = {
  enclosureType: (spot, wanted) => spot.enclosureType === wanted,
  fenceHeight: (spot, wanted) =>
    FENCE_HEIGHTS.indexOf(spot.fenceHeight ?? '') >= FENCE_HEIGHTS.indexOf(wanted),
  // Without a point to count from, distance rules out nothing. With one, a spot at an unknown
  // distance counts as infinitely far.
  distance: (spot, wanted, { from }) => !from || (milesFrom(from, spot) ?? Infinity) <= wanted,
  minimumSize: (spot, wanted) => (spot.size ?? 0) >= wanted,
  reviewRating: (spot, wanted, { marketplace }) => (standingOf(marketplace, spot).rating ?? 0) >= wanted,
  advanceNotice: (spot, wanted) => spot.reservationDelayTime <= wanted,
  dogsPresent: answers('dogsPresent'),
  dogsSaw: answers('dogsPresent'),
  dogsHeard: answers('dogsPresent'),
  domesticAnimalsPresent: answers('domesticAnimalsPresent'),
  domesticAnimalsSaw: answers('domesticAnimalsPresent'),
  domesticAnimalsHeard: answers('domesticAnimalsPresent'),
  peoplePresent: answers('peoplePresent'),
  peopleSaw: answers('peoplePresent'),
  peopleHeard: answers('peoplePresent'),
  openNow: (spot, _, { marketplace }) => {
    const { date, time } = clockOf(spot, marketplace.now());
    // The coming half hour: 14.2 becomes 14.5, and 14.5 stays. A visit that can begin then or half
    // an hour later counts as open now.
    const next = Math.ceil(time * 2) / 2;
    const length = Math.max(1, spot.minimumLength);
    return [next, next + 0.5].some((start) => !whyNotFree(marketplace, spot, { date, time: start, length }));
  },
  topSpots: (spot) => spot.top,
  newSpots: (spot, _, { marketplace }) => isNew(marketplace, spot),
  cleanerSpots: (spot, _, { marketplace }) =>
    (standingOf(marketplace, spot).cleanlinessPercentage ?? 0) >= 90,
  roamcardDiscount: (spot) => spot.offerRoamcard,
  amenities: hasAmenities,
  maximumDogsAllowed: (spot, wanted) => spot.maximumDogsAllowed >= wanted,
  minimumPrice: (spot, wanted) => spot.price >= wanted,
  maximumPrice: (spot, wanted) => spot.price <= wanted,
};

export const matches = (spot: SpotRecord, filters: Filters | null | undefined, search: Search) => {
  // Null, false, 0 and empty text count as off and skip their test, which is why the yes-or-no
  // tests never look at the wanted value.
  const { availableDates, availableTimes, ...others } = filters ?? {};
  return (
    Object.entries(others).every(
      ([name, wanted]) => !wanted || TESTS[name as keyof typeof TESTS](spot, wanted as never, search),
    ) &&
    (!(availableDates?.length || availableTimes?.length) ||
      isFree(spot, { availableDates, availableTimes }, search))
  );
};
