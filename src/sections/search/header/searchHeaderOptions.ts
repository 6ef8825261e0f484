import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Dispatch, SetStateAction } from 'react';
import type { PlaceFieldHandle } from '@/ui/buttons/InputClearButton';
import type { SearchFilter } from '../searchFilter';

/** What the search screen and its views tell their header, beside the usual options of a route. */
export interface SearchHeaderOptions {
  searchFilter?: SearchFilter;
  setSearchFilter?: Dispatch<SetStateAction<SearchFilter>>;
  /** How many filters are on. */
  filtersApply?: number;
  onFilterPress?: () => void;
  onNotificationPress?: () => void;
  /** The name of the place searched, if it has one. */
  place?: string;
  /** Searches around a point, which has that name. */
  setLocation?: (point: { lat: number; lng: number }, place: string) => void;
  /** Fills a place field with the guest's current address. */
  setupCurrentPosition?: (field: PlaceFieldHandle) => Promise<void>;
  /** Whether the map shows and not the list. */
  mapView?: boolean;
  /** Changes between the two. */
  setMapView?: () => void;
}

/** The navigator merges them into the options of the route, and hands them to its header. */
export const setSearchHeaderOptions = (
  navigation: { setOptions: (options: StackNavigationOptions) => void },
  options: SearchHeaderOptions,
) => navigation.setOptions(options as StackNavigationOptions);
