import { CommonActions } from '@react-navigation/native';
import { finished } from './finished';
import { modeNavigator, navigationRef, resetNavigator, type RouteEntry } from './navigationRef';
import { convertScreenToState } from './stacks';
import type { Navigation, Target } from './types';

export type Mode = 'Guest' | 'Host' | 'SignUp';

/** The navigation of the mode that a screen belongs to. */
export const getDrawer = (navigation: Navigation): Navigation | undefined => {
  let current: Navigation | undefined = navigation;
  while (current && current.getState().type !== 'drawer') current = current.getParent();
  return current;
};

export const getDrawerState = (navigation: Navigation) => getDrawer(navigation)?.getState();

export const getDrawerCurrentStack = (navigation: Navigation) => {
  const drawer = getDrawerState(navigation);
  return drawer?.routes[drawer.index]?.name as Mode | undefined;
};

/** The screens that a mode holds now; none unless it shows. */
export const openScreens = (mode: Mode) => modeNavigator()?.routes.find(({ name }) => name === mode)?.state;

/**
 * Shows a mode from its first screen on, or with that stack, and forgets what the others held. The screen that
 * asks may be gone by now, so this goes by the app's navigation and not by the screen's own.
 */
export const navigateToDrawer = (mode: Mode, state?: RouteEntry['state']) => {
  if (!navigationRef.isReady()) return;
  const drawer = modeNavigator();
  // What lies over the modes closes. While a sign-out runs, a loader stands in their place: they will open here. The
  // parameters count with the next turn, and would undo what opens until then.
  navigationRef.dispatch(CommonActions.navigate('AppDrawer', drawer ? undefined : { screen: mode }));
  if (!drawer) return;
  // With its key the screens of that stack stay as they are, scrolled and filled in.
  const key = state && drawer.routes.find(({ name }) => name === mode)?.key;
  resetNavigator(drawer, [{ name: mode, key, state }]);
};

/** Lets back lead to no other mode. The screens that are open in this one stay as they are. */
export const keepOnlyMode = (mode: Mode) => {
  const screens = openScreens(mode);
  // A reset for nothing would leave a page too many in a browser's history.
  if (!screens || modeNavigator()?.history?.length !== 1) navigateToDrawer(mode, screens);
};

/** Shows a mode to another person, or to nobody. A browser's "back" doesn't lead to the pages of before. */
export const startAnew = (mode: Mode) => {
  navigateToDrawer(mode);
  const source = navigationRef.getRootState()?.routes[0]?.key;
  // All parameters: those of the last link would open its page once more.
  navigationRef.dispatch({ ...CommonActions.replaceParams({ session: Date.now() }), source });
};

/** Shows a screen of a mode over what is open there. */
export const openInMode = (mode: Mode, target: Target) => {
  const drawer = modeNavigator();
  if (drawer) navigationRef.dispatch({ ...CommonActions.navigate(mode, target), target: drawer.key });
};

/** Where a person goes who has just become a host. */
export const openFirstSpot = () =>
  openInMode('Host', {
    screen: 'SpotCreate',
    params: { screen: 'PublishSpot', params: { firstSpot: true } },
  });

/** Opens guest mode on that screen, with the guest's first screen beneath it. */
export const resetDrawerToGuestWithNavParams = (target: Target) =>
  navigateToDrawer('Guest', convertScreenToState(target));

/** Replaces the stack of a mode. Its first screen stays as it is where the new stack begins with the same one. */
export const drawerStackReset = (mode: Mode, [first, ...others]: readonly [RouteEntry, ...RouteEntry[]]) => {
  const drawer = modeNavigator();
  if (!drawer) return;
  const current = drawer.routes.findIndex(({ name }) => name === mode);
  const open: readonly RouteEntry[] = drawer.routes[current]?.state?.routes ?? [];
  const routes = [open[0]?.name === first.name ? open[0] : first, ...others];
  // As in a stack's own reset, what makes room is done.
  open.forEach((route) => route.key && !routes.includes(route) && finished.add(route.key));
  // Without the mode's old parameters: by them its first screen would bring the old stack back.
  const modes = drawer.routes.map((route, index) =>
    index === current ? { name: mode, key: route.key, state: { routes } } : route,
  );
  resetNavigator(drawer, modes, current);
};
