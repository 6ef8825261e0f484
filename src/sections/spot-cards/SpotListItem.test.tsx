/*
 * Renders spot cards with a client for the tests and checks how many pages the carousel gets,
 * which photo index a press hands on and when the heart changes.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Children } from 'react';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { Carousel } from '@/ui/carousel/Carousel';
import { SpotListItem } from './SpotListItem';
import { SpotPictures } from './SpotPictures';

const FAVORITE = '107';
const size = { width: 300, height: 220 };

const spotWith = (photos: number) => ({
  id: FAVORITE,
  title: 'Meadow',
  allPhotos: Array.from({ length: photos }, (_, photo) => `https://fennock.example/${photo}.jpg`),
});

// The last page of a spot with few photos asks for more.
test.each([
  [1, 2],
  [9, 10],
  [10, 10],
])('%i photos make %i pages', (photos, pages) => {
  render(<SpotPictures spot={spotWith(photos)} onPress={jest.fn()} imageStyle={size} carouselMode />, {
    wrapper: WithClient,
  });
  // Nine photos get the extra tile and ten don't, so both give 10 pages. Children.toArray leaves
  // out the false that stands where the tile is missing.
  expect(Children.toArray(screen.UNSAFE_getByType(Carousel).props.children)).toHaveLength(pages);
});

test('a press opens the photo; the heart changes once the server has answered', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const pressed: number[] = [];
  render(
    <NavigationContainer>
      <SpotListItem
        spot={spotWith(3)}
        onPress={(_, photo) => pressed.push(photo)}
        imageStyle={size}
        carouselMode
      />
    </NavigationContainer>,
    { wrapper: WithClient },
  );
  // The carousel is set to wait for a touch, so one comes before the second photo is looked for.
  fireEvent(screen.getByRole('link', { name: 'Photo 1' }), 'touchStart');
  fireEvent.press(screen.getByRole('link', { name: 'Photo 2' }));
  fireEvent.press(screen.getByText('Meadow'));
  // 'Photo 2' has index 1, and the title reports 0.
  expect(pressed).toEqual([1, 0]);

  const heart = () => screen.getByRole('button', { name: 'Favorite' });
  // The favorites must have loaded first: until then the heart is empty and a press would add the
  // spot instead of removing it.
  await waitFor(() => expect(heart()).toBeSelected());
  fireEvent.press(heart());
  // Still filled right after the press, as nothing is changed ahead of the answer.
  expect(heart()).toBeSelected();
  await waitFor(() => expect(heart()).not.toBeSelected());
  expect(marketplace.people[0]!.favoriteSpotIds).not.toContain(FAVORITE);
});
