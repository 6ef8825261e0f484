import { navigatorWithKey, resetNavigator, type RouteEntry } from './navigationRef';
import type { Navigation, Target } from './types';

/** Long enough for the next screen to cover what goes away. */
const UNMOUNT_DELAY = 500;

/** Takes finished flows out of a stack, once the next screen shows. */
const unmountRoutes = (stackKey: string | undefined, routeNames: readonly string[]) => {
  setTimeout(() => {
    const stack = navigatorWithKey(stackKey);
    const routes = stack?.routes.filter(({ name }) => !routeNames.includes(name));
    if (!stack || !routes?.length || routes.length === stack.routes.length) return;
    const focused = stack.routes[stack.index];
    const index = routes.findIndex((route) => route === focused);
    resetNavigator(stack, routes, index < 0 ? routes.length - 1 : index);
  }, UNMOUNT_DELAY);
};

/** For a screen of the finished flow. */
export const unmountStack = (navigation: Navigation, ...routeNames: string[]) =>
  unmountRoutes(navigation.getParent()?.getState().key, routeNames);

/** For the screen that a booking leads to, so that back leads to where the booking began. */
export const unmountCalendarAndBooking = (navigation: Navigation) =>
  unmountRoutes(navigation.getState().key, ['Booking', 'SpotCalendar', 'SpotCalendarLoader']);

/** Puts a screen in the place of the last `count` ones. */
export const replaceCurrentScreenTo = (navigation: Navigation, target: RouteEntry, count = 1) => {
  const stack = navigation.getState();
  resetNavigator(stack, [...stack.routes.slice(0, -count), target]);
};

/** The guest stack as it is when the app opens on that screen. */
export const convertScreenToState = ({ screen, params }: Target) => {
  const explore =
    screen === 'ExploreSpots' ? [{ name: 'Home' }, { name: 'ExploreSpots', params }] : [{ name: 'Home' }];
  const tabs = { name: 'GuestTabs', state: { routes: [{ name: 'Explore', state: { routes: explore } }] } };
  if (screen === 'ExploreSpots') return { index: 0, routes: [tabs] };
  const inner = params as Partial<Target> | undefined;
  const target = inner?.screen
    ? { name: screen, state: { routes: [{ name: inner.screen, params: inner.params }] } }
    : { name: screen, params };
  return { index: 1, routes: [tabs, target] };
};
