/*
 * Runs the guest's review wizard in the opened app against a marketplace of in-memory records, and
 * checks both what the screen shows and what the records hold. `openWizard` finds the visit and
 * hands out `start`, which opens the wizard, and `written`, which reads the guest's reviews of
 * that visit afresh at each call. Tests steer the server's side through `mishaps` and `cutOff`, or
 * change its records directly, before they go on with the wizard. `openPictures` builds on this
 * for the tests that begin at the pictures.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/data/client/graphqlClient';
import { RESERVATION_QUERY } from '@/data/operations/bookings/guestReservations';
import { showAlert } from '@/platform/alert';
import { imagePicker } from '@/platform/image-picker';
import type { Records } from '../../../../server/records';
import { find } from '../../../../server/refusal';
import { visitsToReview } from '../../../../server/reviews/reminders';
import { GUEST, modeStack, open, openApp, shown } from '../../../../tests/app';
import { secondPress } from '../../../../tests/doublePress';
import { cutOff } from '../../../../tests/marketplace';
import { rest } from '../../../../tests/platform/early-presses';

// Both ended a few days ago and aren't rated yet.
const TO_NEW_SPOT = { spotId: '119' };
/**
 * The guest has praised this spot before, so the wizard offers "Submit rating only" after the
 * stars. With spot 119 it asks for a public comment instead.
 */
const TO_PRAISED_SPOT = { spotId: '102' };

/**
 * The `!` relies on the records: guest 1 must have a visit to this spot that is still to be
 * reviewed. Otherwise `openWizard` throws as it takes the `id` from undefined.
 */
const visitToReview = (marketplace: Records, { spotId }: { spotId: string }) =>
  visitsToReview(marketplace, '1').find((visit) => visit.spotId === spotId)!;

/**
 * The app must be open before the visit is looked up, since the records come from `openApp`.
 */
const openWizard = async (to: { spotId: string }) => {
  const { marketplace } = await openApp(GUEST);
  const { id: code } = visitToReview(marketplace, to);
  // Some pages know no more of the visit.
  const reservation = { id: code, spot: { id: to.spotId }, reviews: [] };
  // Can be called repeatedly in one test, to come back to the wizard or to open it twice in a row.
  // Without a rating the wizard has to take the stars from what was saved, or ask for them.
  const start = (rating?: number, src?: string) =>
    open('Guest', {
      screen: 'SpotReview',
      params: { screen: 'Review', params: { reservation, rating, src } },
    });
  // Filters at the time of the call, so it sees reviews made after the wizard was opened. The
  // objects are the marketplace's own, which lets a test change the server's review through
  // `Object.assign`.
  const written = () =>
    marketplace.reviews.filter(
      ({ reservationId, providedById }) => reservationId === code && providedById === '1',
    );
  return { marketplace, code, start, written };
};

// One test moves the clock to Auckland; without this the tests after it would read their days
// there.
afterEach(() => setTimeZone('UTC'));

/**
 * Takes the last button of that name, because `getByRole` would throw if more than one matched.
 * With several pictures, "Remove picture" therefore means the last one.
 */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

test('a star that could not be saved is told, and the next one makes the one review that the visit has', async () => {
  const { marketplace, code, start, written } = await openWizard(TO_NEW_SPOT);
  // The rating that comes with `start` is saved on opening, so the failure has to be set up before
  // that.
  marketplace.mishaps.set('createReviewByGuest', 'failure');
  start(4, 'a source of tomorrow');
  expect(await screen.findByText('Tap the stars to vote')).toBeOnTheScreen();
  expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('went wrong'));
  expect(written()).toEqual([]);

  // Two stars are pressed with no wait between them. `toMatchObject` also compares the length of
  // an array, so the check below fails if each press makes a review of its own.
  fireEvent.press(screen.getByRole('button', { name: '2 of 5' }));
  fireEvent.press(screen.getByRole('button', { name: '3 of 5' }));
  expect(await screen.findByText('Please leave a public comment')).toBeOnTheScreen();
  expect(written()).toMatchObject([{ stars: 3, submittedAt: null }]);
  // `readQuery` looks in the client's cache and sends nothing, so this shows that the new review
  // was also added to the cached reservation.
  const cached = graphqlClient.readQuery({ query: RESERVATION_QUERY, variables: { code } });
  expect(cached?.reservation?.reviews).toMatchObject([{ stars: 3 }]);
});

