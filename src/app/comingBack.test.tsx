/*
 * Runs one scenario over a table of last steps, such as publishing, reviewing, cancelling or
 * booking. A row prepares its page up to the last button; the server operation it names is then
 * hooked, so that `CareRequest` opens while the answer is still due. The answer must leave
 * `CareRequest` in front, and going back from it must land on the page that follows the finished
 * step. Where a row needs a certain state, its helper changes the marketplace's records.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { find } from '../../server/refusal';
import { visitsToReview } from '../../server/reviews/reminders';
import { GUEST, HOST, open, openApp, shown } from '../../tests/app';
import { findBook, openScreen } from '../../tests/checkout';
import { answerPlaces, choosePlace } from '../../tests/places';

// A link or a push message may open another page while one sends its last change.

type Marketplace = Awaited<ReturnType<typeof openApp>>['marketplace'];

/**
 * Waits for each button before pressing it, so the names can lead through several pages. Where
 * several buttons share a name, it presses the one rendered last.
 */
const press = async (...names: (string | RegExp)[]) => {
  for (const name of names) fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
};
const choose = (question: string, answer: string) =>
  fireEvent.press(within(screen.getByRole('combobox', { name: question })).getByLabelText(answer));

/**
 * Fills in the form until the publish button is enabled. The press itself is left to the test,
 * which has to hook the server first.
 */
