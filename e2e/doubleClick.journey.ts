/*
 * Scrolls another time for the visit to where "Book" was measured before the times covered it,
 * double-clicks there, and expects the new time to be chosen and nothing to be booked.
 */
import { expect, signIn, test } from './journey';

test('a double-click on another time for the visit doesn’t book it', async ({ page, marketplace }) => {
  await signIn(page, 'guest@fennock.example');
  const before = marketplace.reservations.length;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const middleOf = async (name: string) => {
    const { x, y, width, height } = (await button(name).boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };

  await page.goto('/reserve/101');
  await button('Next week').click();
  await button('9am - 10am').click();
  const book = await middleOf('Book');
  await page.getByRole('button', { name: /9 am - 10 am$/ }).click();

  // Brings the time to where "Book" is on the screen beneath.
  await page.mouse.move(book.x, book.y);
  await page.mouse.wheel(0, (await middleOf('11am - 12pm')).y - book.y);
  // The wheel call returns before the scrolling is over, so the distance is measured again until
  // the two middles are level. A double-click before that could land on a neighbouring time.
  await expect.poll(async () => Math.round((await middleOf('11am - 12pm')).y - book.y)).toBe(0);
  await page.mouse.dblclick(book.x, book.y, { delay: 50 });

  await expect(page.getByRole('button', { name: /11 am - 12 pm$/ })).toBeVisible();
  await expect(button('Book')).toBeEnabled();
  expect(marketplace.reservations).toHaveLength(before);
});
