/*
 * Checks that the app shows what is true after signing in and out, a restart of the server, a
 * change of the window's width and the passing of time. For the last of these, `putClockOn` moves
 * the clock inside the page and `comeBack` then tells the page that it is being looked at again.
 * The server keeps the real time throughout. Loading a page gives it a fresh `Date`, so the clock
 * has to be moved again after each `goto`.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { channelOfPair } from '../server/chat/channels';
import { send } from '../server/chat/messages';
import { find } from '../server/refusal';
import { DAY, HOUR } from '../server/time';
import { selectedDayFormatted } from '../src/data/rules/dayLabels';
import { addDays, today, unitDateAndTime } from '../src/data/rules/days';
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
  // The mode chosen before has to outlive the page: after the reload, the way back to host mode is
  // still found under "Account".
  await page.reload();
  await expect(page.getByRole('group', { name: 'Home | Fennock' })).toBeFocused();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Switch to host mode' }).click();
  await expect(page.getByRole('tab', { name: 'Reservations' })).toBeVisible();
});

test('messages arrive live, also after the server was away', async ({ page, server, marketplace }) => {
  // Marks what is unread as read and leaves earlier times alone. The message sent below is then
  // the one reason for the unread mark to appear.
  for (const message of marketplace.messages) message.readAt ??= message.createdAt;
  await signIn(page, 'guest@fennock.example');
  await expect(page.getByRole('tab', { name: 'Chat' })).toBeVisible();
  await expect(page.getByTestId('unread')).toBeHidden();

  // Stopping the server cuts the page's connection. The message is sent right after the start,
  // whether or not the page has connected again, and must reach it without a reload.
  await server.stop();
  await server.start();
  const maya = find(marketplace.people, '3');
  // The two must already have a channel, as `send` needs one to write to.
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
  // The column stands in the middle: (1280 - 430) / 2 = 425.
  const column = { x: 425, y: 0, width: 430, height: 800 };
  expect(await page.getByRole('dialog').boundingBox()).toEqual(column);
  // The menu has to open at the left edge of its button, wherever the column stands in the window.
  expect((await page.getByRole('menu').boundingBox())?.x).toBe((await order.boundingBox())?.x);
  await expect(page.getByRole('radio', { name: 'Most recent first' })).toBeFocused();
});

/** Playwright's own clock silences the marks that a journey's clicks wait for. */
const putClockOn = (page: Page, time: Date | number) =>
  page.evaluate((later) => {
    const ThenDate = Date;
    // The clock goes on running, at a fixed distance from the one before it. A second call on the
    // same page builds on the first: moved by 1 hour and then to 24 hours from now, it adds 23 to
    // the 1.
    const now = () => ThenDate.now() + away;
    const away = later - Date.now();
    window.Date = new Proxy(ThenDate, {
      // A date made without arguments takes the moved time, and one made from a value stays as it
      // is. Passing on `made` keeps classes derived from `Date` working.
      construct: (target, values, made) => Reflect.construct(target, values.length ? values : [now()], made),
      get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
    });
  }, Number(time));

const comeBack = async (page: Page, time: Date | number) => {
  await putClockOn(page, time);
  // The document was not hidden in between, so a listener that asks for its state finds it
  // visible.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
};

