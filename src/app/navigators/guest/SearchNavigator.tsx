import { defaultScreenOptions } from '@/flows/headers/headerOptions';
import { searchHeaderOptions } from '../../headers/featureHeaders';
import type { SearchStackParams } from '../../routes';
import { type RouteEntry, type RouteTable, Stack } from '../Stack';

const SEARCH: RouteEntry = {
  screen: () => require('@/sections/search/results/SearchScreen').SearchScreen,
  options: searchHeaderOptions,
};

/** The first screen is the search for everyone, until those who have booked before get a home of their own. */
const ROUTES: RouteTable<SearchStackParams> = { Home: SEARCH, ExploreSpots: SEARCH };

/** The "Explore" tab. */
export const SearchNavigator = () => <Stack routes={ROUTES} screenOptions={defaultScreenOptions} />;
