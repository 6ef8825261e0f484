/*
 * Two journeys in which a guest leaves the account, by signing out without a network and by
 * deleting it while the server misbehaves. Both end in expectSignedOut, which checks the page as
 * well as the browser's storage. The server's records are read directly, to tell what really
 * happened from what the screen says.
 */
import type { Page } from '@playwright/test';
import { GUEST_ID } from '../server/people/sample';
import { find } from '../server/refusal';
import { expect, signIn, test } from './journey';

const EMAIL = 'guest@fennock.example';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

const openAccount = async (page: Page) => {
  await signIn(page, EMAIL);
  await page.getByRole('tab', { name: 'Account' }).click();
};

/** What the browser keeps of the person. */
const kept = (page: Page) =>
  page.evaluate(() => ({ session: localStorage.getItem('userCreds'), uuid: localStorage.getItem('uuid') }));

/**
 * Looks at storage before it opens the Account tab, which then has to offer a new account instead
 * of the old one.
 */
const expectSignedOut = async (page: Page) => {
  await expect(page.getByRole('tab', { name: 'Explore', selected: true })).toBeVisible();
  expect((await kept(page)).session).toBeNull();
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByRole('button', { name: 'Create account' })).toBeVisible();
};

test('without a network a guest signs out all the same', async ({ page, context }) => {
  // Waiting starts before the sign-in, or the socket could open unnoticed.
  const socket = page.waitForEvent('websocket');
  await openAccount(page);
  const liveUpdates = await socket;
  const { uuid } = await kept(page);

  await context.setOffline(true);
  await press(page, 'Sign out');
  await expectSignedOut(page);
  // The sign-out also has to replace the device's uuid, not just drop the session.
  expect((await kept(page)).uuid).not.toBe(uuid);
  // The server has to hear of it.
  await context.setOffline(false);
  await expect.poll(() => liveUpdates.isClosed()).toBe(true);
});

test('a deletion that fails changes nothing; one whose answer gets lost ends in a sign-out', async ({
  page,
  marketplace,
}) => {
  const account = () => find(marketplace.people, GUEST_ID).email;
  await openAccount(page);
  await press(page, 'My profile');
  await press(page, '+ Show advanced options');
  await page.getByRole('link', { name: 'here.' }).click();

  // A double press asks, and answers nothing.
  const proceed = page.getByRole('button', { name: 'Proceed with deletion' });
  // The place is measured once, so that the second click lands on the same point even if a dialog
  // has covered the button by then.
  const { x, y, width, height } = (await proceed.boundingBox())!;
  await page.mouse.click(x + width - 10, y + height / 2);
  await page.waitForTimeout(600);
  await page.mouse.click(x + width - 10, y + height / 2);
  await page.waitForTimeout(1000);
  expect(account()).toBe(EMAIL);
  // The mishaps are used up in order: the first deletion fails outright, and the second does its
  // work, waits three seconds and then drops the connection.
  marketplace.mishaps.set('deleteUser', 'failure', async (work, hangUp) => {
    await work();
    await page.waitForTimeout(3000);
    hangUp();
  });
  await press(page, 'Yes, delete my account');
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await press(page, 'OK');
  expect(account()).toBe(EMAIL);

  await press(page, 'Proceed with deletion');
  await press(page, 'Yes, delete my account');
  await expectSignedOut(page);
  // The record is still found by its id; what has to be gone from it is the email.
  expect(account()).not.toBe(EMAIL);

  // From the tab to the first one, and then out of the app: the person's pages went with the account.
  await page.waitForTimeout(1000);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Explore', selected: true })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
