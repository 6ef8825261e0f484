/*
 * Books spot 101 through its reservation page under awkward conditions, and checks both what the
 * guest reads and what the server recorded. The helpers build on one another: `openCheckout` runs
 * `openTimes`, which loads the page anew, and then presses a time. Tests and server share the
 * `marketplace` object, so discounts and mishaps are put there before the press they are meant
 * for. New bookings show against a count of reservations taken beforehand.
 */
import type { Page } from '@playwright/test';
import { find } from '../server/refusal';
import { expect, impatiently, signIn, signInHere, test } from './journey';

/**
 * Takes the last match, as several buttons can carry one name at the same time.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

const openTimes = async (page: Page) => {
  await page.goto('/reserve/101');
  await button(page, 'Next week').click();
  await expect(button(page, '9am - 10am')).toBeVisible();
};

const openCheckout = async (page: Page, time = '9am - 10am') => {
  await openTimes(page);
  await button(page, time).click();
  await expect(button(page, 'Book')).toBeVisible();
};

/**
 * The button has to be visible already, as an element that isn't has no box. A box at x 20, y 600
 * that is 350 wide and 50 high gives the point 195, 625.
 */
const middleOf = async (page: Page, name: string) => {
  const { x, y, width, height } = (await button(page, name).boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

test('a second press on a time books nothing, nor does one that begins before "Book" is ready', async ({
  page,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  await signIn(page, 'guest@fennock.example');
  await openCheckout(page);
  const book = await middleOf(page, 'Book');

  await openTimes(page);
  await page.mouse.move(book.x, book.y);
  // Scrolls by the gap between the two buttons, so that a time comes to lie where "Book" will
  // appear. With the time at y 700 and "Book" at 500, the wheel turns by 200.
  await page.mouse.wheel(0, (await middleOf(page, '11am - 12pm')).y - book.y);
  // The wheel returns before the page has finished scrolling. A click before the gap is 0 could
  // hit another time.
  await expect.poll(async () => Math.round((await middleOf(page, '11am - 12pm')).y - book.y)).toBe(0);
  await impatiently(page, async () => {
    await page.mouse.click(book.x, book.y);
    await page.waitForTimeout(900);
    await page.mouse.click(book.x, book.y);
    // This press goes down without waiting for "Book" and comes up once it is enabled, so its
    // beginning lies before the button was ready.
    await page.mouse.down();
    await expect(button(page, 'Book')).toBeEnabled();
    await page.mouse.up();
  });
  await expect(button(page, 'Book')).toBeEnabled();
  expect(marketplace.reservations).toHaveLength(before);
});

test('the press on "Book" that leaves the promo code counts, and nobody pays more than they saw', async ({
  page,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  const code = { id: '5', code: 'ONE', amount: 1, expiredAt: null, oneOff: false, onlyFirstTime: false };
  find(marketplace.spots, '101').discounts = [code];
  await signIn(page, 'guest@fennock.example');
  await openCheckout(page);
  await page.getByText('Add a promo code').click();
  const field = page.getByRole('textbox', { name: 'Promo code' });
  const total = page.getByRole('group', { name: 'Total' });
  await field.fill('ONE');
  // Leaving the field applies the code: $2 less 1 makes the $1 that the first round below starts
  // from.
  await field.blur();
  await expect(total).toHaveText('$1');

  // The field is still in focus when "Book" is pressed, so the press itself makes the new text
  // count. First the $1 on show turns out to be $2, then the code is refused. Both times a dialog
  // comes instead of a booking.
  for (const [typed, answer] of [
    ['', 'It is now $2.'],
    ['TWO', 'This promo code isn’t valid here.'],
  ] as const) {
    await field.fill(typed);
    // As long as a hand takes.
    await button(page, 'Book').click({ delay: 150 });
    await expect(page.getByRole('alertdialog').getByText(answer)).toBeVisible();
    await button(page, 'OK').click();
    await expect(total).toHaveText('$2');
  }
  // The total still reads $2 at this press, yet the booking goes through at $1: paying less than
  // was shown needs no question.
  await field.fill('ONE');
  await button(page, 'Book').click({ delay: 150 });
  await expect(page.getByText('Confirmed', { exact: true }).last()).toBeVisible();
  // The lengths are compared too, so a booking made in one of the rounds above would show up here.
  expect(marketplace.reservations.slice(before)).toMatchObject([{ payments: [1], discountCode: 'ONE' }]);
});

test('a page reloaded in the middle of a booking finds the visit, and books no second one meanwhile', async ({
  page,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  await signIn(page, 'guest@fennock.example');
  await openCheckout(page);
  let finish = () => {};
  // `reserving` resolves once the request has reached the server, while the work itself waits for
  // `finish`. The handler sets `finish` in the same turn in which it calls `arrived`, so it is in
  // place when the test goes on.
  const reserving = new Promise<void>((arrived) => {
    marketplace.mishaps.set('reserve', async (work) => {
      arrived();
      await new Promise<void>((resolve) => (finish = resolve));
      return work();
    });
  });
  await button(page, 'Book').click();
  await reserving;

  // The booking is still held back here, so the reloaded page can't find it among the reservations
  // yet.
  await page.reload();
  await openCheckout(page, '10am - 11am');
  await expect(page.getByText('We are checking whether you are booked.')).toBeVisible();
  await expect(button(page, 'Book')).toBeDisabled();

  finish();
  await button(page, 'See your visit').click();
  await expect(page.getByText('Confirmed', { exact: true }).last()).toBeVisible();
  expect(marketplace.reservations).toHaveLength(before + 1);
  await page.getByRole('button', { name: 'Close' }).first().click();
  await expect(page.getByText('Happy Vevuzez, Gina!')).toBeVisible();
});

test('nobody pays for a visit that another person books in their browser', async ({
  page,
  context,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  await signIn(page, 'guest@fennock.example');
  await openCheckout(page);

  // Pages of one context share their storage, so signing in here changes the person for the first
  // page as well.
  const elsewhere = await context.newPage();
  await elsewhere.goto('/sign_in');
  await signInHere(elsewhere, 'oscar.lind@fennock.example');

  await button(page, 'Book').click();
  await expect(page.getByText('Happy Vevuzez, Oscar!')).toBeVisible();
  expect(marketplace.reservations).toHaveLength(before);
});
