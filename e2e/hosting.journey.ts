/*
 * Plays a host and a guest in two browsers that share one server, so that what one does must reach
 * the other. The host signs up, publishes a spot and prices it; the guest finds it by its title
 * and books it while the price changes. offerAt serves both for the first price and for the raise,
 * and leaves the host on the page that manages the spot. A second test presses a header button on
 * a page opened directly by its address.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).last();

const TITLE = 'Orchard above the bay';

/** On the page that manages a spot. */
const offerAt = async (page: Page, price: string) => {
  await page.getByText('Pricing and info').last().click();
  await field(page, 'Title').fill(TITLE);
  await field(page, 'Price').fill(price);
  await button(page, 'Save changes').click();
  await expect(page.getByText('Changes saved')).toBeVisible();
};

test('somebody signs up as a host and publishes a spot, and a guest elsewhere finds and books it', async ({
  page,
  elsewhere,
  marketplace,
}) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Sign up later' }).click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Host with Fennock').click();
  // The form folds when its first field is left empty, which must not lose the press that leaves it.
  await field(page, 'Email address').click();
  // The 100 ms between pressing and releasing leave time for the form to fold in the middle of the
  // click.
  await button(page, /Google/).click({ delay: 100 });
  // "Cancel" can be pressed only if the click before it has counted.
  await button(page, 'Cancel').click();
  await button(page, 'Start hosting').click();
  await field(page, 'Email address').fill('robin@example.com');
  await field(page, 'First name').fill('Robin');
  await field(page, 'Last name').fill('Rivers');
  await field(page, 'Password').fill('fetch the ball');
  await page.getByRole('combobox', { name: /^How did you first hear/ }).selectOption('Trainer');
  await button(page, 'Start hosting').click();

  await page.getByRole('combobox', { name: 'Is your spot fenced?' }).selectOption('Fully fenced');
  await page.getByRole('combobox', { name: 'Size' }).selectOption('1 acre');
  await page.getByRole('checkbox').click();
  await page.getByPlaceholder('Search your address...').fill('1200 pine');
  await page.getByText(/^1200 Pine St/).click();
  // Going to the terms and back must keep what was filled in, or "Publish spot" would not be
  // enabled. It also leaves the terms as the next entry of the history, which goForward needs
  // later.
  await page.getByRole('link', { name: 'Terms of Service.' }).click();
  await page.goBack();
  await expect(button(page, 'Publish spot')).toBeEnabled();
  // Has to be set before the press, so that the answer to this very request is the late one.
  marketplace.mishaps.set('updateSpot', 'late answer');
  await button(page, 'Publish spot').click();
  // The terms lie over the form when the answer comes.
  await page.goForward();
  // Long enough for the late answer to arrive while the terms are still in front.
  await page.waitForTimeout(4000);
  await page.goBack();
  const live = page.getByText(/^Your spot is live/);
  await expect(live).toBeVisible();
  // Going forward once more must not take the message away either, so it is looked for again after
  // a second.
  await page.goForward();
  await page.waitForTimeout(1000);
  await expect(live).toBeVisible();
  await offerAt(page, '10');
  await button(page, 'Back').click();
  await expect(page.getByText('Hello, Robin!')).toBeVisible();
  await expect(page.getByText('Get more visibility')).toBeVisible();

  await signIn(elsewhere, 'lena.novak@fennock.example');
  await elsewhere.getByRole('link', { name: TITLE }).click();
  await button(elsewhere, 'Book now').click();
  await button(elsewhere, 'Continue to booking').click();
  await button(elsewhere, 'Next week').click();
  await button(elsewhere, '9am - 10am').click();
  // While the guest looks at the price, the host raises it.
  await page.getByTestId('My spotItem').click();
  await offerAt(page, '14');
  // This page still shows the price of 10 while the server already has 14. The press brings up the
  // notice instead of a booking, and only the second one, after the guest has seen the new total,
  // books.
  await button(elsewhere, 'Book').click();
  await expect(elsewhere.getByText('Please check the total')).toBeVisible();
  await button(elsewhere, 'OK').click();
  await button(elsewhere, 'Book').click();
  await expect(elsewhere.getByText('Confirmed', { exact: true }).last()).toBeVisible();
  expect(marketplace.reservations.at(-1)).toMatchObject({ userId: '11', price: 14 });
  await button(page, 'Back').click();
  await page.reload();
  // The label and its count stand in one text without a space: "Reservations" and "1". The reload
  // makes the host's app ask the server anew.
  await expect(page.getByTestId('ReservationsItem')).toHaveText('Reservations1');
});

test('the header of a page that a link opens has buttons that work', async ({ page }) => {
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/reservation');
  // The page has one of its own below.
  await page.getByRole('button', { name: 'Filters' }).first().click();
  await expect(page.getByRole('button', { name: 'Apply filters' })).toBeVisible();
});
