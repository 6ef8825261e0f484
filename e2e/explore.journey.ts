/*
 * Follows one guest from the home screen through a filtered search to a shared link, a favourite
 * and an alert for new spots. The number of spots found links the steps: it is read once in the
 * filters, then expected in the results and in a friend's browser. What the guest saves is checked
 * in the server's own record of that person.
 */
import { GUEST_ID } from '../server/people/sample';
import { find } from '../server/refusal';
import { expect, signIn, test } from './journey';

test('from home a guest filters the search, shares it, keeps a favourite and is told of new spots', async ({
  page,
  context,
  elsewhere,
  marketplace,
}) => {
  const guest = find(marketplace.people, GUEST_ID);
  guest.favoriteSpotIds = [];
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await signIn(page, 'guest@fennock.example');
  await expect(page.getByRole('heading', { name: 'Visit again' })).toBeVisible();

  await button('Explore spots').click();
  await button('Filters').click();
  await page.getByRole('checkbox', { name: '6+ ft' }).click();
  const count = page.getByText(/^\d+ spots? found$/).last();
  // Waits for the filtered count. Read too early, the text would still be the one for all 14
  // spots.
  await expect(count).not.toHaveText('14 spots found');
  const left = await count.textContent();
  await button('See results').click();
  await expect(page.getByText('Filter search')).toBeHidden();
  await expect(count).toHaveText(left!);

  // A friend sees it without an account.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await button('Share this search').click();
  await expect(page.getByText('Copied to the clipboard')).toBeVisible();
  await elsewhere.goto(await page.evaluate(() => navigator.clipboard.readText()));
  await expect(elsewhere.getByText(left!)).toBeVisible();
  await button('OK').click();

  await page.getByRole('button', { name: 'Favorite' }).last().click();
  // The record changes only when the request reaches the server, some time after the press, hence
  // the polling.
  await expect.poll(() => guest.favoriteSpotIds).toHaveLength(1);

  await button('Manage new spot alerts').click();
  await page.getByRole('switch', { name: 'Notify me about new spots' }).click();
  await button('Save alert').click();
  await expect(button('Manage new spot alerts')).toBeVisible();
  expect(guest.spotAlert).toMatchObject({ active: true, enclosureType: 'fully_fenced' });
});
