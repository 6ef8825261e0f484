/*
 * Holds the choices of the filters that are picked from a list, with helpers that look up a title,
 * the options or the label of one value. The lookups take any string as the filter's name and
 * answer an unknown one with something empty instead of failing. The wording here also reaches the
 * chips of active filters through `getLabel`.
 */
import { Availability, FenceHeight, SortBy } from '@/data/schema/enumerations';

/** 0 is an option like any other: no restriction. */
interface FilterOption {
  /**
   * Matched with `===`, so a number kept as text finds no option.
   */
  value: number | string;
  label: string;
}

interface FilterChoice {
  title: string;
  list: readonly FilterOption[];
}

/**
 * Typed by plain strings, so a misspelt key compiles and just finds nothing. The keys are not
 * always those of the search record: `size` goes with `minimumSize`, and `fence` with
 * `fenceHeight`.
 */
export const CONFIG: Record<string, FilterChoice> = {
  fence: {
    title: 'Fence height',
    list: [
      { value: 0, label: 'Any fencing height' },
      { value: FenceHeight.Ft_3, label: '3+ ft' },
      { value: FenceHeight.Ft_4, label: '4+ ft' },
      { value: FenceHeight.Ft_5, label: '5+ ft' },
      { value: FenceHeight.Ft_6Plus, label: '6+ ft' },
    ],
  },
  size: {
    title: 'Size',
    list: [
      { value: 0.25, label: '0.25+ acres' },
      { value: 0.5, label: '0.5+ acres' },
      { value: 1, label: '1+ acre' },
      { value: 2, label: '2+ acres' },
      { value: 5, label: '5+ acres' },
      { value: 10, label: '10+ acres' },
    ],
  },
  distance: {
    title: 'Distance',
    list: [
      { value: 0.5, label: 'Less than 0.5 mi' },
      { value: 1, label: 'Less than 1 mi' },
      { value: 5, label: 'Less than 5 mi' },
      { value: 10, label: 'Less than 10 mi' },
      { value: 20, label: 'Less than 20 mi' },
      { value: 50, label: 'Less than 50 mi' },
    ],
  },
  availability: {
    title: 'Availability',
    list: [
      { value: 'Anytime', label: 'Anytime' },
      { value: Availability.Today, label: 'Today' },
      { value: Availability.Tomorrow, label: 'Tomorrow' },
      { value: Availability.Thisweekend, label: 'This weekend' },
    ],
  },
  sortBy: {
    title: 'Sort spots by',
    list: [
      { value: SortBy.Relevance, label: 'Relevance' },
      { value: SortBy.Distance, label: 'Distance' },
    ],
  },
  reviewRating: {
    title: 'Review rating',
    list: [
      { value: 0, label: 'Any rating' },
      { value: 4, label: '4+' },
      { value: 4.5, label: '4.5+' },
      { value: 4.8, label: '4.8+' },
    ],
  },
  advanceNotice: {
    title: 'Advance notice required',
    list: [
      { value: 6, label: '6 hours or less' },
      { value: 2, label: '2 hours or less' },
      { value: 0, label: 'None' },
    ],
  },
};

export const getModalTitle = (filter: string) => CONFIG[filter]?.title ?? '';
export const getListOptions = (filter: string) => CONFIG[filter]?.list ?? [];

/**
 * Needs an exact match: for `distance`, 10 gives "Less than 10 mi", but 7 gives undefined, as does
 * a filter that is not set. Callers must provide their own fallback.
 */
export const getLabel = (filter: string, value: FilterOption['value'] | undefined) =>
  getListOptions(filter).find((option) => option.value === value)?.label;

/**
 * Gives a set for quick lookups. Null and undefined both make an empty one, and duplicates merge.
 */
export const formatAmenities = (amenities?: readonly string[] | null) => new Set(amenities);
