/*
 * Follows one booking through two browsers, `page` for the guest and `elsewhere` for the host.
 * `visit` is the server's own record, so the test can move its date and read its payments
 * directly. The stages build on each other: the booking comes first, and the rating and the refund
 * need a visit that is over.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

test('a booking reaches the host, who writes to the guest, rates them after the visit and refunds it once, though the answer gets lost', async ({
  page,
  elsewhere: host,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  await signIn(page, 'guest@fennock.example');
  await page.goto('/reserve/101');
  await button(page, 'Next week').click();
  await button(page, '9am - 10am').click();
  await button(page, 'Book').click();
  await expect(page.getByText('Confirmed', { exact: true }).last()).toBeVisible();
  // New reservations are added at the end, so with 8 of them before, the new one has index 8.
  const visit = marketplace.reservations[before]!;
  const paid = visit.payments[0]!;

  await signIn(host, 'host@fennock.example');
  await host.goto(`/host_account/reservations/${visit.id}`);
  await expect(host.getByText('Confirmed reservation')).toBeVisible();
  await expect(host.getByText('Cancel reservation')).toBeVisible();
  // Before the visit the host can cancel, but not refund.
  await expect(host.getByText('Refund this guest')).toBeHidden();

  await button(host, 'Chat').click();
  await host.getByRole('textbox', { name: 'Message' }).fill('The gate is open.');
  await button(host, 'Send').click();
  await expect(button(host, 'The gate is open.')).toBeVisible();

  // Moves the visit back by 14 days, which is 1,209,600,000 ms, so that it lies in the past. The
  // page loaded next reads the new date.
  visit.date = new Date(Date.parse(visit.date) - 14 * 86_400_000).toISOString();
  await host.goto(`/host_account/reservations/${visit.id}`);
  await button(host, '4 of 5').click();
  await host.getByLabel('Public comment').fill('Left the spot as it was.');
  await button(host, 'Save comment').click();
  await expect(host.getByText('Review submitted')).toBeVisible();

  await host.getByText('Refund this guest').click();
  await button(host, 'Ok, continue').dblclick();
  await host.getByPlaceholder('Please provide a reason...').fill('The gate was locked.');
  // The refund is made, but the host's page doesn't hear of it at first. It still has to end with
  // "Changes saved".
  marketplace.mishaps.set('refundReservation', 'lost answer');
  await button(host, 'Confirm refund').dblclick();
  await expect(host.getByText('Changes saved')).toBeVisible();
  await expect(host.getByText(/We have issued a full refund to the guest/)).toBeVisible();
  await expect(host.getByText('Refund this guest')).toBeHidden();
  // A payment of 2 has to be followed by a single -2. A second refund would add a third entry.
  expect(visit.payments).toEqual([paid, -paid]);

  await page.reload();
  await expect(page.getByText('We have issued a full refund for this visit.')).toBeVisible();
});
