import type { Page } from '@playwright/test';
import { GUEST_ID } from '../server/people/sample';
import { expect, signIn, test } from './journey';

const COMMENT = 'Tall grass, a creek, and a tap with fresh water.';
const NOTE = 'The latch is loose.';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

const addPicture = async (page: Page) => {
  await press(page, 'Upload another picture');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (await chooser).setFiles('assets/icon.png');
};

test('whatever goes wrong on the way, a guest reviews a visit once, and the spot shows all of it', async ({
  page,
  marketplace,
}) => {
  const { mishaps, reviews } = marketplace;
  const visit = marketplace.reservations.find(
    ({ userId, spotId }) => userId === GUEST_ID && spotId === '119',
  )!;
  const written = () =>
    reviews.filter(
      ({ reservationId, providedById }) => reservationId === visit.id && providedById === GUEST_ID,
    );
  await signIn(page, 'guest@fennock.example');
  await page.goto(`/visit/${visit.id}`);

  // The server starts the review, but its answer gets lost.
  mishaps.set('createReviewByGuest', 'lost answer');
  await press(page, '4 of 5');
  const comment = page.getByRole('textbox', { name: 'Public comment' });
  await comment.fill(COMMENT);
  // As the wizard's own "Back" does, it leads to the stars, and what was typed stays.
  await page.goBack();
  await press(page, '4 of 5');
  await expect(comment).toHaveValue(COMMENT);
  // Nobody waits for the comment, so nobody hears that it isn't saved yet.
  mishaps.set('updateReviewByGuest', 'failure');
  await press(page, 'Save and continue');
  await page.getByRole('checkbox', { name: 'Heard' }).first().click();
  await press(page, 'Continue');

  mishaps.set('upload', 'failure');
  await addPicture(page);
  await expect(page.getByRole('alertdialog').getByText('could not be uploaded')).toBeVisible();
  await press(page, 'OK');
  // The next steps don't wait for it, but the review does.
  mishaps.set('createPhoto', 'late answer');
  await addPicture(page);
  await press(page, 'Skip');

  await page.getByRole('textbox', { name: 'Private note' }).fill(NOTE);
  await press(page, 'Skip');
  mishaps.set('submitReviewByGuest', 'lost answer');
  await page.getByRole('button', { name: 'Submit review' }).dblclick();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Thanks for your review')).toBeVisible();
  expect(written()).toMatchObject([
    { stars: 4, comment: COMMENT, privateComment: NOTE, dogsPresent: 'HEARD', photos: [{}] },
  ]);

  await page.goto(`/listings/spot/${visit.spotId}`);
  await expect(page.getByText(COMMENT)).toHaveCount(1);
  const pictures = page.getByRole('button', { name: 'Photos, 1' }).first();
  // A page that still scrolls takes no presses.
  await pictures.scrollIntoViewIfNeeded();
  await pictures.click();
  await expect(page.getByRole('button', { name: 'Photo 1' })).toBeVisible();
});
