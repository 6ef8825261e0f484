/*
 * Journeys through the chat: two people writing live and over a lost connection, and two long
 * lists that have to hold their place. The first runs a guest and a host in separate browsers, and
 * checks each step on the other's side. The others fill the server's records before signing in,
 * then measure scroll positions inside the page, where a jump shows that an eye would notice but a
 * text check wouldn't.
 */
import type { Page } from '@playwright/test';
import { openChannel } from '../server/chat/channels';
import { send } from '../server/chat/messages';
import { addConversations, addMessages } from '../server/chat/plenty';
import { GUEST_ID } from '../server/people/sample';
import { expect, signIn, test } from './journey';

const field = (page: Page) => page.getByRole('textbox', { name: 'Message' });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await press(page, 'Send');
};
const message = (page: Page, text: string) => page.getByRole('button', { name: text, exact: true });
const unread = (page: Page) => page.getByRole('img', { name: 'Unread', exact: true });

const openChat = async (page: Page, name: string) => {
  await page.getByRole('tab', { name: 'Chat' }).click();
  await page.getByRole('link', { name }).click();
  await expect(field(page)).toBeVisible();
};

/** Lets a journey cut the page off from the server, live updates included, and connect it again. */
const withSwitch = async (page: Page) => {
  // Has to be called before the page connects, because routing reaches just the sockets opened
  // after it. Those that are open are remembered here, so that a cut can close them along with the
  // network.
  const sockets = new Set<{ close: () => Promise<void> }>();
  let isCut = false;
  await page.routeWebSocket(/\/cable/, async (socket) => {
    // While cut, a new attempt to connect is closed at once and never reaches the server.
    if (isCut) return socket.close();
    socket.connectToServer();
    sockets.add(socket);
  });
  return async (cut: boolean) => {
    isCut = cut;
    await page.context().setOffline(cut);
    // Connecting again just lifts the block; opening a new socket is left to the page.
    if (!cut) return;
    await Promise.all([...sockets].map((socket) => socket.close()));
    sockets.clear();
  };
};

test('a guest and a host write to each other, also after a lost connection', async ({ page, elsewhere }) => {
  const host = elsewhere;
  const cutOff = await withSwitch(page);
  await signIn(page, 'guest@fennock.example');
  await signIn(host, 'host@fennock.example');
  await openChat(page, 'Henry S.');
  await openChat(host, 'Gina P.');

  await write(page, 'Is the gate open?');
  await expect(message(host, 'Is the gate open?')).toBeVisible();
  await field(host).pressSequentially('I');
  await expect(page.getByText('Henry is typing...')).toBeVisible();
  await write(host, 'It is!');
  await expect(message(page, 'It is!')).toBeVisible({ timeout: 1000 });
  await expect(page.getByText('Henry is typing...')).toBeHidden();

  const photos = host.getByRole('button', { name: 'Photo', exact: true });
  // The conversation may hold photos already, so the new one is told by the count going up by one.
  const photosBefore = await photos.count();
  await press(page, 'Add a photo');
  // Waiting starts before the press that opens the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (await chooser).setFiles('assets/icon.png');
  await expect(page.getByRole('button', { name: 'Photo to send' })).toBeVisible();
  await press(page, 'Send');
  await expect(photos).toHaveCount(photosBefore + 1);

  await cutOff(true);
  await write(page, 'We are here.');
  await write(page, 'The gate is stuck.');
  await expect(page.getByText('Message not sent.')).toHaveCount(2);
  // The host writes while the guest is cut off, so this message can't arrive live; the page has to
  // catch up once it is connected.
  await write(host, 'Use the other gate.');
  await cutOff(false);
  await expect(message(page, 'Use the other gate.')).toBeVisible();
  // A message that was sent again loses its 'Retry now', so the first one left belongs to the
  // next. The order of the texts is therefore checked too.
  for (const text of ['We are here.', 'The gate is stuck.']) {
    await page.getByText('Retry now').first().click();
    await expect(message(host, text)).toBeVisible();
  }
  await expect(page.getByText('Message not sent.')).toBeHidden();
  // Once on each side: neither sending again nor catching up may leave a message twice.
  for (const text of ['We are here.', 'The gate is stuck.', 'Use the other gate.', 'It is!'])
    for (const side of [page, host]) await expect(message(side, text)).toHaveCount(1);

  await press(host, 'Back');
  // One other conversation is unread from the start. The guest's new message makes it two, and
  // opening that chat brings it back to one.
  await expect(unread(host)).toHaveCount(1);
  await write(page, 'Thank you!');
  await expect(unread(host)).toHaveCount(2);
  await openChat(host, 'Gina P.');
  await press(host, 'Back');
  await expect(unread(host)).toHaveCount(1);
});

test('a long conversation stays in place while older messages load', async ({ page, marketplace }) => {
  addMessages(marketplace, 600);
  await signIn(page, 'guest@fennock.example');
  await openChat(page, 'Henry S.');
  const newest = message(page, 'Come and try it whenever you like!');

  // Scrolls to the very first message, and notes each step that moved what is in view by another length.
  const jumps = await newest.evaluate(async (bubble) => {
    let list = bubble.parentElement!;
    // Climbs from a message to the element that really scrolls, which has no name of its own to be
    // found by.
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
    const { x, y, width, height } = list.getBoundingClientRect();
    const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
    const found = [];
    // Stops after 100 frames in a row without movement. A pause while older messages load sets
    // nothing back; the count starts again as soon as the list moves.
    for (let still = 0; still < 100;) {
      const seen = document.elementFromPoint(x + width / 2, y + height / 2)!;
      const before = seen.getBoundingClientRect().y;
      const offset = list.scrollTop;
      list.scrollTop += height / 3;
      const moved = list.scrollTop - offset;
      still = moved ? 0 : still + 1;
      await nextFrame();
      // Adding to scrollTop moves the content of this list down. If a scroll of 200 takes a
      // message from 300 to 500, the jump is 500 - 300 - 200 = 0; if it ends at 580, it jumped by
      // 80.
      const jump = seen.getBoundingClientRect().y - before - moved;
      // An element that left the page has no place to measure, and a difference of up to one pixel
      // passes as rounding.
      if (seen.isConnected && Math.abs(jump) > 1) found.push(`${jump} at ${offset}`);
    }
    return found;
  });
  expect(jumps).toEqual([]);
  await expect(message(page, 'Message 1')).toBeVisible();
});

test('the list of conversations stays where it is when somebody in view writes', async ({
  page,
  marketplace,
}) => {
  addConversations(marketplace);
  await signIn(page, 'guest@fennock.example');
  await page.getByRole('tab', { name: 'Chat' }).click();
  const writer = page.getByRole('link', { name: 'Uma L.' });
  await writer.scrollIntoViewIfNeeded();
  const offset = () =>
    writer.evaluate((row) => {
      let list = row.parentElement!;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
      return list.scrollTop;
    });
  const before = await offset();
  // The list has to be scrolled well away from its top, or staying in place would prove nothing.
  expect(before).toBeGreaterThan(100);

  const uma = marketplace.people.find(({ firstname }) => firstname === 'Uma')!;
  // Sent straight through the server's own functions, as Uma, so that the page hears of it live
  // while the guest does nothing.
  send(marketplace, openChannel(marketplace, uma.id, GUEST_ID), uma, {
    body: 'Hello again!',
    type: 'manual',
  });
  // Attached is enough: the row may move out of view when its conversation becomes the newest, and
  // scrolling to it would spoil the measurement.
  await expect(page.getByText('Hello again!')).toBeAttached();
  expect(await offset()).toBe(before);
});
