import { useGetUser } from '@/data/operations/currentUser';
import { defaultScreenOptions, minHeaderOptions } from '@/flows/headers/headerOptions';
import { Loader } from '@/ui/feedback/Loader';
import { searchHeaderOptions } from '../../headers/featureHeaders';
import { notBuiltYet } from '../../NotBuiltYetScreen';
import type { SearchStackParams } from '../../routes';
import { type RouteEntry, type RouteTable, Stack } from '../Stack';

const SEARCH: RouteEntry = {
  screen: () => require('@/sections/search/SearchScreen').SearchScreen,
  options: searchHeaderOptions,
};

const ROUTES: RouteTable<SearchStackParams> = {
  Home: { screen: notBuiltYet, options: minHeaderOptions },
  ExploreSpots: SEARCH,
};

/** Who has booked nothing yet starts with the search. */
const ROUTES_BEFORE_BOOKING: RouteTable<SearchStackParams> = { Home: SEARCH, ExploreSpots: SEARCH };

/** The "Explore" tab. */
export const SearchNavigator = () => {
  const { user, loading } = useGetUser();
  if (loading) return <Loader />;
  return (
    <Stack
      routes={user?.reservations?.length ? ROUTES : ROUTES_BEFORE_BOOKING}
      screenOptions={defaultScreenOptions}
    />
  );
};
