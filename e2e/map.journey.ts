import { expect, signInHere, skipMembership, test } from './journey';

test("a spot's map may arrive when another screen covers it", async ({ page }) => {
  let arrive = () => {};
  const covered = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/leaflet-src.*\.js/, async (route) => {
    await covered;
    await route.continue();
  });
  await page.goto('/listings/seattle/meadow-101');
  const map = page.getByRole('region', { name: 'Map' });
  await expect(map).toBeAttached();
  await page.getByRole('button', { name: 'Book now' }).click();
  await expect(map).toBeHidden();

  const library = page.waitForResponse(/leaflet-src.*\.js/);
  arrive();
  await library;
  await page.getByText('Sign in', { exact: true }).click();
  await signInHere(page, 'guest@fennock.example');
  await skipMembership(page);
  await expect(page.getByText('Select date and time')).toBeVisible();
  await page.goBack();
  await expect(map.locator('.leaflet-pane').first()).toBeAttached();
});
