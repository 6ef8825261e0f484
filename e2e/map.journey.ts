/*
 * Tests the map at two awkward moments: when its library arrives while another screen covers it,
 * and when it is removed during a zoom. The first test holds the library's request until told to
 * go on. The second collects the page's errors from the start.
 */
import { expect, signIn, signInHere, skipMembership, test } from './journey';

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

  // Waiting starts before the request is let go, or a quick response could be missed.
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

test('the map can be left in the middle of a zoom', async ({ page }) => {
  const faults: Error[] = [];
  page.on('pageerror', (fault) => faults.push(fault));
  await signIn(page, 'guest@fennock.example');
  await page.getByRole('button', { name: 'Explore spots' }).click();
  await page.getByRole('button', { name: 'Show the map' }).click();
  const map = page.getByRole('region', { name: 'Map' });
  await expect(map.locator('.leaflet-marker-look').first()).toBeVisible();
  const toList = page.getByRole('button', { name: 'Show the list' });
  // Waits until this button can be pressed, so that the key below comes without delay, during the
  // zoom.
  await toList.hover();
  await map.hover();
  await page.mouse.wheel(0, -100);
  await toList.press('Enter');
  await expect(map).toHaveCount(0);
  // Lets the rest of the zoom run out, since an error would come from a step after the map has
  // gone.
  await page.waitForTimeout(500);
  expect(faults).toEqual([]);
});
