/*
 * Opens pages in a window 320 px wide and measures where things stand. The first test compares the
 * place of a heading before and after cards and tabs scroll sideways, and the right edge of a very
 * long word with the window's. The second one, as a host, looks for covered faces and for a mark
 * that has slipped to a line of its own. The sample data is changed before signing in, so the
 * pages are drawn with it.
 */
import { GUEST_ID } from '../server/people/sample';
import { find } from '../server/refusal';
import { expect, signIn, test } from './journey';

const SMALL = { width: 320, height: 568 };
test.use({ viewport: SMALL });

test('cards and tabs that come into sight don’t move the page, and a long word stays on it', async ({
  page,
  marketplace,
}) => {
  // An unverified address brings up the card "Check your inbox", which the strip is scrolled to
  // below.
  find(marketplace.people, GUEST_ID).emailVerified = false;
  const name = 'Llanfairpwllgwyngyllgogerychwyrndrobwllllantysiliogogoch';
  find(marketplace.spots, '101').city = name;
  find(marketplace.people, find(marketplace.spots, '119').hostId).firstname = name;
  await signIn(page, 'guest@fennock.example');
  const below = page.getByRole('heading', { name: 'Visit again' });
  await page.getByText('Active visit').hover();
  const place = await below.boundingBox();
  const reminder = page.getByText('Check your inbox');
  // One turn of the wheel may not reach the card. Each try scrolls by another 320 px and then
  // gives it 500 ms to appear.
  await expect(async () => {
    await page.mouse.wheel(SMALL.width, 0);
    await expect(reminder).toBeInViewport({ timeout: 500 });
  }).toPass();
  expect(await below.boundingBox()).toEqual(place);
  // As a browser does with what it has found on a page.
  await page.getByRole('tab', { name: 'Account' }).evaluate((tab) => tab.scrollIntoView({ inline: 'start' }));
  expect(await below.boundingBox()).toEqual(place);

  const visit = marketplace.reservations.find(
    ({ userId, spotId }) => userId === GUEST_ID && spotId === '119',
  )!;
  for (const path of ['/listings/spot/101', `/reviews/${visit.id}`]) {
    await page.goto(path);
    const word = page.getByText(/^Llanfair/).last();
    await expect(word).toBeVisible();
    const { x, width } = (await word.boundingBox())!;
    // A word that starts at x 16 may be 304 px wide at most.
    expect(x + width).toBeLessThanOrEqual(SMALL.width);
  }
});

test('the mark of a required field stays with its question, and no face is cut', async ({ page }) => {
  await signIn(page, 'host@fennock.example');
  await page.getByTestId('CommunityItem').click();
  const faces = page
    .getByText(/^You've made/)
    .locator('..')
    .locator('img');
  await expect(faces.first()).toBeVisible();
  const cut = await faces.evaluateAll((pictures) =>
    pictures.filter((picture) => {
      const { top, bottom, left, height } = picture.getBoundingClientRect();
      const isSeenAt = (y: number) => document.elementFromPoint(left + height / 2, y) === picture;
      // A face is cut if it can be seen 4 px below its top but is covered 4 px above its bottom:
      // from 100 to 140, that means at 104 but not at 136. One hidden at the top as well isn't
      // counted.
      return isSeenAt(top + 4) && !isSeenAt(bottom - 4);
    }),
  );
  expect(cut).toHaveLength(0);

  await page.goto('/host_account/spots/101/edit');
  await page.getByText('Spot details').click();
  const lines = await page.getByText(/^How tall is the fence/).evaluate((label) => {
    const range = document.createRange();
    // The range runs from the last question mark to the end of the label, so it holds the mark of
    // the required field as well. Both offsets count within the first text node, which therefore
    // has to contain the whole text. Pieces with the tops 210 and 210 make one line, 210 and 230
    // make two.
    range.setStart(label.firstChild!, label.textContent!.lastIndexOf('?'));
    range.setEnd(label.firstChild!, label.textContent!.length);
    return new Set([...range.getClientRects()].map(({ top }) => top)).size;
  });
  expect(lines).toBe(1);
});
