/*
 * Journeys through the browser's back and forward buttons, checking that history matches what is
 * on the screen. Going back has to close one layer at a time, and going forward must not bring
 * back a form or checkout that is finished. They share the press and layers helpers, and some
 * prepare or read the server's records to make a case possible or to see that nothing was booked.
 */
import type { Page } from '@playwright/test';
import { GUEST_ID } from '../server/people/sample';
import { find } from '../server/refusal';
import { expect, signIn, signInHere, skipMembership, test } from './journey';

/**
 * A string matches any part of a button's name, so 'Book' would also find 'Book now'; a pattern
 * such as /^Book$/ keeps them apart. The last match is pressed because pages below the open one
 * can have buttons of the same name.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const layers = (page: Page) => page.locator('[role=dialog], dialog');

test('going back closes an alert, then the sheet below it, then the page', async ({ page, marketplace }) => {
  // The sheet needs somebody to remove, so the visit must be the guest's own and have at least one
  // other guest.
  const visit = marketplace.reservations.find(
    ({ userId, guestIds }) => userId === GUEST_ID && guestIds?.length,
  );
  await signIn(page, 'guest@fennock.example');
  await page.goto(`/visit/${visit?.id}`);

  const confirmedGuests = page.getByText('1 confirmed guest');
  await confirmedGuests.click();
  await expect(layers(page)).toHaveCount(1);
  await press(page, /^Remove/);
  // With its request cut off, the removal fails and raises an alert over the sheet, which makes
  // two layers. The route is lifted again before going back.
  await page.route('**/graphql', (route) => route.abort());
  await press(page, 'Remove guest');
  await expect(layers(page)).toHaveCount(2);
  await page.unroute('**/graphql');
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(layers(page)).toHaveCount(1);
  await page.goBack();
  await expect(layers(page)).toHaveCount(0);

  // Nothing of a sheet that was closed otherwise is left to go back from.
  await confirmedGuests.click();
  // The page below has a button of that name too.
  await expect(layers(page)).toHaveCount(1);
  await press(page, 'Close');
  await expect(layers(page)).toHaveCount(0);
  await page.goBack();
  await expect(confirmedGuests).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Explore' })).toBeVisible();
});

test('going back from the card sheet leads to the checkout, and nothing is booked', async ({
  page,
  marketplace,
}) => {
  const guest = find(marketplace.people, GUEST_ID);
  const visits = marketplace.reservations.length;
  // Without a saved card, booking has to open the card sheet that this journey goes back from.
  guest.cards = [];
  await signIn(page, 'guest@fennock.example');
  await page.goto('/listings/spot/101');
  await press(page, 'Book now');
  // What has steps is called by the one that shows.
  const title = 'Roamcard onboarding | Fennock';
  await expect(page).toHaveTitle(title);
  await page.goBack();
  await expect(page).not.toHaveTitle(title);
  await page.goForward();
  // Gives the forward step time to settle, so that a title that shows just for a moment doesn't
  // pass.
  await page.waitForTimeout(1000);
  await expect(page).toHaveTitle(title);
  await skipMembership(page);
  await press(page, /^Available times for/);
  await press(page, 'Apply settings');
  await press(page, 'Next week');
  await page.getByRole('radio', { name: /^Wednesday/ }).click();
  await page.getByRole('radio', { name: 'Afternoon' }).click();
  await press(page, '2pm - 3pm');

  const number = page.getByRole('textbox', { name: 'Test card number' });
  await press(page, /^Book$/);
  await number.fill('4242 4242 4242 4242');
  await page.goBack();
  await expect(number).toBeHidden();
  // The button must be usable again: closing the card sheet ends the attempt instead of leaving it
  // pending.
  await expect(page.getByRole('button', { name: /^Book$/ })).toBeEnabled();
  expect(guest.cards).toEqual([]);
  expect(marketplace.reservations).toHaveLength(visits);

  // The app's own way back counts as the browser's does.
  await press(page, /^Back$/);
  await expect(page.getByText('Select date and time')).toBeVisible();
  // The app's Back has already used up one step, so a single step of the browser now leads from
  // the calendar to the listing.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Book now' })).toBeVisible();
});

test('going forward from a booked visit that was closed doesn’t lead to its checkout', async ({ page }) => {
  await page.goto('/reserve/101');
  await signInHere(page, 'guest@fennock.example');
  await press(page, 'Next week');
  await page.getByRole('radio', { name: /^Wednesday/ }).click();
  await page.getByRole('radio', { name: 'Afternoon' }).click();
  await press(page, '2pm - 3pm');
  await press(page, /^Book$/);
  await expect(page.getByText('Confirmed', { exact: true }).last()).toBeVisible();
  // The pages that led to the booking go once the visit shows.
  await page.waitForTimeout(1000);
  await press(page, /^(Back|Close)$/);
  const explore = page.getByRole('tab', { name: 'Explore', selected: true });
  await expect(explore).toBeVisible();
  await page.goForward();
  // Explore is on the screen already, so a check made at once would pass before a wrong forward
  // step could show.
  await page.waitForTimeout(1000);
  await expect(explore).toBeVisible();
});

const SPOT = '/host_account/spots/101/edit';
const FOR_GOOD = [
  'Turn off indefinitely',
  'Not enough bookings',
  /^Deactivate spot$/,
  'Confirm deactivation',
];

// Each row gives a title, who signs in, where to start, the way to a form and the steps that
// finish it. For the dog: from '/', the guest presses Account, My dogs and Mochi, then 'Remove
// this dog' and 'Remove'.
for (const [what, email, path, way, steps] of [
  ['dog that was removed', 'guest', '/', ['Account', 'My dogs', /Mochi/], ['Remove this dog', /^Remove$/]],
  ['block that was made', 'host', SPOT, ['Calendar', 'Add block'], ['Add to calendar']],
  ['spot that was deactivated', 'host', SPOT, ['More actions', 'Deactivate spot'], FOR_GOOD],
] as const) {
  test(`going forward doesn’t lead to the form of the ${what}`, async ({ page }) => {
    // The steps mix buttons, radios and tabs, so a name is looked for among all three.
    const named = (name: string | RegExp) =>
      page
        .getByRole('button', { name })
        .or(page.getByRole('radio', { name }))
        .or(page.getByRole('tab', { name }));
    await signIn(page, `${email}@fennock.example`);
    await page.goto(path);
    for (const name of [...way, ...steps]) await named(name).last().click();
    // The first step stands for the form itself. It has to be gone before going forward, or the
    // check after it would say nothing about history.
    await expect(named(steps[0])).toBeHidden();
    await page.goForward();
    await page.waitForTimeout(1000);
    await expect(named(steps[0])).toBeHidden();
  });
}

// The profile asks for a sign-in, and one step back from it has to reach the Explore tab of the
// address opened before, not the sign-in.
test('going back from a link that needed a sign-in passes over it', async ({ page }) => {
  await page.goto('/listings');
  await page.goto('/profile/2');
  await signInHere(page, 'guest@fennock.example');
  await expect(page.getByText('Come visit my spots!')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Explore', selected: true })).toBeVisible();
  await expect(page).toHaveTitle('Home | Fennock');
});
