/*
 * Turns a record of filters into the list of analytics events to send for it. Names become keys of
 * TrackEvent, and those without an event fall out. The result is in a fixed order of groups,
 * whatever order the guest chose in.
 */
import { TrackEvent } from '@/data/analytics/events';
import { capitalizeFirstLetter } from '@/ui/text/capitals';
import { distractionTypes, type SearchFilter, spotTypes } from '../../searchFilter';
import { availabilityEvents, timeEvents } from '../availabilityEvents';

/** Those that don't go by the filter's own name. */
const KEYS: Partial<Record<string, string>> = {
  dogsPresent: 'NoOtherDogs',
  peoplePresent: 'NoOtherPeople',
  domesticAnimalsPresent: 'NoOtherDomesticAnimals',
  AllWaterParks: 'WaterPark',
};

/** Told after the other amenities, in this order. */
const WATER = ['AllWaterParks', 'RiverStreamCreek', 'LakePond', 'SwimmingPool', 'Beach'];

/**
 * Makes a number fit for a key: 0.5 becomes "05", and so Distance05Miles.
 */
const withoutPoint = (value?: number) => String(value).replace('.', '');

/** Options that came from a link may have no event. */
const eventOf = (name: string) => {
  // For example, peoplePresent is looked up as FilterNoOtherPeople. The empty list for an unknown
  // key vanishes in the callers' flatMap and spreads.
  const key = `Filter${KEYS[name] ?? capitalizeFirstLetter(name)}`;
  return key in TrackEvent ? [TrackEvent[key as keyof typeof TrackEvent]] : [];
};

/** What analytics hear of the filters that a guest applies. */
export const filterEvents = (filter: SearchFilter): string[] => {
  const { amenities = [], distance, minimumSize, fenceHeight } = filter;
  const dates = filter.availableDates?.length ?? 0;
  const times = filter.availableTimes?.length ?? 0;
  // The name is built even when the filter is off, but then it isn't looked up.
  const when = (isOn: unknown, name: string) => (isOn ? eventOf(name) : []);

  // Prices are compared with undefined because 0 is a price too. A distraction without an entry in
  // KEYS gets "No" before its name, as in FilterNoDomesticAnimalsHeard.
  return [
    ...Object.keys(filter)
      .filter((name) => (spotTypes as readonly string[]).includes(name))
      .flatMap(eventOf),
    ...when(filter.advanceNotice, 'advanceNotice'),
    ...when(filter.reviewRating, 'reviewRating'),
    ...timeEvents(dates, times),
    ...amenities.filter((name) => !WATER.includes(name)).flatMap(eventOf),
    ...WATER.filter((name) => amenities.includes(name)).flatMap(eventOf),
    ...distractionTypes
      .filter((name) => filter[name])
      .flatMap((name) => eventOf(name in KEYS ? name : `No${capitalizeFirstLetter(name)}`)),
    ...when(distance, `Distance${withoutPoint(distance)}Miles`),
    ...when(minimumSize, `Size${withoutPoint(minimumSize)}Acres`),
    ...when(filter.enclosureType, 'FullyFencedAnyHeight'),
    ...when(fenceHeight, `FullyFenced${fenceHeight ?? ''}`),
    ...availabilityEvents(dates, times),
    ...when(filter.maximumDogsAllowed, 'MaxDogs'),
    ...when(filter.minimumPrice !== undefined, 'MinPrice'),
    ...when(filter.maximumPrice !== undefined, 'MaxPrice'),
    ...when(filter.openNow, 'OpenNow'),
  ];
};
