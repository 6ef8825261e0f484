/*
 * Signs a guest out in one tab and checks that the other tab asks them to sign in again and then
 * finishes what they had pressed.
 */
import { expect, signIn, signInHere, test } from './journey';

test('a guest who signed out in another tab signs in again and goes on where they were', async ({
  page,
  context,
  marketplace,
}) => {
  await signIn(page, 'guest@fennock.example');
  await page.getByRole('tab', { name: 'Visits' }).waitFor();
  await page.goto('/listings/seattle/107');
  const heart = page.getByRole('button', { name: 'Favorite' });
  await heart.waitFor();

  // Both tabs belong to one context and share its storage, so signing out here ends the session of
  // the first one too.
  const otherTab = await context.newPage();
  await otherTab.goto('/');
  await otherTab.getByRole('tab', { name: 'Account' }).click();
  await otherTab.getByRole('button', { name: 'Sign out' }).click();
  await expect(otherTab.getByRole('tab', { name: 'Explore', selected: true })).toBeVisible();

  await heart.click();
  await expect(page.getByText('You have been signed out.')).toBeVisible();
  await signInHere(page, 'guest@fennock.example');
  const favorites = () => marketplace.people[0]?.favoriteSpotIds;
  // The heart was pressed once, while signed out. That press has to take effect after signing in,
  // with no second one.
  expect(favorites()).toContain('107');
  await heart.click();
  await expect.poll(favorites).not.toContain('107');
});
