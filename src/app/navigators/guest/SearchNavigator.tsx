import { useDeferredValue, useLayoutEffect } from 'react';
import { useGetUser } from '@/data/operations/people/currentUser';
import { defaultScreenOptions, minHeaderOptions } from '@/flows/headers/headerOptions';
import { navigationRef, navigatorWith, resetNavigator } from '@/flows/navigation/navigationRef';
import { signInSheet } from '@/flows/sign-in/postActions';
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

/** Who is in their search, or signs in over it, goes on there with the home beneath. */
const keepSearch = () => {
  const stack = navigatorWith('Home');
  const [search, ...others] = stack?.routes ?? [];
  const isInUse = !!signInSheet() || search?.key === navigationRef.getCurrentRoute()?.key;
  if (!stack || !search || others.length || !isInUse) return;
  resetNavigator(stack, [{ name: 'Home' }, { ...search, name: 'ExploreSpots' }]);
};

/** The "Explore" tab. */
export const SearchNavigator = () => {
  const { user } = useGetUser();
  const hasVisits = Boolean(user?.reservations?.length);
  // A moment later, for the search has to move first.
  const hasHome = useDeferredValue(hasVisits);
  useLayoutEffect(() => {
    if (hasVisits && !hasHome) keepSearch();
  }, [hasVisits, hasHome]);
  return <Stack routes={hasHome ? ROUTES_WITH_HOME : ROUTES} screenOptions={defaultScreenOptions} />;
};