test('an app that was left open tells what is true when its person comes back', async ({
  page,
  elsewhere: host,
  marketplace,
}) => {
  const zone = 'America/Los_Angeles';
  const firstDay = today(zone);
  const secondDay = addDays(firstDay, 1);
  // Given the same day twice, the label names that day as today.
  const todayIs = (day: string) => selectedDayFormatted(day, day);
  const visit = find(marketplace.reservations, '201');
  // Empties the server's list in place and puts this one visit back, so no other booking gets into
  // the times and lists below.
  marketplace.reservations.splice(0, Infinity, visit);
  // Half an hour into the visit: it lasts from 10:00 to 11:00 tomorrow, so this is 10:30.
  const during = Date.parse(visit.date) + HOUR / 2;

  const button = (on: Page, name: string) => on.getByRole('button', { name, exact: true }).last();
  await signIn(page, 'guest@fennock.example');
  await page.goto('/reserve/101');
  await expect(page.getByText(todayIs(firstDay))).toBeVisible();
  await comeBack(page, during);
  await expect(page.getByText(todayIs(secondDay))).toBeVisible();
  await button(page, 'Next week').click();
  await button(page, '9am - 10am').click();
  await expect(button(page, 'Book')).toBeEnabled();
  await expect(page.getByText('Heads up!')).toBeHidden();
  // Scrolls down before the clock moves. The warning then has to be seen from here, not just to
  // exist further up the page.
  await page.getByText(/^You will be charged/).scrollIntoViewIfNeeded();
  // 8 * 60 minutes after midnight is 8:00, on the day a week after the second one. That is an hour
  // before the time chosen.
  await comeBack(page, unitDateAndTime(addDays(secondDay, 7), 8 * 60, zone));
  await expect(page.getByText('Heads up!')).toBeInViewport();

  await page.goto('/visit/201');
  // The page was loaded anew and is back at the real time, so the visit lies ahead again.
  await expect(page.getByText('Tomorrow,')).toBeVisible();
  await comeBack(page, during);
  await expect(page.getByText('Now', { exact: true })).toBeVisible();

  await page.goto('/');
  await page.getByRole('tab', { name: 'Visits' }).click();
  await expect(page.getByText('Upcoming', { exact: true })).toBeVisible();
  // A day after the middle of the visit it is over, and the same list has to ask for a review.
  await comeBack(page, during + DAY);
  await expect(page.getByText('Write review', { exact: true })).toBeVisible();

  const henry = find(marketplace.people, '2');
  const write = (body: string) =>
    send(marketplace, channelOfPair(marketplace, '1', henry.id)!, henry, { body, type: 'manual' });
  write('See you tomorrow!');
  await page.goto('/guest_messages/2');
  await expect(page.getByText('Today', { exact: true })).toBeVisible();
  // Moves the clock without the event of coming back, so the new message alone has to bring the
  // day labels up to date. Both messages carry the server's time, which for the page is now
  // yesterday.
  await putClockOn(page, Date.now() + DAY);
  write('The gate is open.');
  await expect(button(page, 'The gate is open.')).toBeVisible();
  await expect(page.getByText('Today', { exact: true })).toBeHidden();
  // The event comes on an open chat here, whose visit must change to today's without a new
  // message.
  await comeBack(page, during);
  await expect(page.getByText('Today, 10:00 am - 11:00 am')).toBeVisible();

  await signIn(host, 'host@fennock.example');
  await host.goto('/host_account/reservation');
  await expect(host.getByRole('heading', { name: /^Tomorrow, / })).toBeVisible();
  // An answer that comes after the return would draw the list anew by itself.
  await host.waitForLoadState('networkidle');
  await comeBack(host, during);
  await expect(host.getByRole('heading', { name: /^Today, / })).toBeVisible();
  await expect(host.getByText('Active', { exact: true })).toBeVisible();

  await host.goto('/host_account/reservations/201');
  await expect(host.getByText('Confirmed reservation')).toBeVisible();
  await comeBack(host, during);
  await expect(host.getByText('Visiting now').first()).toBeVisible();

  await host.goto('/host_account/spots/101/edit');
  await button(host, 'Calendar').click();
  // The calendar opens on the first day, and coming back has to move it on to the second.
  await expect(host.getByRole('heading', { name: todayIs(firstDay) })).toBeVisible();
  await comeBack(host, during);
  await expect(host.getByRole('heading', { name: todayIs(secondDay) })).toBeVisible();
  await host.getByRole('button', { name: 'Add block' }).first().click();
  // The block starts on the day that is today after the return, not on the one on which the
  // calendar was opened.
  await expect(button(host, `From: ${dayjs(secondDay).format('MMM DD, YYYY')}`)).toBeVisible();
});
