import { channelOfPair } from '../server/chat/channels';
import { send } from '../server/chat/messages';
import { find } from '../server/refusal';
import { expect, test } from './journey';

test('a guest signs in, and messages arrive live, also after the server was away', async ({
  page,
  server,
  marketplace,
}) => {
  await page.goto('/');
  await page.getByLabel('E-mail').fill('guest@fennock.example');
  await page.getByLabel('Password').fill('wrong');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('alert')).toHaveText('Invalid email or password.');

  await page.getByLabel('Password').fill('walkies');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('heading', { name: 'Gina P.' })).toBeVisible();
  await expect(page.getByText('Unread conversations: 2')).toBeVisible();

  await server.stop();
  await server.start();
  const maya = find(marketplace.people, '3');
  send(marketplace, channelOfPair(marketplace, '1', maya.id)!, maya, {
    body: 'Are you coming?',
    type: 'manual',
  });
  // The socket tries again after some seconds.
  await expect(page.getByText('Unread conversations: 3')).toBeVisible({ timeout: 20_000 });

  await page.reload();
  await expect(page.getByRole('heading', { name: 'Gina P.' })).toBeVisible();
});
