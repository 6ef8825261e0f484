/*
 * Checks the helpers that rewrite the navigation state rather than just push a screen. Each test
 * starts the app as a guest or a host, changes the state inside act, and compares the focused
 * path, the current mode's stack or the place that "back" leads to. Where a loader or a delayed
 * removal has to finish first, the test waits before it compares.
 */
import { act, waitFor } from '@testing-library/react-native';
import {
  drawerStackReset,
  navigateToDrawer,
  resetDrawerToGuestWithNavParams,
} from '@/flows/navigation/modes';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { replaceCurrentScreenTo, unmountStack } from '@/flows/navigation/stacks';
import { focusedNavigation, focusedParams, HOST, modeStack, open, openApp, shown } from '../../tests/app';

/**
 * Real time passes inside act, so state changes from timers that fire meanwhile are applied before
 * the next expectation.
 */
const pause = (milliseconds: number) =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));

const openGuest = async () => {
  await openApp('guest@fennock.example');
  open('Guest', { screen: 'SpotReview', params: { screen: 'CompletedReview' } });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SpotReview', 'CompletedReview']));
};

test('a finished flow goes from beneath the screen that follows it', async () => {
  await openGuest();
  act(() => unmountStack(focusedNavigation(), 'SpotReview'));
  open('SupportMenu');
  open('MyDogs');
  act(() => navigationRef.goBack());
  // The removal is delayed: SpotReview is still in the stack here and gone after the pause, which
  // therefore has to outlast that delay.
  expect(modeStack()).toEqual(['GuestTabs', 'SpotReview', 'SupportMenu']);
  await pause(600);
  expect(modeStack()).toEqual(['GuestTabs', 'SupportMenu']);
  expect(shown()).toEqual(['Guest', 'SupportMenu']);
});

test('a flow whose mode was left by then changes nothing', async () => {
  await openGuest();
  act(() => unmountStack(focusedNavigation(), 'SpotReview'));
  open('Modals', { screen: 'SocialMediaPromotion' });
  act(() => navigateToDrawer('Host'));
  // Without this wait the test would end before the delayed removal had its chance to disturb the
  // host's stack.
  await pause(600);
  expect(shown()).toEqual(['Host', 'HostTabs', 'Home']);
  expect(navigationRef.canGoBack()).toBe(false);
});

test.each([
  [1, { name: 'MyDogs' }, ['GuestTabs', 'SpotReview', 'SupportMenu', 'MyDogs']],
  [2, { name: 'MyDogs' }, ['GuestTabs', 'SpotReview', 'MyDogs']],
])('the last %d screens make room for %j', async (count, target, stack) => {
  await openGuest();
  open('SupportMenu');
  open('NotificationSettings');
  // The stack is GuestTabs, SpotReview, SupportMenu, NotificationSettings. A count of 1 takes off
  // only the last, a count of 2 SupportMenu as well, and MyDogs goes on top.
  act(() => replaceCurrentScreenTo(focusedNavigation(), target, count));
  expect(modeStack()).toEqual(stack);
});

test.each([
  [{ screen: 'GuestReservationLoader', params: { reservation: { id: '5' } } }, ['GuestReservationLoader']],
  [
    { screen: 'SpotDetails', params: { screen: 'SpotDetailsLoader', params: { spot: { id: '5' } } } },
    ['SpotDetails', 'SpotDetailsLoader'],
  ],
  [{ screen: 'ExploreSpots', params: { filter: {} } }, ['GuestTabs', 'Explore', 'ExploreSpots']],
])('a host looks at %j as a guest, with the first screen beneath it', async (target, screens) => {
  await openApp(HOST);
  act(() => resetDrawerToGuestWithNavParams(target));
  await waitFor(() => expect(shown()).toEqual(['Guest', ...screens]));
  // A nested target keeps the screen's own parameters one level deeper: for SpotDetails that is {
  // spot: { id: '5' } }.
  expect(focusedParams()).toEqual('screen' in target.params ? target.params.params : target.params);
  act(() => navigationRef.goBack());
  expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'Home']);
  expect(navigationRef.canGoBack()).toBe(false);
});

test('a mode opens with a stack of its own, and back leads to the mode before', async () => {
  await openGuest();
  act(() => drawerStackReset('Host', [{ name: 'HostTabs' }, { name: 'HostSpots' }]));
  expect(shown()).toEqual(['Host', 'HostSpots']);
  // The first step back takes HostSpots off and the second leaves the host mode.
  act(() => navigationRef.goBack());
  act(() => navigationRef.goBack());
  expect(shown()[0]).toBe('Guest');
});

test('a mode that was left starts anew, whichever way leads back', async () => {
  await openApp(HOST);
  const start = navigationRef.getRootState();
  const params = { spot: { id: '101' } };
  open('Guest', { screen: 'SpotDetails', params: { screen: 'PhotosList', params } });
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SpotDetails', 'PhotosList']));
  // What "back" does in a browser.
  act(() => navigationRef.resetRoot(start));
  open('Host', { screen: 'SpotEdit', params: { screen: 'SpotChecklist', params } });
  await waitFor(() => expect(shown()).toEqual(['Host', 'SpotEdit', 'SpotChecklist']));
  open('Guest', { screen: 'SupportMenu' });
  // SpotDetails from the earlier visit must not lie beneath.
  expect(modeStack()).toEqual(['SupportMenu']);
  act(() => navigationRef.goBack());
  expect(shown()).toEqual(['Host', 'HostTabs', 'Home']);
});

test('a link to a host’s spot also opens one that was looked at before', async () => {
  await openApp(HOST);
  // Only the second round meets a spot that was opened before; the same parameters must lead
  // through the loader to the dashboard again.
  for (const _ of [1, 2]) {
    act(() => navigateToDrawer('Guest'));
    open('Host', {
      screen: 'SpotEdit',
      params: { screen: 'SpotEditDashboardLoader', params: { spot: { id: '101' } } },
    });
    await waitFor(() => expect(shown()).toEqual(['Host', 'SpotEdit', 'SpotEditDashboard']));
  }
});
