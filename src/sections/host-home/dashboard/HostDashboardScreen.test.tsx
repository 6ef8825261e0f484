/*
 * Checks the host's home in the whole app: where its rows lead, which rows the spots allow, and
 * what a failed read shows. The tests change the test server's data or cut off a query, have the
 * app read again, and then look at the screen or at the route names from `shown`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { HOST, open, openApp, shown } from '../../../../tests/app';
import { cutOff } from '../../../../tests/marketplace';

test('every row and every tab of the host opens its screen', async () => {
  await openApp(HOST);
  await screen.findByText('My spots');
  // Each entry is the row's title, then the routes expected beneath `Host`. Calendar has two
  // because its navigator and the screen inside share a name.
  const rows: [row: string, ...screens: string[]][] = [
    ['Reviews', 'HostReviewsTest'],
    ['Calendar', 'HostCalendar', 'HostCalendar'],
    ['Analytics', 'HostAnalytics'],
    ['Community', 'Community'],
    ['Host mentor', 'HostMentor'],
    ['Marketing tips', 'MarketingTips'],
    ['My spots', 'HostSpots'],
    ['My extras', 'HostWebView'],
  ];
  for (const [row, ...screens] of rows) {
    fireEvent.press(screen.getByTestId(`${row}Item`));
    expect(shown()).toEqual(['Host', ...screens]);
    // The menu must be back in view before the next row can be pressed.
    act(() => navigationRef.goBack());
  }
  // Left out of the loop because it leads to a tab, from which the test goes on to the settings.
  fireEvent.press(screen.getByTestId('ReservationsItem'));
  expect(shown()).toEqual(['Host', 'HostTabs', 'Reservations']);
  fireEvent.press(screen.getByRole('tab', { name: 'Settings' }));
  fireEvent.press(await screen.findByText('Switch to guest mode'));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'GuestTabs', 'Explore', 'Home']));
});

test('what a host is offered depends on the spots', async () => {
  const { marketplace } = await openApp(HOST);
  await screen.findByText('My spots');
  const own = marketplace.spots.filter(({ hostId }) => hostId === '2');
  const readAgain = () => act(() => graphqlClient.refetchQueries({ include: ['hostSpots'] }));

  // With no publishing date on any of them, the host has spots but no published one, so the menu
  // shrinks to a single row.
  own.forEach((spot) => Object.assign(spot, { publishedAt: null, live: false }));
  await readAgain();
  expect(screen.getByText('Complete your spot')).toBeOnTheScreen();

  // `own[0]` still has `live: false` from the step above, so the one spot left is published but
  // not live. One spot also turns the title into the singular.
  marketplace.spots.splice(0, Infinity, { ...own[0]!, publishedAt: '2027-01-01T00:00:00Z' });
  await readAgain();
  expect(screen.getByText('My spot')).toBeOnTheScreen();
  expect(screen.getByText('Inactive')).toBeOnTheScreen();

  marketplace.spots.splice(0);
  await readAgain();
  expect(screen.getByText('Add a spot')).toBeOnTheScreen();
});

test('a list of spots that couldn’t be loaded is no invitation to add a first one', async () => {
  await openApp(HOST);
  const reconnect = cutOff('hostSpots');
  // Without emptying the cache, spots read earlier could still be shown and the failure would stay
  // hidden.
  await act(() => graphqlClient.cache.reset());
  open('HostSpots');
  await screen.findByText('Your spots couldn’t be loaded.');
  // The connection has to return before the press, or the retry would fail as well.
  reconnect();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('My spots')).toBeOnTheScreen();
});
