/*
 * Checks how nested navigation becomes a path of names, and that a repeated path isn't reported
 * again. The last path is kept in the module between calls, so the second test relies on the first
 * one tracking nothing.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { analytics } from '@/platform/analytics';
import { getActiveRouteName, trackScreenView } from './activeRoute';

type State = PartialState<NavigationState>;

/**
 * One navigator with a single, focused route; nesting the calls adds levels.
 */
const state = (name: string, inner?: State): State => ({ index: 0, routes: [{ name, state: inner }] });

test.each<[current: State | undefined, name: string | null]>([
  [undefined, null],
  [{ routes: [{ name: 'Guest' }] }, '-'],
  [state('Guest'), 'Guest'],
  [state('AppDrawer', state('Guest', { routes: [{ name: 'GuestTabs' }] })), 'AppDrawer ~> Guest ~> -'],
])('names the routes in view', (current, name) => {
  expect(getActiveRouteName(current)).toBe(name);
});

test('a screen counts as viewed when it comes into view', () => {
  for (const name of ['Home', 'Home', 'Chat', 'Home']) trackScreenView(state(name));
  // No state gives no path, so nothing is reported.
  trackScreenView(undefined);
  const viewed = jest.mocked(analytics.logEvent).mock.calls.map(([, parameters]) => parameters?.screen_name);
  expect(viewed).toEqual(['Home', 'Chat', 'Home']);
});
