import type { Page } from '@playwright/test';
import type { Marketplace } from '../server/marketplace';
import { expect, signIn, test } from './journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

const middleOf = async (page: Page, name: string) => {
  const { x, y, width, height } = (await button(page, name).boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

const openTimes = async (page: Page) => {
  await page.goto('/reserve/101');
  await button(page, 'Next week').click();
  await expect(button(page, '9am - 10am')).toBeVisible();
};

const visitsOf = ({ reservations }: Marketplace, before: number) => reservations.slice(before);

test('presses on a time don’t reach "Book" beneath it, nor does one that begins too soon', async ({ page, marketplace }) => {
  const before = marketplace.reservations.length;
  await signIn(page, 'guest@fennock.example');
  await openTimes(page);
  await button(page, '9am - 10am').click();
  const book = await middleOf(page, 'Book');

  await openTimes(page);
  await page.mouse.move(book.x, book.y);
  await page.mouse.wheel(0, (await middleOf(page, '11am - 12pm')).y - book.y);
  await expect.poll(async () => Math.round((await middleOf(page, '11am - 12pm')).y - book.y)).toBe(0);
  await page.mouse.click(book.x, book.y);
  await page.waitForTimeout(900);
  await page.mouse.click(book.x, book.y);
  await page.mouse.down();
  await expect(button(page, 'Book')).toBeEnabled();
  await page.mouse.up();
  await expect(button(page, 'Book')).toBeEnabled();
  expect(visitsOf(marketplace, before)).toEqual([]);
});
