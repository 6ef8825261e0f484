import { dayjs } from '@/data/rules/dayjs';
import { patternDate } from '@/data/rules/days';
import { Enclosure, FenceHeight, PresenceState } from '@/data/schema/enumerations';
import { amenityTypes, DAY_PARTS, type SearchFilter } from './searchFilter';

type Reader<Value> = (value: unknown) => Value | undefined;

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [value]);
const unlessEmpty = <Item>(items: Item[]) => (items.length ? items : undefined);

/** The server's whole numbers end here. */
const MOST = 2 ** 31 - 1;

const number: Reader<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && read >= 0 && read <= MOST ? read : undefined;
};

const whole: Reader<number> = (value) => {
  const read = number(value);
  return Number.isInteger(read) ? read : undefined;
};

const memberOf =
  <Member extends string>(members: Record<string, Member>): Reader<Member> =>
  (value) =>
    Object.values(members).find((member) => member === String(value).toUpperCase());

const flag: Reader<boolean> = (value) => ({ TRUE: true, FALSE: false })[String(value).toUpperCase()];

const on: Reader<boolean> = (value) => flag(value) || undefined;

/** A link turns these on whatever it says about them. */
const mentioned: Reader<boolean> = (value) => value === true || typeof value === 'string' || undefined;

const presence = memberOf(PresenceState);

const READERS: { [Key in keyof SearchFilter]-?: Reader<SearchFilter[Key]> } = {
  enclosureType: memberOf(Enclosure),
  fenceHeight: memberOf(FenceHeight),
  distance: number,
  minimumSize: number,
  reviewRating: number,
  advanceNotice: whole,
  dogsPresent: presence,
  domesticAnimalsPresent: presence,
  peoplePresent: presence,
  dogsSaw: presence,
  dogsHeard: presence,
  domesticAnimalsSaw: presence,
  domesticAnimalsHeard: presence,
  peopleSaw: presence,
  peopleHeard: presence,
  availableDates: (value) =>
    unlessEmpty(
      listOf(value)
        .map((day) => dayjs.utc(String(day)))
        .filter((day) => day.isValid())
        .map(patternDate),
    ),
  availableTimes: (value) =>
    unlessEmpty(
      // A link has a pair as "0,12".
      listOf(value).flatMap((time) => DAY_PARTS.filter((part) => String(part) === String(time))),
    ),
  openNow: flag,
  topSpots: mentioned,
  newSpots: mentioned,
  cleanerSpots: mentioned,
  roamcardDiscount: on,
  amenities: (value) =>
    unlessEmpty(
      listOf(value)
        .map(String)
        .filter((name) => amenityTypes.includes(name)),
    ),
  maximumDogsAllowed: whole,
  minimumPrice: number,
  maximumPrice: number,
};

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The search that a link, another screen or the device's store asks for. What doesn't read as a filter is left
 * out: the server refuses a search with a value that it doesn't know, and the record is kept for later ones.
 */
export const readSearchFilter = (record: Record<string, unknown>): SearchFilter => {
  const entries = Object.entries(READERS).flatMap(([key, read]) => {
    const value = record[key] == null ? undefined : read(record[key]);
    return value === undefined ? [] : [[key, value]];
  });
  return Object.fromEntries(entries);
};

/** The filters among a route's parameters: those of a link, which stand under "filters." and their name. */
export const readRouteFilter = (params: object = {}) => {
  const named = Object.entries(params).flatMap(([name, value]) =>
    name.includes('filters') ? [[name.slice(name.indexOf('.') + 1), value]] : [],
  );
  const filter = readSearchFilter(Object.fromEntries(named));
  if (Object.keys(filter).length) return filter;
  return 'filter' in params && isRecord(params.filter) ? readSearchFilter(params.filter) : undefined;
};
