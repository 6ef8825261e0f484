import { amenityTypes, pickFilters, type SearchFilter, toggleAmenities } from '../../searchFilter';
import { type ActiveFilter, getActiveFilters, keysOfChip } from '../activeFilters';
import { closeFilter, replaceFilters } from './sheetFilter';

export interface SheetChip extends ActiveFilter {
  /** What a press brings back after the filter was turned off. */
  filters: SearchFilter;
}

const chipsOf = (filter: SearchFilter): SheetChip[] =>
  getActiveFilters(closeFilter(filter)).map((chip) => {
    // One chip for both ends of the price.
    const type = chip.type.endsWith('Price') ? 'price' : chip.type;
    const label = type === 'AllWaterParks' ? 'All water parks' : chip.label;
    return { ...chip, type, label, filters: pickFilters(filter, keysOfChip(type)) };
  });

/** The chips after a change: a filter that went off keeps its chip, a new one gets one at its place. */
export const followFilter = (chips: readonly SheetChip[], filter: SearchFilter): SheetChip[] => {
  const active = chipsOf(filter);
  const followed = chips.map(
    (chip) => active.find(({ type }) => type === chip.type) ?? { ...chip, selected: false },
  );
  active.forEach((chip, index) => {
    if (!chips.some(({ type }) => type === chip.type)) followed.splice(index, 0, chip);
  });
  return followed;
};

export const toggleAmenity = (filter: SearchFilter, name: string) => {
  const amenities = toggleAmenities(filter.amenities, name);
  return replaceFilters(filter, ['amenities'], amenities && { amenities });
};

/** Turns the filter of a chip off, or back on as it was. */
export const toggleChip = (filter: SearchFilter, { type, selected, filters }: SheetChip) =>
  amenityTypes.includes(type)
    ? toggleAmenity(filter, type)
    : replaceFilters(filter, keysOfChip(type), selected ? {} : filters);
