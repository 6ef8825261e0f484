import type { Locator } from '@playwright/test';
import { expect, signIn, test } from './journey';

test('a mouse pulls what a finger swipes, and presses nothing with it', async ({ page }) => {
  const pull = async (start: Locator, distance: number) => {
    await start.hover();
    const { x, y } = (await start.boundingBox())!;
    await page.mouse.move(x + 5, y + 5);
    await page.mouse.down();
    await page.mouse.move(x + 5 + distance / 2, y + 5, { steps: 5 });
    await page.mouse.move(x + 5 + distance, y + 5, { steps: 5 });
    await page.mouse.up();
  };
  await signIn(page, 'guest@fennock.example');
  const visit = page.getByText('Active visit');
  await pull(visit, -250);
  await expect(visit).not.toBeInViewport();
  // The next one stands in its place, as after a swipe.
  await expect(page.getByRole('button', { name: 'Woodinville vineyard field' }).first()).toBeInViewport({
    ratio: 1,
  });

  await page.getByRole('button', { name: 'Explore spots' }).click();
  const filter = page.getByRole('checkbox', { name: 'Fully fenced' });
  // A release that goes elsewhere isn't heard. The strip doesn't follow the mouse any longer then.
  await page.evaluate(() => {
    const keep = (event: Event) => event.stopImmediatePropagation();
    window.addEventListener('pointerup', keep, { capture: true, once: true });
  });
  await pull(filter, -200);
  await page.mouse.move(385, 400);
  await expect(filter).not.toBeInViewport();
  await expect(filter).not.toBeChecked();

  // A sheet is called by what it asks, not by the number of filters in its button.
  await page.getByRole('checkbox', { name: 'Fewer dogs seen/heard' }).click();
  await page.getByRole('button', { name: /^Search location/ }).click();
  await expect(page.getByRole('dialog', { name: 'Open now' })).toBeVisible();
});
