import { Availability, FenceHeight, SortBy } from '@/data/schema/enumerations';

/** 0 is an option like any other: no restriction. */
interface FilterOption {
  value: number | string;
  label: string;
}

interface FilterChoice {
  title: string;
  list: readonly FilterOption[];
  defaultValue: FilterOption['value'];
}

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
    defaultValue: 0,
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
    defaultValue: 0.5,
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
    defaultValue: 20,
  },
  availability: {
    title: 'Availability',
    list: [
      { value: 'Anytime', label: 'Anytime' },
      { value: Availability.Today, label: 'Today' },
      { value: Availability.Tomorrow, label: 'Tomorrow' },
      { value: Availability.Thisweekend, label: 'This weekend' },
    ],
    defaultValue: 'Anytime',
  },
  sortBy: {
    title: 'Sort spots by',
    list: [
      { value: SortBy.Relevance, label: 'Relevance' },
      { value: SortBy.Distance, label: 'Distance' },
    ],
    defaultValue: SortBy.Relevance,
  },
  reviewRating: {
    title: 'Review rating',
    list: [
      { value: 0, label: 'Any rating' },
      { value: 4, label: '4+' },
      { value: 4.5, label: '4.5+' },
      { value: 4.8, label: '4.8+' },
    ],
    defaultValue: 0,
  },
  advanceNotice: {
    title: 'Advance notice required',
    list: [
      { value: 6, label: '6 hours or less' },
      { value: 2, label: '2 hours or less' },
      { value: 0, label: 'None' },
    ],
    defaultValue: 0,
  },
};

/** What "Reset all" of the filter sheet goes back to. */
export const SEARCH_FILTER_INITIAL = {
  standard: { fence: undefined, size: undefined, distance: undefined },
  audible: { dogs: false, people: false, animals: false },
  spotsType: { topSpots: false, newSpots: false, cleanerSpots: false },
};

export const getModalTitle = (filter: string) => CONFIG[filter]?.title ?? '';
export const getListOptions = (filter: string) => CONFIG[filter]?.list ?? [];
export const getDefaultValue = (filter: string) => CONFIG[filter]?.defaultValue;

export const getLabel = (filter: string, value: FilterOption['value'] | undefined) =>
  getListOptions(filter).find((option) => option.value === value)?.label;

export const formatAmenities = (amenities?: readonly string[] | null) => new Set(amenities);

export const formatSpotTypes = (flags: Record<string, boolean | null | undefined>) =>
  new Set(Object.keys(flags).filter((name) => flags[name]));
