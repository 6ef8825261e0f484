import type { Page } from '@playwright/test';
import { channelOfPair } from '../server/chat/channels';
import { send } from '../server/chat/messages';
import { find } from '../server/refusal';
import { expect, signIn, test } from './journey';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).last();

test('a guest signs in, walks the tabs, follows a link and signs out, and a host changes the mode', async ({
  page,
}) => {
  await page.goto('/');
  await expect(heading(page, 'Rent safe and private dog parks hosted by locals')).toBeVisible();
  await signIn(page, 'guest@fennock.example');
  await expect(heading(page, 'Visit again')).toBeVisible();

  for (const tab of ['Visits', 'Account']) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(heading(page, tab)).toBeVisible();
  }

  await page.goto('/visit/201');
  await expect(heading(page, 'How to get there')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByRole('tab', { name: 'Explore', selected: true })).toBeVisible();

  await signIn(page, 'host@fennock.example');
  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Switch to guest mode' }).click();
  await expect(page.getByRole('tab', { name: 'Visits' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('group', { name: 'Home | Fennock' })).toBeFocused();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Switch to host mode' }).click();
  await expect(page.getByRole('tab', { name: 'Reservations' })).toBeVisible();
});

test('messages arrive live, also after the server was away', async ({ page, server, marketplace }) => {
  for (const message of marketplace.messages) message.readAt ??= message.createdAt;
  await signIn(page, 'guest@fennock.example');
  await expect(page.getByRole('tab', { name: 'Chat' })).toBeVisible();
  await expect(page.getByTestId('unread')).toBeHidden();

  await server.stop();
  await server.start();
  const maya = find(marketplace.people, '3');
  send(marketplace, channelOfPair(marketplace, '1', maya.id)!, maya, {
    body: 'Are you coming?',
    type: 'manual',
  });
  // The socket tries again after some seconds.
  await expect(page.getByTestId('unread')).toBeVisible({ timeout: 20_000 });
});

test('in a wide window the app stands in a column of a phone’s width, and so does what opens over it', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/listings/spot/101');
  const order = page.getByRole('button', { name: 'Most recent first' });
  await order.click();
  const column = { x: 425, y: 0, width: 430, height: 800 };
  expect(await page.getByRole('dialog').boundingBox()).toEqual(column);
  expect((await page.getByRole('menu').boundingBox())?.x).toBe((await order.boundingBox())?.x);
  await expect(page.getByRole('radio', { name: 'Most recent first' })).toBeFocused();
});
