import type { Page } from '@playwright/test';
import { expect, signIn, test } from './journey';

const field = (page: Page) => page.getByRole('textbox', { name: 'Message' });
const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await page.getByRole('button', { name: 'Send' }).click();
};
const message = (page: Page, text: string) => page.getByText(text, { exact: true });

/** Lets a journey cut the page off from the server, live updates included, and connect it again. */
const withSwitch = async (page: Page) => {
  const sockets = new Set<{ close: () => Promise<void> }>();
  let isCut = false;
  await page.routeWebSocket(/\/cable/, async (socket) => {
    if (isCut) return socket.close();
    socket.connectToServer();
    sockets.add(socket);
  });
  return async (cut: boolean) => {
    isCut = cut;
    await page.context().setOffline(cut);
    if (cut) await Promise.all([...sockets].map((socket) => socket.close()));
    if (cut) sockets.clear();
  };
};

test('a guest and a host write to each other, also after a lost connection', async ({ page, otherPage }) => {
  const host = otherPage;
  const cutOff = await withSwitch(page);
  await signIn(page, 'guest@fennock.example');
  await signIn(host, 'host@fennock.example');
  await page.goto('/guest_messages/2');
  await host.goto('/host_messages/1');
  await expect(message(page, 'Come and try it whenever you like!')).toBeVisible();
  await expect(message(host, 'Come and try it whenever you like!')).toBeVisible();

  await write(page, 'Is the gate open?');
  await expect(message(host, 'Is the gate open?')).toBeVisible({ timeout: 1000 });
  await field(host).pressSequentially('I');
  await expect(page.getByText('Henry is typing...')).toBeVisible();
  await write(host, 'It is!');
  await expect(message(page, 'It is!')).toBeVisible({ timeout: 1000 });
  await expect(page.getByText('Henry is typing...')).toBeHidden();

  await cutOff(true);
  await write(page, 'We are here.');
  await write(page, 'The gate is stuck.');
  await expect(page.getByText('Message not sent.')).toHaveCount(2);
  await write(host, 'Use the other gate.');
  await expect(message(host, 'Use the other gate.')).toBeVisible();
  await expect(page.getByText('Sending...')).toBeHidden();

  await cutOff(false);
  await expect(message(page, 'Use the other gate.')).toBeVisible();
  for (const text of ['We are here.', 'The gate is stuck.']) {
    await page.getByText('Retry now').first().click();
    await expect(message(host, text)).toBeVisible();
  }
  await expect(page.getByText('Message not sent.')).toBeHidden();
  for (const text of ['We are here.', 'The gate is stuck.', 'Use the other gate.', 'It is!'])
    for (const side of [page, host]) await expect(message(side, text)).toHaveCount(1);
});
