/*
 * Drives the header by presses, in a navigation stack with the place screen and a local test
 * server. `show` mounts that stack with the options a test gives; the test then opens the sheet
 * and the place screen through their buttons. What comes out is checked in the calls to those
 * options, in the logged events, or in what the sheet shows after coming back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Modal } from 'react-native';
import { analytics } from '@/platform/analytics';
import { startServer } from '../../../../tests/server';
import type { SearchFilter } from '../searchFilter';
import { type SearchHeaderOptions, setSearchHeaderOptions } from './searchHeaderOptions';

let server: Awaited<ReturnType<typeof startServer>>;
beforeAll(async () => {
  server = await startServer();
  // Stored before the first test, so it is there when `show` requires its modules.
  localStorage.setItem('fast:url', server.url);
});
afterAll(() => server.stop());

/** A stack with the header over a screen that gives it these options. */
const show = async (options: SearchHeaderOptions) => {
  // Loaded now, because the place search takes the server's address at its start.
  const { openMarketplace, WithClient } =
    require('../../../../tests/marketplace') as typeof import('../../../../tests/marketplace');
  const { SearchHeader } = require('./SearchHeader') as typeof import('./SearchHeader');
  const { SearchPlacesScreen } =
    require('../places/SearchPlacesScreen') as typeof import('../places/SearchPlacesScreen');
  await openMarketplace('guest@fennock.example');
  const { Navigator, Screen } = createStackNavigator<Record<string, undefined>>();
  // Renders nothing itself: it only sets the options in an effect, so the header first renders
  // without them and gets them right after.
  const Results = ({ navigation }: StackScreenProps<Record<string, undefined>>) => {
    useEffect(() => setSearchHeaderOptions(navigation, options), [navigation]);
    return null;
  };
  render(
    <NavigationContainer>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen
          name="Search"
          component={Results}
          options={{ header: (props) => <SearchHeader {...props} /> }}
        />
        <Screen name="SearchPlaces" component={SearchPlacesScreen as never} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: WithClient },
  );
};

/**
 * Needs a header without a place, since it finds the fields by their placeholder. It ends when the
 * full address, with its comma, shows in the sheet, so the pick has arrived there.
 */
const pickGreenLake = async () => {
  fireEvent.press(await screen.findByRole('button', { name: /Search location/ }));
  // The header's field stays mounted under the sheet and has the same name; the last match is the
  // sheet's.
  fireEvent.press((await screen.findAllByRole('button', { name: /Search location/ })).at(-1)!);
  fireEvent.changeText(await screen.findByPlaceholderText('Search location'), 'green lake');
  fireEvent.press(await screen.findByText('Green Lake Park'));
  await screen.findByText(/^Green Lake Park, /);
};

test('searches where and when the guest chose, first there and then with the filters', async () => {
  // Open now is on at first, so the times start greyed. The expected filter has it off and holds
  // both times: the first press on a time switches it off and still counts.
  let searchFilter: SearchFilter = { distance: 5, openNow: true };
  const steps: unknown[] = [];
  await show({
    searchFilter,
    // Adds two entries, the point and the name, which puts the filter at index 2.
    setLocation: (point, place) => steps.push(point, place),
    setSearchFilter: (change) => {
      searchFilter = typeof change === 'function' ? change(searchFilter) : change;
      steps.push(searchFilter);
    },
  });
  await pickGreenLake();

  fireEvent.press(await screen.findByText('After 5pm'));
  fireEvent.press(screen.getByText('Before 12pm'));
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  // Checked right after the press, while the filters still wait for their delay.
  expect(steps).toEqual([{ lat: 47.6803, lng: -122.3286 }, expect.stringMatching(/^Green Lake Park/)]);
  const availableTimes = [
    [17, 24],
    [0, 12],
  ];
  // The distance stays, as only the availability is replaced. The times keep the order of the
  // presses.
  await waitFor(() => expect(steps[2]).toEqual({ distance: 5, openNow: false, availableTimes }));

  // The first event comes from picking the place, the other three from a search with no dates and
  // two times.
  const events = jest.mocked(analytics.logEvent).mock.calls.map(([name]) => name);
  expect(events).toEqual(['search_location', 'filter_timeonly', 'filter_time2', 'filter_availability']);
});

test('the place screen fills in where the guest is; closed, it leaves the sheet as the search has it', async () => {
  await show({ place: 'Fremont', setupCurrentPosition: async (field) => field.setAddressText('Ballard') });
  // With the sheet closed the only match is the header's field, which opens the sheet; with it
  // open the last match is the sheet's, which opens the place screen.
  const openNext = async () =>
    fireEvent.press((await screen.findAllByRole('button', { name: /Fremont/ })).at(-1)!);
  await openNext();
  fireEvent.press(await screen.findByText('After 5pm'));
  await openNext();
  fireEvent.press(await screen.findByText('Current location'));
  expect(await screen.findByDisplayValue('Ballard')).toBeOnTheScreen();

  // Closing hands no place back but opens the sheet again. Its form is a new one, so the time
  // pressed before is no longer checked.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(await screen.findByRole('checkbox', { name: 'After 5pm' })).not.toBeChecked();
  // Once in the header and once in the sheet: "Ballard" was only written into the field, not
  // picked.
  expect(screen.getAllByText('Fremont')).toHaveLength(2);
});

// The test holds the promise of the address and resolves it itself, so typing surely falls between
// the press and the answer.
test('an address is waited for, and leaves what was typed meanwhile', async () => {
  let find = (_address: string) => {};
  const found = new Promise<string>((resolve) => {
    find = resolve;
  });
  await show({
    place: 'Fremont',
    setupCurrentPosition: async (field) => field.handleChangeText(await found),
  });
  fireEvent.press(await screen.findByRole('button', { name: /Fremont/ }));
  fireEvent.press((await screen.findAllByRole('button', { name: /Fremont/ })).at(-1)!);
  fireEvent.press(await screen.findByText('Current location'));
  fireEvent.changeText(screen.getByPlaceholderText('Search location'), 'green');
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // The field held "Fremont" at the press and "green" now, so the sheet ignores the address.
  await act(async () => find('Ballard'));
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(screen.getByDisplayValue('green')).toBeOnTheScreen();
});

test('a place that was picked but not searched is forgotten', async () => {
  await show({});
  await pickGreenLake();
  // What Android's back button sends to a modal. It runs the sheet's `close`, which drops the
  // pick.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  // The old sheet has to be gone first, or its content could be taken for that of the next
  // opening.
  await waitFor(() => expect(screen.queryByText('After 5pm')).toBeNull());
  fireEvent.press(screen.getByRole('button', { name: /Search location/ }));
  await screen.findByText('After 5pm');
  expect(screen.queryByText(/^Green Lake Park/)).toBeNull();
});
