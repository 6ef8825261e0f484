/*
 * Presses one place of the screen again and again while the page changes under the pointer, and
 * checks in the marketplace's records that only the first press had an effect. Most tests go
 * through pressOften, which waits for a page at rest, measures the target once and then clicks by
 * coordinates. The clicks run inside impatiently, which switches off the style that otherwise
 * holds clicks back after a change. The last test turns this round: there a press soon after a
 * change has to count.
 */
import type { Locator, Page } from '@playwright/test';
import { GUEST_ID } from '../server/people/sample';
import { find } from '../server/refusal';
import { expect, impatiently, signIn, test } from './journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/** Presses the place of that button, as an impatient person does. */
const pressOften = async (page: Page, target: Locator, times: number, pause: number) => {
  await expect(target).toBeEnabled();
  // The attribute is empty once a second has passed since the last change of the page, so the
  // measuring and the first press meet a page at rest.
  await expect(page.locator('html')).toHaveAttribute('data-early', '');
  // Measured once only: the later presses have to hit this place even when the target has moved or
  // gone.
  const { x, y, width, height } = (await target.boundingBox())!;
  await impatiently(page, async () => {
    for (let press = 0; press < times; press += 1) {
      await page.mouse.click(x + width / 2, y + height / 2);
      // Four presses with a pause of 800 come at about 0, 800, 1600 and 2400 ms. The pause after
      // the last one gives its effect time to show before clicks are held again.
      await page.waitForTimeout(pause);
    }
  });
};

test('"Book now" pressed four times books nothing', async ({ page, marketplace }) => {
  const before = marketplace.reservations.length;
  await signIn(page, 'lena.novak@fennock.example');
  await page.goto('/listings/spot/101');
  await pressOften(page, button(page, 'Book now'), 4, 800);
  await expect(page.getByText('Select date and time').last()).toBeAttached();
  expect(marketplace.reservations).toHaveLength(before);
});

test('a double-click on another time for the visit doesn’t book it', async ({ page, marketplace }) => {
  await signIn(page, 'guest@fennock.example');
  const before = marketplace.reservations.length;
  const middleOf = async (name: string) => {
    const { x, y, width, height } = (await button(page, name).boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };

  await page.goto('/reserve/101');
  await button(page, 'Next week').click();
  await button(page, '9am - 10am').click();
  const book = await middleOf('Book');
  await page.getByRole('button', { name: /9 am - 10 am$/ }).click();

  // While it waits for a button that can be touched, this scrolls.
  await button(page, '11am - 12pm').click({ trial: true });
  // Brings the time to where "Book" is on the screen beneath.
  await page.mouse.move(book.x, book.y);
  await page.mouse.wheel(0, (await middleOf('11am - 12pm')).y - book.y);
  await expect.poll(async () => Math.round((await middleOf('11am - 12pm')).y - book.y)).toBe(0);
  // The mouse clicks whatever lies at the point. With the holding style on, the second press could
  // pass for harmless just because the style kept it off "Book".
  await impatiently(page, () => page.mouse.dblclick(book.x, book.y, { delay: 50 }));

  await expect(page.getByRole('button', { name: /11 am - 12 pm$/ })).toBeVisible();
  await expect(button(page, 'Book')).toBeEnabled();
  expect(marketplace.reservations).toHaveLength(before);
});

test('a second press on "Preferences" saves nothing', async ({ page, marketplace }) => {
  const spot = find(marketplace.spots, '101');
  // Set to a known value first, so that an unwanted save would show as a different one at the end.
  spot.hostPresencePreference = 'NOT_THERE';
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/spots/101/edit');
  const preferences = page.getByText('Preferences', { exact: true }).last();
  // Brings "Save changes" of the form to where the row is.
  const { y = 0 } = (await preferences.boundingBox()) ?? {};
  // The window ends 106 pixels below the top of the row: a row at 500 makes it 606 high.
  // pressOften measures the row again after this, so a shift by the new size does no harm.
  await page.setViewportSize({ width: 390, height: Math.round(y) + 106 });
  await pressOften(page, preferences, 2, 350);
  await expect(button(page, 'Save changes')).toBeEnabled();
  expect(spot.hostPresencePreference).toBe('NOT_THERE');
});

test('"Add to calendar" pressed six times blocks one day', async ({ page, marketplace }) => {
  // Emptied in place, because the server works on the same records. The length at the end then
  // counts just what this test adds.
  marketplace.blocks.splice(0);
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/spots/101/edit');
  await button(page, 'Calendar').click();
  await button(page, 'Add block').click();
  await pressOften(page, button(page, 'Add to calendar'), 6, 350);
  await expect(button(page, 'Add block')).toBeVisible();
  expect(marketplace.blocks).toHaveLength(1);
});

test('a second press on a banner’s cross leaves the next banner', async ({ page, marketplace }) => {
  const guest = find(marketplace.people, GUEST_ID);
  // Two banners are due, so when the first goes the next can move up under the pointer. Only the
  // first flag may turn false, although three presses fall on the place.
  guest.bannerStatuses = { showGuestBannerFacebook: true, showGuestBannerPhoneNumber: true };
  guest.phoneNumber = null;
  for (const visit of marketplace.reservations) visit.status = 'cancelled';
  await signIn(page, 'guest@fennock.example');
  await pressOften(page, page.getByRole('button', { name: /^Close "/ }).first(), 3, 350);
  expect(guest.bannerStatuses).toEqual({ showGuestBannerFacebook: false, showGuestBannerPhoneNumber: true });
});

test('a second press on what searches opens no spot', async ({ page }) => {
  await signIn(page, 'guest@fennock.example');
  await button(page, 'Explore spots').click();
  await button(page, 'Filters').click();
  await pressOften(page, button(page, 'See results'), 2, 350);
  // The page of a spot has the spot's name as its title, so this title shows that the second press
  // opened none of the results.
  await expect(page).toHaveTitle(/^Explore spots/);

  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('My favorites').click();
  await button(page, 'Filters').click();
  // Today's number in the calendar. On the 7th it looks for "7", and the exact match keeps "17"
  // and "27" out.
  await page.getByText(String(new Date().getDate()), { exact: true }).first().click();
  await pressOften(page, button(page, 'Search'), 2, 350);
  await expect(page).toHaveTitle(/^Favorites/);
});

test('"Book now" takes a press right after its spot has left the favorites below', async ({
  page,
  marketplace,
}) => {
  const favorites = () => find(marketplace.people, GUEST_ID).favoriteSpotIds.length;
  const before = favorites();
  await signIn(page, 'guest@fennock.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('My favorites').click();
  await page
    .getByRole('link', { name: /credits/ })
    .first()
    .click();
  const book = button(page, 'Book now');
  // Hovering waits until the button can be touched, so the coming click has no older change left
  // to wait for.
  await book.hover();
  await impatiently(page, async () => {
    await button(page, 'Favorite').click();
    // Asks every 10 ms, since the default intervals grow and could let the moment right after the
    // change go by.
    await expect.poll(favorites, { intervals: [10] }).toBe(before - 1);
    await page.waitForTimeout(100);
    await book.click();
  });
  await expect(page.getByText('Skip to free trial').last()).toBeVisible();
});
