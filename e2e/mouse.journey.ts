/*
 * Plays presses and pulls at the pace of a hand and checks which of them count. The first test
 * drags strips sideways, where a press would be wrong. The second holds the button down long
 * enough for the page to change under it, where the press must still count. The third types with
 * the keyboard, key by key, and compares the result with what the server stored.
 */
import type { Locator } from '@playwright/test';
import { find } from '../server/refusal';
import { expect, signIn, test } from './journey';

test('a mouse pulls what a finger swipes, and presses nothing with it', async ({ page }) => {
  const pull = async (start: Locator, distance: number) => {
    // Hovering scrolls the element into view, so it has to come before its box is read. The pull
    // starts 5 px inside the corner and goes in two halves of 5 steps, which gives the page a run
    // of moves. A distance of -250 leads from x + 5 to x - 245.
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
    // A capturing listener on the window runs before those of the elements below it, and from
    // there the event goes no further. `once` lets later releases through again.
    const keep = (event: Event) => event.stopImmediatePropagation();
    window.addEventListener('pointerup', keep, { capture: true, once: true });
  });
  await pull(filter, -200);
  // No button is down for this move. A strip that still followed the mouse would come back to the
  // right with it and show the filter again.
  await page.mouse.move(385, 400);
  await expect(filter).not.toBeInViewport();
  await expect(filter).not.toBeChecked();

  // A sheet is called by what it asks, not by the number of filters in its button.
  await page.getByRole('checkbox', { name: 'Fewer dogs seen/heard' }).click();
  await page.getByRole('button', { name: /^Search location/ }).click();
  const sheet = page.getByRole('dialog', { name: 'Open now' });
  // Hovering waits until the button stands still, so the click near the top edge comes after the
  // sheet has stopped moving.
  await sheet.getByRole('button').first().hover();
  await page.mouse.click(195, 20);
  await expect(sheet).toBeHidden();
});

test('a slow press counts, though leaving a field moves or takes away what it is on', async ({
  page,
  marketplace,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  // Without a text here, saving is refused and the field gets its mark.
  find(marketplace.spots, '101').describeDogsPresent = '';
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/spots/101/edit');
  await page.getByText('Spot details').click();
  await button('Save changes').click();
  await button('OK').click();
  const dogs = page.getByRole('textbox', { name: 'Dog details' });
  const mark = dogs.locator('..').getByText('This field is required.');
  await dogs.focus();
  // The field loses the focus when the mouse goes down, and the release follows 300 ms later. What
  // the page redraws in between must not swallow the press.
  await button('Save changes').click({ delay: 300 });
  await button('OK').click();
  await expect(mark).toBeVisible();
  // With a text in the field its mark goes away, which can shift the question below while its
  // button is held down.
  await dogs.fill('None');
  const question = page.getByText(/^Other domestic animals/).last();
  await question.locator('..').getByRole('button').click({ delay: 300 });
  await expect(page.getByRole('heading', { name: 'Spot details', exact: true })).toBeVisible();
  await expect(mark).toBeHidden();

  await page.goto('/search');
  await page.getByRole('button', { name: /^Search location/ }).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Search location/ })
    .click();
  const place = page.getByRole('textbox', { name: 'Search location' });
  await place.fill('green');
  // Pressing "Clear" takes the focus from the field it belongs to. The empty value shows that the
  // release was still heard.
  await button('Clear').click({ delay: 300 });
  await expect(place).toHaveValue('');
});

test('a discount is what was typed, also where an empty one has been looked at', async ({
  page,
  marketplace,
}) => {
  const field = (name: string) => page.getByRole('textbox', { name });
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  await signIn(page, 'host@fennock.example');
  await page.goto('/host_account/spots/102/edit');
  await page.getByText('Discount codes').click();
  await press('Create discount code');
  // Visits the field while it is empty and leaves it again. The keys typed later add to what the
  // field holds, so anything left behind by this visit would end up in the amount.
  await field('Discount value').click();
  await field('Discount code').click();
  await page.keyboard.type('FIVE');
  await field('Discount value').click({ delay: 100 });
  await page.keyboard.type('5');
  await press('Save discount code');
  await expect(page.getByText('FIVE')).toBeVisible();
  expect(find(marketplace.spots, '102').discounts).toMatchObject([{ code: 'FIVE', amount: 5 }]);
});
