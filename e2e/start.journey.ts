import { sessionToken } from '../server/people/session';
import { expect, test } from './journey';

test('the app starts and says who is signed in', async ({ page, marketplace }) => {
  const guest = marketplace.people[0]!;
  const session = {
    userEmail: guest.email,
    userUuid: guest.uuid,
    userToken: sessionToken(guest),
  };
  await page.addInitScript((record) => localStorage.setItem('userCreds', JSON.stringify(record)), session);
  await page.goto('/');
  await expect(page.getByText('Gina P.')).toBeVisible();
});