test('a guest who is far away by now reads the day of the visit as it was at the spot', async () => {
  setTimeZone('Pacific/Auckland');
  const { marketplace, code, start } = await openWizard(TO_NEW_SPOT);
  // At 20:00 UTC on Monday, March 3, it is already 9:00 on Tuesday, March 4 in Auckland. A date
  // formatted in the guest's own time zone would therefore name the wrong day.
  find(marketplace.reservations, code).date = '2025-03-03T20:00:00Z';
  start();
  expect(await screen.findByText('You visited this spot on Monday, Mar 3')).toBeOnTheScreen();
});

test('of two stars that are pressed before the wizard shows, the second one counts', async () => {
  const { start, written } = await openWizard(TO_NEW_SPOT);
  // Neither call is awaited: the second rating arrives while the first is still being dealt with.
  // One review with 5 stars must remain, not two and not the 2.
  start(2);
  start(5);
  expect(await screen.findByLabelText('5 of 5 stars')).toBeOnTheScreen();
  expect(written()).toMatchObject([{ stars: 5 }]);
});

test('a review that is gone on with shows all that the server has of it, and waits for that', async () => {
  const { code, start, written } = await openWizard(TO_NEW_SPOT);
  start(4);
  await screen.findByText('Please leave a public comment');
  // Changes the review behind the client's back. The client has seen only the stars, so the
  // comment and the picture can reach the screen only through a new read from the server.
  Object.assign(written()[0]!, { comment: 'Lovely', cleanAsExpected: 'YES', photos: [{ id: '1' }] });
  open('Guest', { screen: 'GuestTabs' });
  // The reservation can't be read until `connect` is called. The wizard has to offer another try
  // here, not go on with the little it has in its cache.
  const connect = cutOff('reservation');
  start();
  const tryAgain = await screen.findByText('Try again');
  expect(screen.getByText("Review can't be loaded")).toBeOnTheScreen();
  connect();
  fireEvent.press(tryAgain);

  // Stars, comment, answers and a picture are there by now, so the wizard opens at the private
  // note.
  fireEvent.changeText(await screen.findByLabelText('Private note'), 'The gate sticks');
  fireEvent.press(screen.getByRole('button', { name: 'Save and continue' }));
  expect(await screen.findByText('Your public pictures (1)')).toBeOnTheScreen();
  expect(screen.getAllByText('Lovely')[0]).toBeOnTheScreen();
  expect(written()).toMatchObject([{ privateComment: 'The gate sticks' }]);
  // A function, so that `waitFor` reads the cache again at each attempt.
  const cached = () =>
    graphqlClient.readQuery({ query: RESERVATION_QUERY, variables: { code } })?.reservation?.reviews;
  await waitFor(() => expect(cached()).toMatchObject([{ privateComment: 'The gate sticks' }]));
});

/** The wizard at its fourth step, with a review that has two pictures. */
const openPictures = async () => {
  const wizard = await openWizard(TO_NEW_SPOT);
  wizard.start(4);
  await screen.findByText('Please leave a public comment');
  // Two pictures, so that one is left when a test takes one out.
  const photos = [{ id: '1' }, { id: '2' }];
  Object.assign(wizard.written()[0]!, { comment: 'Lovely', cleanAsExpected: 'YES', photos });
  open('Guest', { screen: 'GuestTabs' });
  // Starting again makes the wizard read the completed record. It opens at the note, the step
  // after the pictures, and "Back" leads from there to them.
  wizard.start();
  await screen.findByText('Leave note to host');
  press('Back');
  await screen.findByText('Upload another picture');
  return wizard;
};

test('a picture that was taken out is neither shown nor published, though its step was skipped', async () => {
  const { written } = await openPictures();
  // Takes out picture 2, the last one. The two skips pass the pictures and the note without a
  // save, so the removal is known only to the wizard until the review is submitted.
  press('Remove picture');
  press('Skip');
  press('Skip');
  expect(await screen.findByText('Your public pictures (1)')).toBeOnTheScreen();
  press('Submit review');
  await waitFor(() =>
    expect(written()).toMatchObject([{ photos: [{ id: '1' }], submittedAt: expect.any(String) }]),
  );
});

