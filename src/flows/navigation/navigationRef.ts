import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { RootParams } from '@/app/routes/root';

type AnyState = NavigationState | PartialState<NavigationState>;

/** The app's navigation as it is at this moment. What runs late goes by it: the screen that asked may be gone. */
export const navigationRef = createNavigationContainerRef<RootParams>();

const findState = (state: AnyState | undefined, fits: (state: AnyState) => boolean): AnyState | undefined => {
  if (!state || fits(state)) return state;
  for (const route of state.routes) {
    const found = findState(route.state, fits);
    if (found) return found;
  }
  return undefined;
};

const currentState = (fits: (state: AnyState) => boolean) =>
  findState(navigationRef.isReady() ? navigationRef.getRootState() : undefined, fits) as
    NavigationState | undefined;

/** The state of a navigator that is on screen or beneath it; none once it has gone. */
export const navigatorWithKey = (key: string | undefined) => currentState((state) => state.key === key);

/** The navigator in which a route of that name is open. */
export const navigatorWith = (routeName: string) =>
  currentState(({ routes }) => routes.some(({ name }) => name === routeName));

/** The navigator that switches between guest, host and signed-out mode. */
export const modeNavigator = () => currentState((state) => state.type === 'drawer');

/** Waits until that is so. */
export const untilNavigation = (isSo: () => boolean) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (!isSo()) return;
      end();
      resolve();
    };
    const end = navigationRef.addListener('state', look);
    look();
  });

/** A route as it is, or a new one by its name. */
export interface RouteEntry {
  name: string;
  key?: string;
  params?: object;
  state?: AnyState | { index?: number; routes: readonly RouteEntry[] };
}

/** Puts new routes into a navigator and shows the one at `index`. Back still leads to those that stay. */
export const resetNavigator = (
  { key, history }: NavigationState,
  routes: readonly RouteEntry[],
  index = routes.length - 1,
) => {
  const state = { index, routes, history } as PartialState<NavigationState>;
  navigationRef.dispatch({ ...CommonActions.reset(state), target: key });
};
