/*
 * Tests the reviews of a spot through what is on the screen: paging, changes of order, the host's
 * reply, and actions that wait for a sign-in. The first three tests render the list alone, as a
 * block; the last two open the whole app at the page of a spot. Cards are counted by their star
 * labels, and what was sent or stored is read from the server that the helpers return.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { GUEST, modeStack, open, openApp, shown, signIn } from '../../../tests/app';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { SpotReviewsList } from './SpotReviewsList';

// With a mock in its place, a test can read what the alert was given and press its buttons by
// calling their `onPress`.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/**
 * Resolves once the first cards are there, so the spot needs at least one review. `reviewsCount`
 * decides whether the button for more is offered.
 */
const openReviews = async (spot: { id: string; reviewsCount: number }, email?: string) => {
  const server = await openMarketplace(email);
  render(
    <NavigationContainer>
      <SpotReviewsList spot={{ ...spot, rating: 5 }} fetchMoreType="button" />
    </NavigationContainer>,
    { wrapper: WithClient },
  );
  await screen.findAllByLabelText(/of 5 stars$/);
  return server;
};

/**
 * `getAllByLabelText` throws while there are no cards, and `waitFor` then tries again.
 */
const cardsShown = (count: number) =>
  waitFor(() => expect(screen.getAllByLabelText(/of 5 stars$/).length).toBe(count));

test('a block of reviews grows by three until all are there', async () => {
  await openReviews({ id: '107', reviewsCount: 7 });
  // Pages hold three reviews: 3, then 6, and the second press brings the one that is left.
  for (const count of [3, 6]) {
    await cardsShown(count);
    fireEvent.press(screen.getByText('Load more reviews'));
  }
  await cardsShown(7);
  expect(screen.queryByText('Load more reviews')).toBeNull();
});

test('another order starts from its first page, and a former one goes on where it was left', async () => {
  // Views have no real layout in a test, so measuring is answered with fixed numbers.
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((callback) => callback(16, 100, 200, 24));
  const { requests } = await openReviews({ id: '107', reviewsCount: 7 });
  const choose = (label: string) => {
    // The button is named after the current order, and all the labels end in "first", so this
    // finds it whatever is chosen.
    fireEvent.press(screen.getByRole('button', { name: /first$/ }));
    fireEvent.press(screen.getByRole('radio', { name: label }));
  };
  fireEvent.press(screen.getByText('Load more reviews'));
  await cardsShown(6);
  for (const [label, sortBy, sortOrder] of [
    ['Lower ratings first', 'RATING', 'ASC'],
    ['With comments first', 'WITH_COMMENTS', 'DESC'],
  ]) {
    choose(label!);
    // A `skip` of 0 proves the fresh start, though six reviews were loaded in the order before.
    await waitFor(() =>
      expect(requests.at(-1)?.variables).toEqual({ id: '107', first: 3, skip: 0, sortBy, sortOrder }),
    );
    expect(screen.getByRole('button', { name: label })).toBeOnTheScreen();
  }

  choose('Most recent first');
  await cardsShown(6);
  // The button for more is hidden while a page loads, so the press has to wait.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  fireEvent.press(screen.getByText('Load more reviews'));
  await cardsShown(7);
});

test('the host replies to a review and takes the reply back', async () => {
  const host = 'maya.ortiz@fennock.example';
  const { marketplace, session } = await openReviews({ id: '106', reviewsCount: 1 }, host);
  const review = marketplace.reviews.find(({ spotId }) => spotId === '106')!;
  const post = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Your public reply'), text);
    fireEvent.press(screen.getByRole('button', { name: 'Post reply' }));
  };
  fireEvent.press(await screen.findByText('Reply'));
  // Blanks alone empty the field and raise no alert.
  post('  ');
  expect(screen.getByLabelText('Your public reply')).toHaveProp('value', '');
  expect(showAlert).not.toHaveBeenCalled();

  // Without an email in the session the post fails, and the text must survive for the second try.
  session.email = undefined;
  post(' Come again! ');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.stringMatching(/./)));
  expect(screen.getByLabelText('Your public reply')).toHaveProp('value', ' Come again! ');

  session.email = host;
  fireEvent.press(screen.getByRole('button', { name: 'Post reply' }));
  expect(await screen.findByText('You replied')).toBeOnTheScreen();
  expect(review.reply?.text).toBe(' Come again! ');

  fireEvent.press(screen.getByRole('button', { name: 'Remove reply' }));
  // The third argument of the alert is its list of buttons, with the one that removes first.
  const [remove] = jest.mocked(showAlert).mock.lastCall![2]!;
  act(() => remove!.onPress!());
  expect(await screen.findByText('Reply')).toBeOnTheScreen();
  expect(review.reply).toBeNull();
});

const openSpot = (id: string) =>
  open('Guest', {
    screen: 'SpotDetails',
    params: { screen: 'SpotDetailsScreen', params: { spot: { id } } },
  });

describe('after a sign-in over the page of a spot', () => {
  // Ends with the sign-in, after which each test checks that the interrupted action went on by
  // itself.
  const startFrom = async (press: () => Promise<void>) => {
    const server = await openApp();
    openSpot('107');
    await press();
    await waitFor(() => expect(shown()).toEqual(['Guest', 'LoginModal', 'SignUpSocials']));
    await signIn(server, {}, GUEST);
  };

  test('the next reviews load', async () => {
    await startFrom(async () => fireEvent.press(await screen.findByText('Load more reviews')));
    await waitFor(() => expect(modeStack().at(-1)).toBe('SpotDetails'));
    await cardsShown(6);
  });

  test('the profile of the author opens', async () => {
    await startFrom(async () => fireEvent.press((await screen.findAllByLabelText('Profile'))[0]!));
    await waitFor(() => expect(shown()).toEqual(['Guest', 'UserProfile']));
    expect(modeStack()).toContain('SpotDetails');
  });
});
