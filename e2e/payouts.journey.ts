/*
 * Takes a host without a payout account through the setup in its frame and back, and checks both
 * the page and the server's record.
 */
import { expect, signIn, test } from './journey';

test('a host without a payout account links one, and reads that it is synced', async ({
  page,
  marketplace,
}) => {
  const host = marketplace.people.find(({ email }) => email === 'host@fennock.example')!;
  // This is the object the server works with, so `host.payoutEnabled` can be read at the end
  // without asking for the person again.
  Object.assign(host, { payoutAccountId: null, payoutEnabled: false });
  await signIn(page, host.email);
  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByText('My earnings').click();
  await page.getByRole('button', { name: 'Payout method' }).click();

  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  // Two quick presses may open the setup just once: after a single "Close" the button has to be
  // within reach again.
  await button('Go through setup').dblclick();
  await button('Close').click();
  await button('Go through setup').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Link a test bank account' }).click();

  await expect(page.getByText('Stripe account synced')).toBeVisible();
  await expect(page.getByText('USD, ****6789')).toBeVisible();
  expect(host.payoutEnabled).toBe(true);

  // The browser's history follows within a second.
  await page.waitForTimeout(1000);
  await page.goBack();
  await expect(page.getByText('Not seeing your payout?')).toBeVisible();
});
