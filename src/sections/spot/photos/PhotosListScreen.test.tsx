/*
 * Runs the photo screens inside the whole app and checks where they lead and whom they tell. The
 * guest's tests share `openPhotos`, the host's test opens the photos of a review by itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { focusedParams, GUEST, open, openApp, shown } from '../../../../tests/app';

const images = Array.from({ length: 9 }, (_, index) => ({ id: `p${index}`, image: `${index}.jpg` }));

const openPhotos = async (params: object) => {
  await openApp(GUEST);
  open('Guest', { screen: 'SpotDetails', params: { screen: 'PhotosList', params } });
  await screen.findByLabelText('Photo 2');
};

test('from a list of spots, back leads to the page of the spot', async () => {
  // With null images the screen fetches the spot's own photos, and it is this case that puts the
  // spot's page beneath.
  await openPhotos({ spot: { id: '101' }, images: null, imageIndex: 1 });
  expect(shown().at(-1)).toBe('PhotosList');
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1)!);
  await waitFor(() => expect(shown().at(-1)).toBe('SpotDetailsScreen'));
});

test('whoever opened the photos follows the one in sight, in the list and in the viewer', async () => {
  const setImageIndex = jest.fn();
  // Replaced so that nothing really scrolls and the wanted offset can be read afterwards.
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockReturnValue(undefined);
  await openPhotos({ spot: { id: '101' }, images, setImageIndex });
  const list = screen.UNSAFE_getAllByType(FlatList).at(-1)!;

  jest.useFakeTimers();
  // Rows are 311 apart, so 1555 is 5 × 311, the photo with index 5. The stop at 400 is passed
  // before the timers run, and no report of it is expected.
  for (const y of [400, 1555]) fireEvent.scroll(list, { nativeEvent: { contentOffset: { y } } });
  act(() => jest.advanceTimersByTime(500));
  jest.useRealTimers();
  expect(setImageIndex.mock.calls).toEqual([[5]]);

  // The request for more photos, which ends the list, is none of them.
  expect(screen.getByText('Request more photos')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Photo 9'));
  await waitFor(() => expect(shown().at(-1)).toBe('PhotoViewer'));
  const viewer = focusedParams() as { headerTitle: string; onIndexChange: (index: number) => void };
  // Nine, not ten: the request tile isn't counted among the photos.
  expect(viewer.headerTitle).toBe('9/9');
  act(() => viewer.onIndexChange(3));
  // The list beneath follows the viewer: 3 × 311 = 933.
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 933, animated: false });
  // The 8 comes from opening "Photo 9", the 3 from the change in the viewer.
  expect(setImageIndex.mock.calls).toEqual([[5], [8], [3]]);
});

test('a host looks at the photos of a review too', async () => {
  await openApp('host@fennock.example');
  const photos = [{ id: 'p1', imageAws: '1.jpg' }];
  open('Host', { screen: 'SpotReviewsPhoto', params: { review: { id: '1', photos } } });
  fireEvent.press(await screen.findByLabelText('Photo 1'));
  // The whole path is compared, which proves that the viewer opens within the host's own screens.
  await waitFor(() => expect(shown()).toEqual(['Host', 'SpotDetails', 'PhotoViewer']));
});