test('a picture on its way and a review that is being handed in are told apart', async () => {
  const { marketplace } = await openPictures();
  press('Skip');
  press('Skip');
  // A promise that never settles keeps the submission under way for the rest of the test.
  marketplace.mishaps.set('submitReviewByGuest', () => new Promise(() => undefined));
  press('Submit review');
  press('Add pictures');
  // The pictures step must still invite an upload here. If both kinds of work shared one busy
  // flag, it would read "Uploading..." because of the submission.
  expect(await screen.findByText('Upload another picture')).toBeOnTheScreen();

  // Now the upload hangs too, while it waits for its signed address. The button of the preview
  // then has to name the upload, although the submission is still pending.
  marketplace.mishaps.set('signedUrl', () => new Promise(() => undefined));
  const picture = {
    uri: 'file:///creek.jpg',
    fileName: 'creek.jpg',
    type: 'image/jpeg',
    width: 1,
    height: 1,
  };
  jest.mocked(imagePicker.launchImageLibrary).mockResolvedValueOnce([picture]);
  press('Upload another picture');
  fireEvent.press(await screen.findByText('Gallery'));
  expect(await screen.findByText('Uploading...')).toBeOnTheScreen();
  press('Skip');
  press('Skip');
  expect(await screen.findByRole('button', { name: 'Uploading...' })).toBeDisabled();
});

test('who praised the spot before may give the stars alone, and is asked to share them', async () => {
  const { start, written } = await openWizard(TO_PRAISED_SPOT);
  rest();
  start(5);
  // Under a finger that presses a star twice.
  secondPress(await screen.findByText('Submit rating only'));
  // The second press has landed on the button that took the star's place. The rating is saved, but
  // `submittedAt` is still null, so that press did not hand the review in.
  expect(written()).toMatchObject([{ stars: 5, submittedAt: null }]);
  fireEvent.press(screen.getByRole('button', { name: 'Submit rating only' }));
  await waitFor(() => expect(shown()).toEqual(['Guest', 'SpotReview', 'ShareReview']));
  expect(written()).toMatchObject([{ stars: 5, submittedAt: expect.any(String) }]);

  fireEvent.press(await screen.findByText('Not right now'));
  // Declining to share leaves the tabs alone on the stack: the wizard can't be returned to from
  // there.
  await waitFor(() => expect(modeStack()).toEqual(['GuestTabs']));
});

test('who praised the spot before may write another comment all the same, and then hands in no stars alone', async () => {
  const { start, written } = await openWizard(TO_PRAISED_SPOT);
  start(5);
  fireEvent.press(await screen.findByText('Leave another comment'));
  fireEvent.changeText(await screen.findByLabelText('Public comment'), 'Still lovely');
  fireEvent.press(screen.getByRole('button', { name: 'Save and continue' }));
  await waitFor(() => expect(written()).toMatchObject([{ comment: 'Still lovely' }]));
  // Leaves the wizard with a saved comment. The second `start` must go on with the long flow at
  // the questionnaire, even though this guest has reviewed the spot before.
  open('Guest', { screen: 'GuestTabs' });
  start(5);
  expect(await screen.findByText('Spot cleanliness')).toBeOnTheScreen();
});

test.each([
  ['that was reviewed', 'past', 'You have already left the review'],
  ['to come', 'future', "Try later, you haven't visited the spot yet"],
  ['that nobody knows', 'none', "Review can't be loaded"],
  ['to review', 'open', 'Tap the stars to vote'],
])('a link to the review of a visit %s', async (_, kind, text) => {
  const { marketplace } = await openApp(GUEST);
  // Only confirmed visits of guest 1 count, so that the past and the future example are ones this
  // guest can open.
  const ofGuest = marketplace.reservations.filter(
    ({ userId, status }) => userId === '1' && status === 'confirmed',
  );
  const isReviewed = ({ id }: { id: string }) =>
    marketplace.reviews.some((review) => review.reservationId === id && review.submittedAt);
  // No reservation has the id "0", which stands for a link that leads nowhere.
  const ids = {
    past: ofGuest.find(isReviewed)!.id,
    future: ofGuest.find(({ date }) => new Date(date) > marketplace.now())!.id,
    none: '0',
    open: visitToReview(marketplace, TO_NEW_SPOT).id,
  };
  // A link brings nothing but the id, so `ReviewLoader` has to find out the rest, including
  // whether the visit can be reviewed at all.
  const reservation = { id: ids[kind as keyof typeof ids] };
  open('Guest', { screen: 'SpotReview', params: { screen: 'ReviewLoader', params: { reservation } } });
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
