import type { NavigationState, PartialState } from '@react-navigation/native';
import { trackEvent } from '@/data/analytics/track';

type State = NavigationState | PartialState<NavigationState>;

/** The names of the routes in view, from the outermost in: "AppNavBarStack ~> AppDrawer ~> Guest". */
export const getActiveRouteName = (state: State | undefined): string | null => {
  if (!state) return null;
  const route = state.routes[state.index ?? -1];
  if (!route) return '-';
  return [route.name, getActiveRouteName(route.state)].filter(Boolean).join(' ~> ');
};

let lastPath: string | null = '';

/** Reports what the person now looks at, if that has changed. */
export const trackScreenView = (state: State | undefined) => {
  const path = getActiveRouteName(state);
  if (path === null || path === lastPath) return;
  lastPath = path;
  trackEvent('screen_view', { screen_name: path, screen_class: path });
};