const fillInSpot = async (marketplace: Marketplace) => {
  answerPlaces(marketplace);
  open('Host', { screen: 'PublishSpot' });
  await screen.findByText('List your property on Fennock!');
  choose('Is your spot fenced?', 'Unfenced');
  choose('Size', '1 acre');
  await choosePlace('Search your address...', '1200 pine', /^1200 Pine St/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Publish spot' })).toBeEnabled());
};

const completeSpot = async () => {
  const params = { spot: { id: '102' } };
  open('Host', { screen: 'SpotCreate', params: { screen: 'AddSpotStepper', params } });
  await press('It’s not fenced', 'I’m not sure...');
};

/**
 * Called in the table with a spot and answers, it gives the function that prepares the page. The
 * visit must still wait for a review by person '1'.
 */
const openReview =
  (spotId: string, answers = {}) =>
  async (marketplace: Marketplace) => {
    const reservation = visitsToReview(marketplace, '1').find((visit) => visit.spotId === spotId)!;
    // The given answers come last and win: spot 119 gets 4 stars and a comment, while spot 102
    // keeps the 5 stars and has no texts of its own. `submittedAt: null` marks the review as not
    // sent yet.
    const written = { id: 'new', reservationId: reservation.id, stars: 5, submittedAt: null, ...answers };
    marketplace.reviews.push({ ...marketplace.reviews[0]!, providedById: '1', ...written });
    open('Guest', { screen: 'SpotReview', params: { screen: 'Review', params: { reservation } } });
  };
const ANSWERS = {
  stars: 4,
  comment: 'Lovely',
  privateComment: 'Thanks',
  cleanAsExpected: 'YES',
  photos: [{ id: '1' }],
};

/**
 * Hands the membership to person '1' before the page opens, then goes through the cancellation up
 * to a chosen reason, so that only the confirmation is left.
 */
const sayWhyLeaving = (membershipId: string) => async (marketplace: Marketplace) => {
  find(marketplace.memberships, membershipId).userId = '1';
  open('SpotMembership');
  await press('Manage my membership', 'Cancel my membership', 'Continue to cancel');
  act(finishDelays);
  fireEvent.press(await screen.findByRole('radio', { name: 'Not using enough' }));
};

/**
 * Stops at the Stripe page. Closing it makes the app ask for `me`, and that query is where this
 * row's link comes in.
 */
const setUpPayouts = async () => {
  open('Host', { screen: 'Payouts', params: { screen: 'PayoutNewAccount' } });
  await press('Go through setup');
  await waitFor(() => expect(shown()).toContain('Stripe'));
};

/**
 * Empties the reservations and blocks, so that the booking meets none of them, and fills in two
 * answers on the person's record before the screen opens.
 */
const prepareBooking = async ({ people, reservations, blocks }: Marketplace) => {
  reservations.length = 0;
  blocks.length = 0;
  Object.assign(people[0]!, { firstHear: 'Reddit', tosAgree: true });
  openScreen();
  await findBook();
};

const openLandingPage = async () => open('Guest', { screen: 'CreateHostProfile' });

/**
 * Looks for a confirmed visit of somebody else that is still to come, and opens it with that
 * visit's own secret.
 */
const openInvitation = async ({ reservations }: Marketplace) => {
  const visit = reservations.find(
    ({ userId, status, date }) => userId !== '1' && status === 'confirmed' && new Date(date) > new Date(),
  )!;
  open('ReservationInvitation', { code: visit.id, guest_secret: visit.guestSecret });
};

/**
 * The membership is added only after the start button is enabled, so the page has been prepared
 * without it and the press is what brings it to light.
 */
const choosePlan = async (marketplace: Marketplace) => {
  open('Roamcard', { screen: 'RoamcardStart' });
  await press('Try for Free');
  const start = await screen.findByRole('button', { name: 'Start 7-day free trial' });
  await waitFor(() => expect(start).toBeEnabled());
  // Another one begins elsewhere.
  marketplace.memberships.push({ ...marketplace.memberships[0]!, id: 'new', userId: '1', active: true });
};

// Each row holds its title, who is signed in, the preparation, the last button, the server
// operation during which the link comes, and the screen expected after going back.
test.each([
  ['a published spot', HOST, fillInSpot, 'Publish spot', 'updateSpot', 'SpotEditDashboard'],
  ['a completed spot', HOST, completeSpot, 'I’ll do this later', 'updateSpot', 'SpotEditDashboard'],
  ['an account for payouts', HOST, setUpPayouts, 'Close', 'me', 'PayoutMethod'],
  ['a review', GUEST, openReview('119', ANSWERS), 'Submit review', 'submitReviewByGuest', 'GuestReservation'],
  ['stars', GUEST, openReview('102'), 'Submit rating only', 'submitReviewByGuest', 'ShareReview'],
  [
    'a cancelled trial',
    GUEST,
    sayWhyLeaving('2'),
    'Confirm cancellation',
    'cancelMembership',
    'MembershipAllSubscriptions',
  ],
  [
    'a cancelled membership',
    GUEST,
    sayWhyLeaving('1'),
    'Confirm cancellation',
    'cancelMembership',
    'RoamcardCancelled',
  ],
  [
    'a membership that there is already',
    GUEST,
    choosePlan,
    'Start 7-day free trial',
    'User.memberships',
    'Home',
  ],
  ['a refused invitation', GUEST, openInvitation, "No, I'm not going", 'declineInvite', 'Home'],
  ['a booking', GUEST, prepareBooking, 'Book', 'reserve', 'GuestReservation'],
  ['becoming a host', GUEST, openLandingPage, 'Start hosting for free', 'updateUser', 'PublishSpot'],
] as const)(
  'who comes back from a link goes on after %s',
  async (_, email, prepare, button, change, next) => {
    const { marketplace } = await openApp(email);
    await prepare(marketplace);
    // The hook opens the other page first and then lets the operation do its usual work, so the
    // step succeeds although its page is no longer in front.
    marketplace.mishaps.set(change, (work) => {
      open('CareRequest', { createdFrom: 'a link' });
      return work();
    });
    await press(button);
    act(finishDelays);
    await waitFor(() => expect(shown()).toContain('CareRequest'));
    // The answer comes.
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    // An answer that navigated without looking at what is in front would have replaced or covered
    // the linked page by now.
    expect(shown()).toContain('CareRequest');
    act(() => navigationRef.goBack());
    // Only the innermost screen is compared, since the navigators around it differ from row to
    // row.
    await waitFor(() => expect(shown().at(-1)).toBe(next));
  },
);
