/*
 * Tests a review's card and its grid of photos. The card is drawn with a faked navigation whose
 * push is recorded, so the route to the author's profile can be compared in both modes. The grid
 * is checked through the rendered tree, by the heights of its tiles.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { ReviewCard } from './ReviewCard';
import { ReviewImage } from './ReviewImage';

const author = { id: '3', activeRoamcard: true };
/**
 * Author and spot both meet the badge's conditions, so in the test below only the mode decides
 * whether it shows.
 */
const REVIEW = {
  id: '7',
  stars: 5,
  providedBy: author,
  spot: { id: '101', offerRoamcard: true, host: { id: '1' } },
  reply: { id: '9', text: '' },
};

test.each([
  ['on the spot’s page', false, ['UserProfile', { user: author }]],
  ['in host mode', true, ['GuestView', { screen: 'UserProfile', params: { user: author } }]],
])('%s a card shows its author as it should', async (_, isHostMode, profile) => {
  await openMarketplace('guest@fennock.example');
  const push = jest.fn();
  render(
    <NavigationContext value={{ push, isFocused: () => true, addListener: jest.fn() } as never}>
      <ReviewCard review={REVIEW} isHostMode={isHostMode} />
    </NavigationContext>,
    { wrapper: WithClient },
  );
  // Waiting here comes before the press on purpose: until the user's id is known, a press would
  // take the path through signInFirst.
  expect(await screen.findByText('You replied')).toBeOnTheScreen();
  expect(screen.queryAllByText('FENNOCK MEMBER')).toHaveLength(isHostMode ? 0 : 1);
  fireEvent.press(screen.getByLabelText('Profile'));
  expect(push).toHaveBeenCalledWith(...profile);
});

const showPhotos = (count: number) =>
  render(
    <ReviewImage urls={Array.from({ length: count }, (_, index) => `${index}.jpg`)} onPress={jest.fn()} />,
  );

/**
 * A node without children has null there, which becomes an empty list so that it can be mapped.
 */
const childrenOf = (node: unknown) => (node as ReactTestRendererJSON).children ?? [];

// Spaces part the tiles of a column and bars the columns, so "198 | 97 97" is one full tile beside
// two halves. Five photos stand like four, with one overlay more.
test.each([
  [2, '198 | 198', 0],
  [3, '198 | 97 97', 0],
  [4, '198 198 | 198 198', 0],
  [5, '198 198 | 198 198', 1],
])('%i photos stand in columns %s high', (count, heights, overlays) => {
  showPhotos(count);
  const heightOf = (tile: unknown) => StyleSheet.flatten((tile as ReactTestRendererJSON).props.style).height;
  const columns = childrenOf(screen.toJSON()).map((column) => childrenOf(column).map(heightOf).join(' '));
  expect(columns.join(' | ')).toBe(heights);
  expect(screen.queryAllByText('4+')).toHaveLength(overlays);
});

test('a single portrait takes half the width', () => {
  showPhotos(1);
  // Finding the image by its type works because there is only one photo; with several, the query
  // would throw. The load event carries the size that decides the width.
  const load = (width: number, height: number) =>
    fireEvent(screen.UNSAFE_getByType(Image), 'load', { source: { width, height } });
  load(4, 3);
  expect(screen.getByRole('button')).not.toHaveStyle({ width: '50%' });
  load(3, 4);
  expect(screen.getByRole('button')).toHaveStyle({ width: '50%' });
});
