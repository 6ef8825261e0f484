/*
 * Scrolls long lists of reservations to the end and back in steps, and fails when the list jumps
 * instead of following the wheel. turnWheel compares the position before and after each step.
 */
import type { Page } from '@playwright/test';
import { bookDaily } from '../tests/visits';
import { expect, signIn, test } from './journey';

/** How far the list on the page is scrolled. */
const scrolled = (page: Page) =>
  page.evaluate(() => Math.max(...Array.from(document.querySelectorAll('div'), (view) => view.scrollTop)));

/** Turns the wheel as far as it goes, with which the list has to go. */
const turnWheel = async (page: Page, way: 1 | -1) => {
  const last = page.getByText('9 dogs');
  for (let [place, isEnd] = [await scrolled(page), false]; !isEnd;) {
    await page.mouse.wheel(0, way * 400);
    await page.waitForTimeout(50);
    const next = await scrolled(page);
    // Counts progress as positive either way: going up from 900 to 500 gives 400. It may slip back
    // by less than 200 and advance by less than 1500.
    const moved = way * (next - place);
    expect(moved).toBeGreaterThan(-200);
    expect(moved).toBeLessThan(1500);
    // Standing still isn't enough, as a list may pause: the top needs position 0, the bottom its
    // last entry in view.
    isEnd = next === place && (way < 0 ? !next : await last.isVisible());
    place = next;
  }
};

test('long lists of reservations stay where their host scrolls them', async ({ page, marketplace }) => {
  bookDaily(marketplace, 1);
  bookDaily(marketplace, -1);
  await signIn(page, 'host@fennock.example');
  await page.getByRole('tab', { name: 'Reservations' }).click();
  for (const tab of ['Upcoming', 'Past']) {
    await page.getByRole('tab', { name: tab }).click();
    await page.mouse.move(200, 500);
    await turnWheel(page, 1);
    await turnWheel(page, -1);
    // Leaves the top, so that pressing the open tab again has something to scroll back.
    await page.mouse.wheel(0, 400);
    await page.getByRole('tab', { name: tab }).click();
    await expect.poll(() => scrolled(page)).toBe(0);
  }
});
