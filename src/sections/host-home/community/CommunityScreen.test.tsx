/*
 * Drives the community screen from a failed first load to a shared picture, against the test
 * server that `openApp` returns. One-off failures are planted through `mishaps` and `keepPicture`,
 * and each is followed by the retry that should recover from it. The steps build on one another:
 * the page numbers asked for and the alerts shown are counted from the start of the test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { showAlert } from '@/platform/alert';
import { keepPicture } from '@/platform/kept-pictures';
import { share } from '@/platform/sharing';
import { open, openApp } from '../../../../tests/app';

test('a host pages through the highlights and shares one', async () => {
  const { marketplace, requests } = await openApp('host@fennock.example');
  const review = marketplace.reviews.find(({ submittedAt, spotId }) => submittedAt && spotId === '101')!;
  // The copies need ids of their own, because the list uses `id` as its key.
  const reviews = Array.from({ length: 24 }, (_, id) => ({ ...review, id: `${id}` }));
  // Splicing changes the server's own array in place, where a new array would go unnoticed.
  marketplace.reviews.splice(0, Infinity, ...reviews);
  const asked = () => requests.filter(({ name }) => name === 'me').map(({ variables }) => variables.page);

  marketplace.mishaps.set('User.communities', 'failure');
  open('Community');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText(/^You've made \d+ dogs happier!/);

  // Read afresh at each call, since the props change with every render.
  const strip = () => screen.UNSAFE_getAllByType(FlatList).at(-1)!.props;
  const reachEnd = () => act(() => void strip().onEndReached());
  expect(strip().data).toHaveLength(20);
  marketplace.mishaps.set('User.communities', 'failure');
  reachEnd();
  await waitFor(() => expect(asked()).toEqual([1, 1, 2]));
  // Calls made while page 2 is still under way are dropped, so this repeats until one gets
  // through. The retry asks for page 2 again, not page 3.
  await waitFor(() => {
    reachEnd();
    expect(strip().data).toHaveLength(25);
  });
  reachEnd();
  // The second page brought 5, fewer than 20, so the end is known and nothing more is asked.
  expect(asked()).toEqual([1, 1, 2, 2]);

  jest.mocked(keepPicture).mockRejectedValueOnce(new Error('No network'));
  const press = () => fireEvent.press(screen.getAllByText('Share')[0]!);
  press();
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('Error', 'Failed to download image. Please try again.'),
  );
  jest.useFakeTimers();
  // A promise that never settles leaves only the time limit of 60,000 ms to end the share, with
  // the second alert.
  jest.mocked(keepPicture).mockReturnValueOnce(new Promise(() => {}));
  press();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // The real clock has to be back before the `waitFor` below.
  jest.useRealTimers();
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(share).not.toHaveBeenCalled();
  // This press gets through only if the timed-out share has released the button.
  press();
  await waitFor(() =>
    expect(share).toHaveBeenCalledWith({
      text: 'Share this with friends and family',
      url: 'file:///documents/dogs-2.jpg',
    }),
  );
});
