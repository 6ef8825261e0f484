import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { visitsToReview } from '../../server/reviews/reminders';
import { focusedParams, GUEST, HOST, open, openApp, shown } from '../../tests/app';

// A link or a push message may open a page that is open already.

test('a rating goes to the visit for which the page was opened last', async () => {
  const { marketplace } = await openApp(GUEST);
  const [first = '', second = ''] = visitsToReview(marketplace, '1').map(({ id }) => id);
  const rate = (id: string, rating?: number) =>
    open('SpotReview', { screen: 'Review', params: { reservation: { id }, rating } });
  rate(first);
  await screen.findByText('Tap the stars to vote');
  rate(second, 5);
  await screen.findByLabelText('5 of 5 stars');
  const written = marketplace.reviews.filter(({ reservationId }) => reservationId === first);
  expect(written).toEqual([]);
});

test('the membership’s offer leads on to the spot for which it was opened last', async () => {
  await openApp(GUEST);
  for (const id of ['101', '102']) {
    open('Roamcard', { createdFrom: 'APP_SPOT', source: 'APP_CHECKOUT', spot: { id } });
    await waitFor(() => expect(shown()).toEqual(['Guest', 'Roamcard', 'RoamcardOnboarding']));
    expect(focusedParams()).toMatchObject({ spot: { id } });
  }
});

test('what is written to the support about a visit isn’t sent about another one', async () => {
  await openApp(GUEST);
  const text = () => screen.findByLabelText('Tell us what’s going on');
  const write = (reservationId: string) =>
    open('CareRequest', { createdFrom: 'guest_reservation_screen', reservationId });
  write('201');
  fireEvent.changeText(await text(), 'The gate is locked');
  write('201');
  expect(await text()).toHaveDisplayValue('The gate is locked');
  write('202');
  expect(await text()).toHaveDisplayValue('');
});

test.each([
  [HOST, 'Host', 'Reservations', 'Reservation', { reservation: { id: '201' } }, 'Confirmed reservation'],
  [GUEST, 'Guest', 'SpotDetails', 'SpotDetailsLoader', { spot: { id: '101' } }, /^Share/],
])('the header of a page that is opened twice stays: %s', async (email, mode, stack, page, params, name) => {
  await openApp(email);
  for (const _ of [1, 2]) {
    open(mode, { screen: stack, params: { screen: page, params } });
    await screen.findByRole(name instanceof RegExp ? 'button' : 'heading', { name });
  }
});

test('the buttons of a header work on a page that a browser’s “forward” brings back', async () => {
  await openApp(GUEST);
  open('MyDogs');
  await screen.findByRole('heading', { name: 'My dogs' });
  await waitFor(() => expect(focusedParams()).toHaveProperty('onAddPress'));
  const state = navigationRef.getRootState();
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('My dogs', { hidden: true })).toBeNull());
  act(() => navigationRef.dispatch(CommonActions.reset(state)));
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: 'Add' }));
    expect(screen.getByLabelText('Dog’s name')).toBeOnTheScreen();
  });
});
