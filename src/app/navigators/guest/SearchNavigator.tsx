import { useGetUser } from '@/data/operations/people/currentUser';
import { defaultScreenOptions, minHeaderOptions } from '@/flows/headers/headerOptions';
import { Loader } from '@/ui/feedback/Loader';
import { searchHeaderOptions } from '../../headers/featureHeaders';
import type { SearchStackParams } from '../../routes/search';
import { type RouteEntry, type RouteTable, Stack } from '../Stack';

const SEARCH: RouteEntry = {
  screen: () => require('@/sections/search/results/SearchScreen').SearchScreen,
  options: searchHeaderOptions,
};

const ROUTES: RouteTable<SearchStackParams> = { Home: SEARCH, ExploreSpots: SEARCH };

/** Who has booked before begins at a home of their own. */
const ROUTES_WITH_HOME: RouteTable<SearchStackParams> = {
  ...ROUTES,
  Home: {
    screen: () => require('@/sections/home/HomeScreen').HomeScreen,
    options: minHeaderOptions,
  },
};

/** The "Explore" tab. */
export const SearchNavigator = () => {
  const { user, loading } = useGetUser();
  if (loading) return <Loader />;
  const routes = user?.reservations?.length ? ROUTES_WITH_HOME : ROUTES;
  return <Stack routes={routes} screenOptions={defaultScreenOptions} />;
};
