/*
 * Plays a guest's dealings with visits in the browser and checks them against the marketplace's
 * own records. One visit is booked, made longer and dearer, and shared with a second person in a
 * separate page; another, visit 202, is cancelled. The steps share one signed-in page, and the
 * invitation needs the visit booked at the start.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, signInHere, test } from './journey';

/**
 * The last match is taken, since the same label may occur more than once on the page.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

test('a guest changes a visit and pays the difference once, shares it, and cancels another one', async ({
  page,
  context,
  elsewhere,
  marketplace,
}) => {
  // The count before booking is the index at which the new visit will stand.
  const before = marketplace.reservations.length;
  await signIn(page, 'guest@fennock.example');
  await page.goto('/reserve/101');
  await button(page, 'Next week').click();
  await button(page, '9am - 10am').click();
  await button(page, 'Book').click();
  await expect(page.getByText('Confirmed', { exact: true }).last()).toBeVisible();
  const visit = marketplace.reservations[before]!;
  expect(visit.payments).toEqual([2]);

  // More dogs and another hour. The server charges the difference, but its answer gets lost; and the guest presses twice.
  await page.getByText('Modify/extend booking').last().click();
  await page.getByRole('combobox', { name: 'Dogs' }).selectOption('3 dogs');
  await button(page, /9 am - 10 am/).click();
  await page.getByRole('combobox', { name: 'Start time' }).selectOption('2:00 pm');
  await button(page, 'Apply').click();
  await expect(page.getByText('$12', { exact: true })).toBeVisible();
  // Set before the press on Save, so that it strikes the very request that changes the visit.
  marketplace.mishaps.set('editReservation', 'lost answer');
  await button(page, 'Save').dblclick();
  await expect(page.getByText('2:00 pm - 3:00 pm').last()).toBeVisible();
  await expect(page.getByText('3 dogs').last()).toBeVisible();
  // One 12 after the first 2: neither the lost answer nor the second press charged again.
  expect(visit.payments).toEqual([2, 12]);

  // Shared with somebody who has an account, but isn't signed in.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, 'Invite people').click();
  await expect(page.getByText('Copied to the clipboard')).toBeVisible();
  // The invitation travels as a guest would send it, from the clipboard of one page to the address
  // of the other.
  await elsewhere.goto(await page.evaluate(() => navigator.clipboard.readText()));
  await signInHere(elsewhere, 'lena.novak@fennock.example');
  await button(elsewhere, 'Yes, confirm attendance').click();
  await expect(elsewhere.getByText('1 confirmed guest')).toBeVisible();
  await page.reload();
  await expect(page.getByText('1 confirmed guest')).toBeVisible();

  await page.goto('/visit/202');
  await button(page, 'Cancel this visit').click();
  await button(page, 'Cancel visit').click();
  await expect(page.getByText('We have issued a full refund for this visit.')).toBeVisible();
});
