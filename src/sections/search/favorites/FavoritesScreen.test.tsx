/*
 * Checks the availability filter of the favourites and the screen that uses it. The table tests
 * the functions that turn a filter into request variables and into text; the tests after it run
 * the screen in the opened app, through a failed request and a double press.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { AvailableTime } from '@/data/operations/records';
import { focusedParams, open, openApp, shown } from '../../../../tests/app';
import { firstPress, secondPress } from '../../../../tests/doublePress';
import { favoritesVariables, filterText } from './favoritesFilter';

// Each row holds a filter, the dates and time ranges asked for, and the text. A start without a
// length gives an empty range, 9.5 to 9.5. A start of 0 counts as chosen, and 22 with a length of
// 2 ends at 24, which reads as 12:00 a.m.
test.each<[Partial<AvailableTime>, [string[], number[][]] | undefined, string]>([
  [{}, undefined, 'Filter by availability'],
  [{ startDate: '2027-03-09' }, [['2027-03-09'], []], 'Tue March 9'],
  [{ startDate: '2027-03-09', startTime: 9.5 }, [['2027-03-09'], [[9.5, 9.5]]], 'Tue March 9, 9:30 a.m.'],
  [
    { startDate: '2027-03-14', startTime: 0, length: 2 },
    [['2027-03-14'], [[0, 2]]],
    'Sun March 14, 12:00 a.m. - 2:00 a.m.',
  ],
  [
    { startDate: '2027-03-09', startTime: 22, length: 2 },
    [['2027-03-09'], [[22, 24]]],
    'Tue March 9, 10:00 p.m. - 12:00 a.m.',
  ],
])('%j asks for %j and reads "%s"', (filter, asked, text) => {
  const { availableDates, availableTimes } = favoritesVariables(filter)?.filters ?? {};
  // An empty filter makes no variables at all, so undefined is compared instead of a pair.
  expect(availableDates && [availableDates, availableTimes]).toEqual(asked);
  expect(filterText(filter)).toBe(text);
});

test('a failed request is not an empty list; the form starts from the filter of then, and clears it', async () => {
  const { marketplace } = await openApp('guest@fennock.example');
  open('FavoritesScreen');
  await screen.findByText('Explore more spots');

  const openForm = async () => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Filters' }).at(-1)!);
    await waitFor(() => expect(shown()).toEqual(['AvailabilityForm']));
    return focusedParams() as { filter: object; setFilter: (filter: object) => void };
  };
  const { filter, setFilter } = await openForm();
  expect(filter).toEqual({});
  // Both are set while the form is still open: the request for the new filter then fails, and the
  // retry finds an empty list.
  marketplace.mishaps.set('favoriteSpots', 'failure');
  marketplace.people[0]!.favoriteSpotIds = [];
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Calls the setter from the route parameters directly, in place of choosing a day in the form.
  act(() => setFilter({ startDate: '2027-03-09' }));
  await screen.findByText('The spots couldn’t be loaded.');
  expect(screen.queryByText('No favorites found')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('No favorites found');
  // The form has to receive the filter of the latest render, not the one from when the screen
  // opened.
  expect((await openForm()).filter).toEqual({ startDate: '2027-03-09' });
  fireEvent.press(screen.getByText('Clear'));
  await screen.findByText('Explore more spots');
});

test('a heart pressed twice takes away one spot, and not the next one as well', async () => {
  const { requests } = await openApp('guest@fennock.example');
  open('FavoritesScreen');
  await screen.findByText('Explore more spots');
  const hearts = () => screen.getAllByRole('button', { name: 'Favorite', selected: true });
  const count = hearts().length;
  firstPress(hearts()[0]!);
  await waitFor(() => expect(hearts()).toHaveLength(count - 1));
  // The next spot has moved up by now, so the second half of a double press would land on its
  // heart.
  secondPress(hearts()[0]!);
  // Leaves time for an unwanted removal to show. Without the wait the checks below would pass
  // before it could happen.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(hearts()).toHaveLength(count - 1);
  expect(requests.filter(({ name }) => name === 'removeFavoriteSpot')).toHaveLength(1);
});
