/*
 * Tests the filter sheet through the screen itself, then the price parser and the analytics events
 * as plain functions. The screen tests open the sheet over a search, press controls by their
 * accessible names and check what reaches the mocked setters. As the sheet edits a copy, the
 * setters tell nothing until "See results" or "Reset all" is pressed.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { addDays, today } from '@/data/rules/days';
import { openMarketplace, WithClient } from '../../../../../tests/marketplace';
import type { SearchFilter } from '../../searchFilter';
import { filterEvents } from './filterEvents';
import { SearchFiltersScreen } from './SearchFiltersScreen';
import { typePrice } from './typedPrice';

const { Navigator, Screen } = createStackNavigator<Record<string, object | undefined>>();

/**
 * The Search route lies under the sheet, so that closing has a screen to go back to. The returned
 * params hold the mocks that the tests check.
 */
const openSheet = async (searchFilter: SearchFilter, countSpots = async () => 3) => {
  await openMarketplace('guest@fennock.example');
  const params = {
    searchFilter,
    setSearchFilter: jest.fn(),
    sortBy: 'RELEVANCE',
    setSortBy: jest.fn(),
    countSpots: jest.fn(countSpots),
  };
  render(
    <NavigationContainer initialState={{ routes: [{ name: 'Search' }, { name: 'SearchFilter', params }] }}>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="Search">{() => null}</Screen>
        <Screen name="SearchFilter" component={SearchFiltersScreen as never} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: WithClient },
  );
  return params;
};

/**
 * A chip and its control can share a name and a role; the chip comes first, so the last match is
 * the control. A switch is told the opposite of its present value.
 */
const press = (name: string | RegExp, role: 'checkbox' | 'switch' | 'button' = 'checkbox') => {
  const control = screen.getAllByRole(role, { name }).at(-1)!;
  if (role === 'switch') fireEvent(control, 'valueChange', !control.props.value);
  else fireEvent.press(control);
};
/** The "Active filters": a chip stands above the control of the same name. */
const chip = (name: string) => screen.getAllByRole('checkbox', { name })[0]!;

const TOMORROW = addDays(today(), 1);

// Each row has the filters at the start, the presses, and what the search receives. In the last
// row "None" stores a notice of 0, which turns "Open now" off; the 0 is dropped on saving, so {}
// is left.
test.each<[SearchFilter, string[], SearchFilter]>([
  [{ enclosureType: 'PARTIALLY_FENCED', openNow: false }, [], { enclosureType: 'FULLY_FENCED' }],
  [{ distance: 5 }, ['4+ ft', 'Less than 5 mi'], { enclosureType: 'FULLY_FENCED', fenceHeight: 'FT_4' }],
  [
    {},
    ['Any rating', 'None', 'Beach space', 'Snow', 'Beach space', 'Beach space'],
    { amenities: ['Snow', 'Beach'] },
  ],
  [
    { dogsSaw: 'NO', amenities: ['Sign'] },
    ['Fewer other people seen/heard from the spot.'],
    { dogsSaw: 'NO', amenities: ['Sign'], peoplePresent: 'NO' },
  ],
  [
    { availableDates: [TOMORROW], advanceNotice: 2, distance: 5 },
    ['Open now'],
    { distance: 5, openNow: true },
  ],
  [{ openNow: true }, ['Before 12pm'], { availableTimes: [[0, 12]] }],
  [{ openNow: true }, ['None'], {}],
])('%j with %j becomes %j', async (searchFilter, presses, expected) => {
  const { setSearchFilter } = await openSheet(searchFilter);
  for (const name of presses) press(name, name === 'Open now' ? 'switch' : 'checkbox');
  press('See results', 'button');
  expect(setSearchFilter).toHaveBeenCalledWith(expected);
});

