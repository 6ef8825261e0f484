/*
 * Journeys through a host's calendar: blocking days, opening one of them again, scrolling past a
 * month's end and choosing dates in a form. The first uses two browsers, since what the host saves
 * counts only when a guest sees it in the booking page. Its steps build on each other, from a
 * weekly block to a single exception.
 */
import type { Page } from '@playwright/test';
import dayjs, { type Dayjs } from 'dayjs';
import { endOfMonth, today } from '../src/data/rules/days';
import { expect, signIn, test } from './journey';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** Whether a guest, who looks anew, can still book that day. */
const expectFree = async (page: Page, day: Dayjs, isFree: boolean) => {
  await page.goto('/reserve/101');
  const choice = page.getByRole('radio', { name: day.format('dddd, MMMM D') });
  // The day may be a week or more ahead, and each week takes time to show. So the step repeats,
  // turning the page just when the day isn't there yet, until it is visible.
  await expect(async () => {
    if (!(await choice.isVisible())) await press(page, 'Next week');
    await expect(choice).toBeVisible({ timeout: 500 });
  }).toPass();
  await choice.click();
  await expect(page.getByText(isFree ? '9am - 10am' : 'Bummer! There are no available times')).toBeVisible();
};

test('a host blocks every Monday and opens one of them again, which fails half-way first', async ({
  page,
  elsewhere,
  marketplace,
}) => {
  // Both lists are emptied in place, so that whoever holds the same arrays sees them empty. Visits
  // or blocks of the sample could otherwise decide whether a Monday is free.
  marketplace.reservations.splice(0);
  marketplace.blocks.splice(0);
  // From Wednesday the 10th, a week on is the 17th, whose week starts on Sunday the 14th; one more
  // day gives Monday the 15th. So the day lies ahead whatever today is.
  const monday = dayjs().add(1, 'week').startOf('week').add(1, 'day');
  const [secondMonday, thirdMonday] = [monday.add(1, 'week'), monday.add(2, 'week')];
  await signIn(elsewhere, 'guest@fennock.example');
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/spots/101/edit');
  await press(page, 'Calendar');

  const row = page.getByRole('heading', { name: monday.format('ddd, MMMM D') }).locator('..');
  await row.getByRole('button', { name: 'Add block' }).click();
  await page.getByRole('combobox', { name: 'Repeat this block?' }).selectOption('Every week');
  await press(page, 'Add to calendar');
  await expect(page.getByText('Changes saved')).toBeVisible();
  await expect(row.getByText('All day')).toBeVisible();
  await expectFree(elsewhere, monday, false);
  await expectFree(elsewhere, secondMonday, false);

  await row.getByRole('button', { name: 'Blocked' }).click();
  await press(page, 'Delete blocked time');
  await press(page, monday.format('MMM DD, YYYY'));
  await page.getByLabel('Date', { exact: true }).focus();
  // Month, day and year are typed one after another into the focused date field, with a pause for
  // each part to be taken in.
  for (const part of ['MM', 'DD', 'YYYY']) {
    await page.keyboard.type(secondMonday.format(part));
    await page.waitForTimeout(350);
  }
  // Opening one Monday also needs a new block to be created, and that part fails here. Both
  // Mondays then have to be blocked as before, with nothing half deleted.
  marketplace.mishaps.set('createBlock', 'failure');
  // The button waits until the chosen day counts.
  await press(page, 'Delete block');
  await press(page, 'OK');
  await expectFree(elsewhere, secondMonday, false);
  await expectFree(elsewhere, thirdMonday, false);

  await press(page, 'Delete block');
  await expect(page.getByText('Changes saved')).toBeVisible();
  // The second try frees the chosen Monday alone; the ones before and after it stay blocked.
  await expectFree(elsewhere, secondMonday, true);
  await expectFree(elsewhere, monday, false);
  await expectFree(elsewhere, thirdMonday, false);
});

test('the list goes on past the last day of a month', async ({ page, marketplace }) => {
  // Today is taken in a fixed time zone, since near midnight the month can differ from that of the
  // machine running the test.
  const last = dayjs(endOfMonth(today('America/Los_Angeles')));
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/spots/101/edit');
  await press(page, 'Calendar');
  await page.getByRole('tab', { name: 'Month' }).click();
  await page.getByRole('button', { name: last.format('dddd, MMMM D') }).click();
  // The reservations arrive late, and the day after still has to show: after January 31 comes
  // February 1.
  marketplace.mishaps.set('reservationsPaged', 'late answer');
  await press(page, 'View day schedule');
  const next = page.getByRole('heading', { name: last.add(1, 'day').format('ddd, MMMM D') }).first();
  await expect(next).toBeVisible();
});

test('the last day of a repeating block and its week days can be chosen again', async ({ page }) => {
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/spots/101/edit');
  await press(page, 'Calendar');
  await press(page, 'Add block');
  for (const [name, choice] of [
    ['Repeat this block?', 'Custom days'],
    ['Repeat until', 'Pick a date'],
  ] as const) {
    const picker = page.getByRole('combobox', { name });
    await picker.selectOption(choice);
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    // As a person does: the browser itself tells whether that is a change.
    await picker.press('End');
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
  }
});
