/*
 * Goes through the app by keyboard and checks after each step where the focus is, since that
 * decides what the next key does. The tests cover pressing with keys, moving between pictures,
 * staying within the screen in front, and getting the focus back when a modal or an alert closes.
 * pressKey stands in for a plain key press wherever the page may just have changed. Where the
 * mouse is used, it is to wait for a button or to mix both ways of input.
 */
import type { Locator } from '@playwright/test';
import { expect, signIn, test } from './journey';

/** Unlike a click, a key doesn't wait by itself until the page takes presses. */
const pressKey = async (button: Locator, key: string) => {
  // Hovering waits until the button receives the pointer, which it doesn't while clicks are held
  // after a change of the page.
  await button.hover();
  await button.press(key);
};

test('the keys of a page press links and tabs too', async ({ page }) => {
  await page.goto('/development');
  await page.getByRole('button', { name: 'Gallery' }).click();

  await page.getByRole('button', { name: 'touchables' }).click();
  // A browser presses only real buttons with the space bar by itself, so a tab needs the app's
  // help for this.
  await pressKey(page.getByRole('tab', { name: 'Past' }), 'Space');
  await expect(page.getByRole('tab', { name: 'Past', selected: true })).toBeVisible();
  await page.goBack();

  // The sheet takes the focus at once. The key that opened it must not press its first button.
  await page.getByRole('button', { name: 'modal-bodies' }).click();
  const link = page.getByRole('link', { name: 'here.' }).first();
  await link.hover();
  await link.focus();
  // Only pressed down, not released: the sheet opens and moves the focus to "Close" while the key
  // is still held.
  await page.keyboard.down('Enter');
  const close = page.getByRole('button', { name: 'Close', exact: true });
  await expect(close).toBeFocused();
  // Waits until "Close" takes presses, so that the repeated key below meets a button that could
  // react.
  await close.hover();
  // It is still held.
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  await close.hover();
  // The focus on "Close" shows that the sheet is still open after both the repeat and the release.
  await expect(close).toBeFocused();
});

test('a new page has its title and the focus, and its pictures are one stop on the way through it', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Sign up later' }).click();
  const photo = (number: number) => page.getByRole('link', { name: `Photo ${number}`, exact: true }).first();
  await photo(1).focus();
  // An arrow moves from one photo to the next, while Tab leaves them all: from photo 2 it reaches
  // the link of the spot, not photo 3.
  await page.keyboard.press('ArrowRight');
  await expect(photo(2)).toBeFocused();
  await page.keyboard.press('Tab');
  const spot = page.getByRole('link', { name: /credits/ }).first();
  await expect(spot).toBeFocused();

  await pressKey(spot, 'Enter');
  await expect(page).toHaveTitle('Kirkland agility garden | Fennock');
  await expect(page.getByRole('group', { name: 'Kirkland agility garden' })).toBeFocused();

  // A press beside a small button counts as one on it.
  const back = page.getByRole('button', { name: 'Back' }).last();
  await back.hover();
  const { x = 0, y = 0 } = (await back.boundingBox()) ?? {};
  // Eight pixels left of and above the corner of the button's box: with a corner at 20, 30 the
  // click falls on 12, 22.
  await page.mouse.click(x - 8, y - 8);
  await expect(page).toHaveTitle(/^Home/);
});

test('the keys reach only what is in front: not other tabs, nor what lies under a modal or a photo', async ({
  page,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // Tabs on from the last control and expects to come round to the first. If anything beneath
  // could take the focus, it would be met on the way and the first would not have it.
  const expectRound = async (last: Locator, first: Locator) => {
    await expect(first).toBeVisible();
    await last.focus();
    await page.keyboard.press('Tab');
    // The browser's own controls come in between.
    await page.keyboard.press('Tab');
    await expect(first).toBeFocused();
  };

  await signIn(page, 'guest@fennock.example');
  await page.getByRole('tab', { name: 'Chat' }).click();
  await expectRound(page.getByRole('tab', { name: 'Account' }), page.getByRole('link', { name: 'Lena N.' }));

  await page.getByRole('tab', { name: 'Visits' }).click();
  await pressKey(button('Filters'), 'Enter');
  await expectRound(button('Clear'), button('Close'));
  await pressKey(button('Any date'), 'Enter');
  await expect(page.getByRole('heading', { name: 'Date range' })).toBeVisible();
  // Each Escape closes just the sheet in front and gives the focus back to the button that opened
  // it: first "Any date", then "Filters".
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Filters' })).toBeVisible();
  await expect(button('Any date')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button('Filters')).toBeFocused();

  await page.goto('/listings/spot/101');
  await pressKey(button('All 10 photos'), 'Enter');
  await pressKey(button('Photo 1'), 'Enter');
  await expectRound(button('Next photo'), button('Back'));
});

test('after an alert its page has the focus again, and is called by its title', async ({ page }) => {
  await page.goto('/sign_in');
  await page.getByTestId('loginField').fill('guest@fennock.example');
  // Not the password of the sample people, so the sign-in ends in an alert.
  await page.getByTestId('passwordField').fill('forgotten');
  await pressKey(page.getByTestId('submitButton'), 'Enter');
  await pressKey(page.getByRole('alertdialog').getByRole('button'), 'Enter');
  await expect(page.getByRole('group', { name: 'Sign in | Fennock' })).toBeFocused();
});

test('a field takes keys again after an alert that a mouse has closed', async ({ page }) => {
  await page.goto('/sign_in');
  await page.getByTestId('loginField').fill('guest');
  const password = page.getByTestId('passwordField');
  await password.focus();
  await page.keyboard.type('walk');
  await page.keyboard.press('Enter');
  await page.getByRole('alertdialog').getByRole('button').click();
  // Typed without focusing the field again. The letters complete "walk" to "walkies" only if
  // closing the alert has returned the focus.
  await page.keyboard.type('ies');
  await expect(password).toHaveValue('walkies');
});