test('a chip turns its filter off and brings it back as it was, also after "Open now"', async () => {
  const { setSearchFilter } = await openSheet({ distance: 5, availableDates: [TOMORROW], minimumPrice: 20 });
  // The first press changes 5 miles to 10 and the second turns the distance off. The chip
  // remembers the 10, so pressing it brings back 10 and not 5.
  press('Less than 10 mi');
  expect(chip('Less than 10 mi')).toBeChecked();
  press('Less than 10 mi');
  fireEvent.press(chip('Less than 10 mi'));

  press('Open now', 'switch');
  expect(chip('Dates')).not.toBeChecked();
  // Bringing the dates back turns "Open now" off, since the two exclude each other.
  fireEvent.press(chip('Dates'));
  expect(chip('Dates')).toBeChecked();
  expect(chip('Open now')).not.toBeChecked();

  // The blur matters: the chip takes over a typed price when the field is left. One chip stands
  // for both ends, so two presses remove 20 and 50 and restore them together.
  const price = screen.getByLabelText('Maximum price');
  fireEvent(price, 'focus');
  fireEvent.changeText(price, '50');
  fireEvent(price, 'blur');
  fireEvent.press(chip('$20 - $50'));
  fireEvent.press(chip('$20 - $50'));

  press('See results', 'button');
  expect(setSearchFilter).toHaveBeenCalledWith({
    distance: 10,
    availableDates: [TOMORROW],
    minimumPrice: 20,
    maximumPrice: 50,
  });
});

test('says how many spots are left; a sort alone changes nothing before "See results"', async () => {
  const { countSpots, setSearchFilter, setSortBy } = await openSheet({});
  await screen.findByText('3 spots found');
  // Fails just the next count, the one that the press on "Snow" starts; the old number must then
  // go away.
  countSpots.mockRejectedValueOnce(new Error('No network'));
  press('Snow');
  expect(screen.queryByText('Active filters')).toBeNull();
  await waitFor(() => expect(screen.queryByText(/found/)).toBeNull());
  expect(countSpots).toHaveBeenLastCalledWith({ amenities: ['Snow'] });

  fireEvent.press(screen.getByText('Relevance'));
  fireEvent.press(await screen.findByRole('radio', { name: 'Distance' }));
  expect(setSortBy).not.toHaveBeenCalled();
  // Resetting sends empty filters and leaves the newly picked sort behind.
  press('Reset all', 'button');
  expect(setSearchFilter).toHaveBeenCalledWith({});
  expect(setSortBy).not.toHaveBeenCalled();
});

test.each([
  [['12.75'], '12'],
  [['1', '12', '12.', '127', '125'], '12'],
  [['1', '12', '12,', '127', '1', '13'], '13'],
  [['$1,200.50'], '1200'],
])('a price typed as %j is %s', (texts, dollars) => {
  // Each result is the state before the next text, as in the field. In the third row "127" is
  // ignored after the comma, "1" is shorter and clears the point, and "13" then counts in full.
  const typed = texts.reduce((before, text) => typePrice(text, before), { dollars: '' });
  expect(typed.dollars).toBe(dollars);
});

test('analytics hear of each filter by its name and value', () => {
  const events = filterEvents({
    roamcardDiscount: true,
    cleanerSpots: true,
    availableTimes: [[0, 12]],
    amenities: ['Beach', 'DogDrinkingWater', 'AllWaterParks'],
    peoplePresent: 'NO',
    domesticAnimalsHeard: 'NO',
    distance: 0.5,
    minimumSize: 3,
    enclosureType: 'FULLY_FENCED',
    fenceHeight: 'FT_6_PLUS',
    minimumPrice: 0,
  });
  // The order counts here. Beach comes after the drinking water although it was chosen first, the
  // minimum price of 0 has its event, and the member discount and the size of 3 add none.
  expect(events).toEqual(
    [
      'cleanspots',
      'timeonly',
      'time1',
      'dog_drinking_water',
      'all_waterparks',
      'beach',
      'nopeople',
      'no_domestic_animals_heard',
      'distance05',
      'fencedany',
      'fenced6',
      'availability',
      'min_price',
    ].map((event) => `filter_${event}`),
  );
});
