import { expect, test } from './journey';

test('the keys of a page press links and tabs too', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Sign up later' }).click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Development menu' }).last().click();
  await page.getByRole('button', { name: 'Gallery' }).click();

  await page.getByRole('button', { name: 'touchables' }).click();
  await page.getByRole('tab', { name: 'Past' }).press('Space');
  await expect(page.getByRole('tab', { name: 'Past', selected: true })).toBeVisible();
  await page.goBack();

  // The sheet takes the focus at once. The key that opened it must not press its first button.
  await page.getByRole('button', { name: 'modal-bodies' }).click();
  await page.getByRole('link', { name: 'here.' }).first().press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Close', exact: true })).toBeFocused();
});
