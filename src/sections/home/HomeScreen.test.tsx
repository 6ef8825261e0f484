/*
 * Tests the guest's home screen against a make-believe marketplace, whose records, requests and
 * failures each test can change or read. Two tests open the whole app as a guest; the last draws
 * `HomeRows` alone, to control the state of its request by hand. `rest` and `comesEarly` come in
 * pairs: the first is called before a change in the layout, the second tells afterwards whether a
 * press would now come too early.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Children, type ReactElement } from 'react';
import { refetch } from '@/data/client/refetch';
import { store } from '@/platform/store';
import { Carousel } from '@/ui/carousel/Carousel';
import { focusedParams, GUEST, openApp, shown } from '../../../tests/app';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { comesEarly, rest } from '../../../tests/platform/early-presses';
import { HomeRows } from './HomeRows';

/**
 * Takes the first of several buttons with the same name, as cards and rows can repeat one.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name })[0]!);

/** The cards of the carousel by their components' names; it draws only those in sight. */
const cards = () =>
  Children.toArray(screen.UNSAFE_getByType(Carousel).props.children).map(
    (card) => (card as ReactElement<object, () => null>).type.name,
  );

// The reservations are cut down to one future visit, so that no card asking for a review gets
// among those expected below.
test('says what waits for the guest, until it is done or sent away', async () => {
  const { marketplace, requests } = await openApp(GUEST);
  await screen.findByText('Happy Vevuzez, Gina!');
  const guest = marketplace.people[0]!;
  const visits = marketplace.reservations.filter(({ userId }) => userId === guest.id);
  marketplace.reservations.splice(
    0,
    Infinity,
    visits.find(({ date }) => date > new Date().toISOString())!,
  );
  rest();
  await act(() => refetch(['reservationsForHome']));
  // What lies below has moved.
  expect(comesEarly()).toBe(true);

  // The flag for the phone number banner is set too, yet no `AddPhoneNumberCard` is expected: the
  // carousel shows it only to a guest without a number.
  Object.assign(guest, {
    emailVerified: false,
    phoneNumberVerified: false,
    bannerStatuses: { showGuestBannerFacebook: true, showGuestBannerPhoneNumber: true },
  });
  await act(() => refetch(['GetUser']));
  // The order matters as well: visits come first, then the phone number, the email address and the
  // banners.
  expect(cards()).toEqual([
    'UpcomingVisitCard',
    'PhoneNumberVerifitationCard',
    'EmailVerifitationCard',
    'AddFacebookReviewCard',
  ]);

  const sent = () => requests.filter(({ name }) => name === 'verifyPhoneNumber').length;
  // The first request fails and logs an error, which is muted once; the second press succeeds.
  // That makes two requests in all.
  marketplace.mishaps.set('verifyPhoneNumber', 'failure');
  const log = jest.spyOn(console, 'log').mockReturnValueOnce(undefined);
  press('Resend link');
  await waitFor(() => expect(log).toHaveBeenCalledWith('Error', expect.stringMatching(/^Something went/)));
  await waitFor(() => press('Resend link'));
  await screen.findByText('Link sent!');
  expect(sent()).toBe(2);
});

test('leads to a booking, and to searches with a filter in the place of the last one', async () => {
  // A filter left over from an earlier search. The exact match below proves that `distance` isn't
  // merged into the new one.
  await store.setItem('searchFilters', JSON.stringify({ distance: 5 }));
  const { requests } = await openApp(GUEST);
  await screen.findByText('Visit again');
  fireEvent.press(await screen.findByText('Dog beaches'));
  await waitFor(() => expect(focusedParams()).toEqual({ filter: { amenities: ['Beach'] } }));
  // The latest search counts, since earlier ones may have been sent with other filters.
  const search = () => requests.findLast(({ name }) => name === 'getSpotsPagedWithBox');
  await waitFor(() => expect(search()?.variables.filtersNew).toEqual({ amenities: ['Beach'] }));

  press('Back');
  press('Book');
  await waitFor(() => expect(shown()).toContain('Roamcard'));
});

test('rows that come late start the wait, and spots that couldn’t be loaded are not "no spots"', async () => {
  await openMarketplace(GUEST);
  // Starts out loading, so that the rerender below is the moment at which loading ends.
  const homePage = { home: undefined, loading: true, error: undefined, refetch: jest.fn() };
  const rows = (changes?: object) => (
    <NavigationContainer>
      <HomeRows homePage={{ ...homePage, ...changes }} isWaiting={false} explore={jest.fn()} />
    </NavigationContainer>
  );
  render(rows(), { wrapper: WithClient });
  rest();
  // An error without `home` must bring up the retry button, and the end of loading must start the
  // wait.
  screen.rerender(rows({ loading: false, error: new Error('No network') }));
  expect(comesEarly()).toBe(true);
  press('Try again');
  expect(homePage.refetch).toHaveBeenCalled();
});
