/*
 * Holds the state behind the filter sheet and the actions that change it. The search's filters are
 * opened into a copy, most edits go through one function that also updates the chips, and saving
 * closes the copy into a record for the search. Typed prices take a side path until their field is
 * left.
 */
import { useState } from 'react';
import type { ModalParams } from '@/app/routes/modals';
import { TrackEvent } from '@/data/analytics/events';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { PresenceState, type SortBy } from '@/data/schema/enumerations';
import { type distractionTypes, pickFilters, type SearchFilter, type spotTypes } from '../../searchFilter';
import { quickFilters } from '../quickFilters';
import { filterEvents } from './filterEvents';
import { followFilter, type SheetChip, toggleAmenity, toggleChip } from './sheetChips';
import { closeFilter, openFilter, type OptionFilter, replaceFilters, toggleOption } from './sheetFilter';

const PRICES = ['minimumPrice', 'maximumPrice'] as const;
export type PriceFilter = (typeof PRICES)[number];

type Change<List> = (list: readonly List[]) => List[];

/** The filters as the guest changes them. The search hears of them with "See results" and "Reset all" only. */
export const useFilterSheet = (
  { searchFilter, setSearchFilter, sortBy: startSort, setSortBy }: NonNullable<ModalParams['SearchFilter']>,
  close: () => void,
) => {
  const [sort, setSort] = useState(startSort);
  // The chips tell a price once it is typed, and keep telling it when its field is emptied.
  const [{ filter, chips }, setSheet] = useState(() => {
    // Two copies are kept: "filter" is what the fields show and saving uses, "told" is what the
    // chips describe. They differ just in prices.
    const opened = openFilter(searchFilter);
    return { filter: opened, told: opened, chips: followFilter([], opened) };
  });

  // The edit runs on both copies, so it must be a pure function of the filter it gets.
  const change = (edit: (current: SearchFilter) => SearchFilter) =>
    setSheet((sheet) => {
      const told = edit(sheet.told);
      return { filter: edit(sheet.filter), told, chips: followFilter(sheet.chips, told) };
    });

  // A falsy value removes the key, so false, null and 0 turn a filter off.
  const set = (key: keyof SearchFilter, value: unknown) =>
    change((current) => replaceFilters(current, [key], value ? { [key]: value } : {}));

  const changeList =
    <Key extends 'availableDates' | 'availableTimes'>(key: Key) =>
    (edit: Change<NonNullable<SearchFilter[Key]>[number]>) =>
      change((current) => {
        // An emptied list removes its filter, so no empty list is stored.
        const list = edit(current[key] ?? []);
        return replaceFilters(current, [key], list.length ? { [key]: list } : {});
      });

  const saveFilter = () => {
    const record = closeFilter(filter);
    filterEvents(record).forEach((event) => trackGuestEvent(event));
    setSortBy(sort);
    setSearchFilter(record);
    close();
    const isMore = Object.keys(record).length > Object.keys(searchFilter).length;
    trackGuestEvent(isMore ? TrackEvent.FiltersSaved : TrackEvent.FiltersRemoved);
  };

  return {
    filter,
    sort,
    /** None over a search that had no filters. */
    chips: Object.keys(searchFilter).length ? chips : [],

    onActiveFilterPress: (chip: SheetChip) => change((current) => toggleChip(current, chip)),
    updateStandardFilter: (type: OptionFilter, option: number | string) =>
      change((current) => toggleOption(current, type, option)),
    // Turning it on stores No, the one value that openFilter keeps for these keys; off passes
    // false, which removes the key.
    toggleAudibleFiler: (name: (typeof distractionTypes)[number], isOn: boolean) =>
      set(name, isOn && PresenceState.No),
    toggleSpotFiler: (name: (typeof spotTypes)[number]) => set(name, !filter[name]),
    toggleAmenitiesFiler: (name: string) => change((current) => toggleAmenity(current, name)),
    toggleOpenNow: () => change((current) => quickFilters.toggleOpenNow(current)[0]),
    setDates: changeList('availableDates'),
    setTimes: changeList('availableTimes'),
    onDogsNumberChange: (count: number | null) => set('maximumDogsAllowed', count),

    // Changes "filter" alone, so the chip doesn't follow half-typed numbers.
    onPriceChange: (key: PriceFilter, price?: number) =>
      setSheet((sheet) => ({
        ...sheet,
        filter: replaceFilters(sheet.filter, [key], price === undefined ? {} : { [key]: price }),
      })),
    // With a minimum of 20, leaving the maximum at 50 passes both on to the chips. If the field
    // was emptied, nothing is passed on and the chip keeps the old price, but saving leaves that
    // price out.
    onPriceBlur: (key: PriceFilter) => {
      const prices = pickFilters(filter, PRICES);
      if (key in prices) change((current) => replaceFilters(current, PRICES, prices));
    },

    // The search gets the new sort on saving; the event is sent right away, and just for a
    // different sort.
    changeSort: (sortBy: SortBy) => {
      if (sortBy !== sort) trackGuestEvent(TrackEvent.SearchSort);
      setSort(sortBy);
    },
    resetFilter: () => {
      setSearchFilter({});
      close();
    },
    saveFilter,
  };
};

export type FilterSheet = ReturnType<typeof useFilterSheet>;
