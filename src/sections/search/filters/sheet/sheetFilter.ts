import { Enclosure, type FenceHeight, PresenceState } from '@/data/schema/enumerations';
import { distractionTypes, type SearchFilter, withoutFilters } from '../../searchFilter';

// The sheet edits a copy of the search's filters. In it a rating or a notice may also be 0, the chosen option that
// restricts nothing.

/** The filters as the sheet can show them: a fence is a full one, and less of something is none of it. */
export const openFilter = (searchFilter: SearchFilter): SearchFilter => {
  const { enclosureType, fenceHeight, ...others } = Object.fromEntries(
    Object.entries(searchFilter).filter(([, value]) => value),
  ) as SearchFilter;
  const unknown = distractionTypes.filter((key) => others[key] !== PresenceState.No);
  return {
    ...withoutFilters(others, ...unknown),
    ...(enclosureType && { enclosureType: Enclosure.FullyFenced, ...(fenceHeight && { fenceHeight }) }),
  };
};

/** The filters as the search takes them. */
export const closeFilter = (filter: SearchFilter): SearchFilter =>
  withoutFilters(filter, ...(['reviewRating', 'advanceNotice'] as const).filter((key) => filter[key] === 0));

const OTHER_TIMES = ['availableDates', 'availableTimes', 'advanceNotice'] as const;

/** Puts some filters in the place of others. "Open now" leaves no other time, and the other way round. */
export const replaceFilters = (
  filter: SearchFilter,
  replaced: readonly (keyof SearchFilter)[],
  by: SearchFilter = {},
): SearchFilter => ({
  ...withoutFilters(
    filter,
    ...replaced,
    ...(by.openNow ? OTHER_TIMES : []),
    ...(OTHER_TIMES.some((key) => key in by) ? (['openNow'] as const) : []),
  ),
  ...by,
});

/** The filters with a button for each option, and where the record has them. */
const FIELDS = {
  fence: ['enclosureType', 'fenceHeight'],
  distance: ['distance'],
  size: ['minimumSize'],
  reviewRating: ['reviewRating'],
  advanceNotice: ['advanceNotice'],
} as const;
export type OptionFilter = keyof typeof FIELDS;
type Option = number | string;

/** Undefined while the filter is off. */
export const chosenOption = (filter: SearchFilter, type: OptionFilter): Option | undefined => {
  if (type === 'fence') return filter.enclosureType && (filter.fenceHeight ?? 0);
  return filter[FIELDS[type][0]];
};

/** A second press on the chosen option turns the filter off. */
export const toggleOption = (filter: SearchFilter, type: OptionFilter, option: Option): SearchFilter => {
  if (chosenOption(filter, type) === option) return replaceFilters(filter, FIELDS[type]);
  const chosen =
    type === 'fence'
      ? { enclosureType: Enclosure.FullyFenced, ...(option && { fenceHeight: option as FenceHeight }) }
      : { [FIELDS[type][0]]: option };
  return replaceFilters(filter, FIELDS[type], chosen);
};
