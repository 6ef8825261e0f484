/*
 * Mounts the bar and the removal block over one shared filter, so that a change made in either
 * shows in both. The first test follows a filter from a press in the bar to its chip, then marks
 * chips and applies them. It reads the ticked checkboxes after each stage. The second test covers
 * a disabled button by itself.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { GET_USER } from '@/data/operations/people/currentUser';
import { openMarketplace, WithClient } from '../../../../tests/marketplace';
import type { SearchFilter } from '../searchFilter';
import { FilterBlockLine } from './FilterBlockLine';
import { FiltersRemovalOnSearch } from './FiltersRemovalOnSearch';
import { SingleFilterButton } from './SingleFilterButton';
import { useActiveFilters } from './useActiveFilters';
import { useQuickFilters } from './useQuickFilters';

/** The bar over the results of a search and the block below them. */
const Filters = ({ start }: { start: SearchFilter }) => {
  // Stands in for the search screen: both hooks write to this state, and both components are drawn
  // from it.
  const [filter, setFilter] = useState(start);
  const { applyActiveFilters, ...chips } = useActiveFilters(filter, setFilter);
  return (
    <NavigationContainer>
      <FilterBlockLine
        {...useQuickFilters(setFilter)}
        filter={filter}
        openFiltersScreen={jest.fn()}
        onShareButtonPress={jest.fn()}
      />
      <FiltersRemovalOnSearch {...chips} applyFilters={applyActiveFilters} openAlertPage={jest.fn()} />
    </NavigationContainer>
  );
};

/**
 * Labels come in the order of the tree: the bar first, then the chips.
 */
const filtersOn = () =>
  screen.getAllByRole('checkbox', { checked: true }).map((filter) => filter.props.accessibilityLabel);

test('one press changes a filter; those marked below the results leave together', async () => {
  // Filter presses pass the sign-in gate, so the user is queried before anything is drawn.
  await openMarketplace('guest@fennock.example');
  await graphqlClient.query({ query: GET_USER });
  render(
    <Filters start={{ enclosureType: 'FULLY_FENCED', fenceHeight: 'FT_6_PLUS', amenities: ['Trail'] }} />,
    { wrapper: WithClient },
  );
  // "Hiking trails" is in the bar and among the chips, and the last match is the chip.
  const press = (name: string) => fireEvent.press(screen.getAllByRole('checkbox', { name }).at(-1)!);
  press('< 10 miles away');
  const bar = ['6+ ft fence', '< 10 miles away', 'Hiking trails'];
  // The same filter is worded differently in the two places, which tells them apart here.
  expect(filtersOn()).toEqual([...bar, '6+ ft', 'Less than 10 mi', 'Hiking trails']);

  press('6+ ft');
  press('Hiking trails');
  // Marked chips lose their tick at once, while the bar still shows the filters as on.
  expect(filtersOn()).toEqual([...bar, 'Less than 10 mi']);
  fireEvent.press(screen.getByText('Apply filters'));
  // The fence chip took both `enclosureType` and `fenceHeight` with it, otherwise the bar would
  // still have a ticked fence.
  expect(filtersOn()).toEqual(['< 10 miles away', 'Less than 10 mi']);
});

test('a greyed button can still be pressed', () => {
  const press = jest.fn();
  render(<SingleFilterButton title="Any time" selected onPress={press} disabled />);
  fireEvent.press(screen.getByText('Any time'));
  expect(press).toHaveBeenCalled();
});
