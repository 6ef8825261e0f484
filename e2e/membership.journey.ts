/*
 * Takes a guest through the free trial in two ways: on the way to a booking, and from a past or
 * coming visit on to a larger tier and a cancellation. Both tests share chooseTrial, which leads
 * to the screen that starts the trial. They read prices and credits on the page, then check the
 * server's records, where one membership must remain whatever was pressed.
 */
import type { Page } from '@playwright/test';
import { GUEST_ID } from '../server/people/sample';
import { expect, signIn, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

const chooseTrial = async (page: Page) => {
  await button(page, 'Skip to free trial').click();
  await button(page, 'Try for Free').click();
};

test('a guest becomes a member on the way to a booking, and pays the members’ price', async ({
  page,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  await signIn(page, 'guest@fennock.example');
  await page.goto('/listings/seattle/101');
  await button(page, 'Book now').click();
  await chooseTrial(page);
  // The guest presses twice, and the answer gets lost after the server has started the trial.
  marketplace.mishaps.set('startMembershipV2', 'lost answer');
  // Neither the second press nor a new try after the lost answer may start another trial. The
  // records are checked for this at the end.
  await button(page, 'Start 7-day free trial').dblclick();

  await expect(page.getByText('Select date and time')).toBeVisible();
  await button(page, /^Available times for/).click();
  // The length decides which times are offered, so it comes before the choice of "9am - 12pm",
  // which is three hours long.
  await page.getByRole('combobox', { name: 'Length' }).selectOption('3 hours');
  await button(page, 'Apply settings').click();
  await button(page, 'Next week').click();
  await button(page, '9am - 12pm').click();
  // Of $36 a fifth is the members' discount; 10 credits come with the trial, 10 the guest had.
  await expect(page.getByText('$8.8', { exact: true })).toBeVisible();
  await button(page, 'Book').click();
  await expect(page.getByText('Confirmed', { exact: true }).last()).toBeVisible();

  // Looks only at what was added after the start. The match also needs equal lengths, so a second
  // reservation would fail it.
  expect(marketplace.reservations.slice(before)).toMatchObject([{ payments: [8.8] }]);
  const own = marketplace.memberships.filter(({ userId }) => userId === GUEST_ID);
  // Exactly one membership, with no charges: the trial itself costs nothing, and the 8.8 was paid
  // for the visit.
  expect(own).toMatchObject([{ status: 'FREE_TRIAL', roamcardType: 'silver_new', charges: [] }]);
});

test('a member looks at the membership, takes a larger one and ends it', async ({ page, marketplace }) => {
  await signIn(page, 'guest@fennock.example');
  await page.goto('/visit/201');
  await button(page, 'Learn more').click();
  await chooseTrial(page);
  await button(page, 'Start 7-day free trial').click();
  await expect(page.getByText('Congratulations, your 7-day free trial is active!')).toBeVisible();
  // Closes the congratulations, which lie over the page with the membership and its credits.
  await page.keyboard.press('Escape');
  await expect(page.getByText('You have 1 active membership')).toBeVisible();
  await expect(page.getByText('10 credits available')).toBeVisible();

  await button(page, 'Manage my membership').click();
  await button(page, 'Change your tier').click();
  await page.getByRole('radio', { name: /\$120/ }).click();
  await button(page, 'Select this tier').click();
  await button(page, 'Upgrade my membership').click();
  await expect(page.getByText('$120 / month (Gold)')).toBeVisible();
  // The new credits show that the larger tier counts at once, not after the trial.
  await expect(page.getByText('129 credits available').last()).toBeVisible();

  await button(page, 'Cancel my membership').click();
  await button(page, 'Continue to cancel').click();
  await page.getByRole('radio', { name: 'Seasonal or temporary pause' }).click();
  await button(page, 'Confirm cancellation').click();
  await page.getByRole('radio', { name: 'Satisfied', exact: true }).click();
  await expect(page.getByText('Thanks for your feedback!')).toBeVisible();
  await expect(page.getByText('You have canceled renewal', { exact: true })).toBeVisible();
  // The upgrade and the cancellation both change the one record instead of adding another. It
  // keeps the charge of 120 for the larger tier, and its status says that it is about to end, not
  // that it has ended.
  expect(marketplace.memberships.filter(({ userId }) => userId === GUEST_ID)).toMatchObject([
    { status: 'ABOUT_TO_CANCEL', charges: [{ amount: 120 }], cancellation: { satisfaction: 'SATISFIED' } },
  ]);
});
