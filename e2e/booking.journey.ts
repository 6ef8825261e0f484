/*
 * Two journeys from the list of spots to a paid visit, one smooth with a new account and one in
 * which nearly each step fails once. Both drive the page as a guest would and then compare the
 * server's reservations with the number there was at the start. The second one plants mishaps just
 * before the press that is to meet them, so the order of its steps matters.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import type { Records } from '../server/records';
import { GUEST_ID, HOST_ID } from '../server/people/sample';
import { find } from '../server/refusal';
import { askAs, expect, signInHere, skipMembership, test } from './journey';

/**
 * Credits are the price of one hour here: two hours make 12 * 2 = 24, which the page shows as $24
 * and the payment has to match.
 */
const MEADOW = { id: '101', title: 'Hilltop meadow with a Sound view', credits: 12 };

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** In the calendar: the Wednesday of next week, at an hour of the afternoon. */
const chooseTime = async (page: Page, time: string) => {
  await press(page, 'Next week');
  await page.getByRole('radio', { name: /^Wednesday/ }).click();
  await page.getByRole('radio', { name: 'Afternoon' }).click();
  await press(page, time);
};

const enterCard = async (page: Page, number: string) => {
  await page.getByRole('textbox', { name: 'Test card number' }).fill(number);
  await page.getByRole('button', { name: /^Pay/ }).click();
};

const isConfirmed = (page: Page) => expect(page.getByText('Confirmed', { exact: true }).last()).toBeVisible();

/**
 * Relies on new reservations being added at the end: with 5 before and 6 now, slice(5) gives the
 * one that was made since.
 */
const newVisits = ({ reservations }: Records, count: number) => reservations.slice(count);

test('a new guest signs up, finds a fenced spot, books and pays, and the host sees the visit', async ({
  page,
  context,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  await page.goto('/');
  await page.getByRole('link', { name: 'Sign up later' }).click();

  await page.getByRole('checkbox', { name: 'Fully fenced' }).click();
  const email = page.getByRole('textbox', { name: 'Email address' }).last();
  // Pressing the email field brings up the other fields. The focus has to survive that, or the
  // guest would be typing into nothing.
  await email.click();
  await expect(page.getByRole('textbox', { name: 'First name' })).toBeVisible();
  await expect(email).toBeFocused();
  await email.fill('robin@example.com');
  await page.getByRole('textbox', { name: 'First name' }).fill('Robin');
  await page.getByRole('textbox', { name: 'Last name' }).fill('Rivers');
  await page.getByRole('textbox', { name: 'Password' }).fill('fetch the ball');
  await press(page, 'Create account');
  // The filter was set before the account existed and must still hold after the sign-up.
  await expect(page.getByRole('checkbox', { name: 'Fully fenced', checked: true })).toBeVisible();
  await expect(page.getByText('12 spots found')).toBeVisible();

  await page.getByRole('link', { name: MEADOW.title }).click();
  await press(page, 'Book now');
  await skipMembership(page);
  await page.getByRole('button', { name: /^Available times for/ }).click();
  await page.getByRole('combobox', { name: 'Length' }).selectOption('2 hours');
  await press(page, 'Apply settings');
  await chooseTime(page, '2pm - 4pm');

  const total = MEADOW.credits * 2;
  await expect(page.getByText(`$${total}`, { exact: true })).toBeVisible();
  // What is missing stays on the screen until it has been read, however often the button is pressed.
  await press(page, 'Book');
  await press(page, 'Book');
  await expect(page.getByText('Please fill in all required fields')).toBeVisible();
  await page.getByRole('combobox', { name: /^How did you first hear/ }).selectOption('Trainer');
  await page.getByRole('checkbox', { name: 'I agree to the terms' }).click();
  await press(page, 'Book');
  await enterCard(page, '4242 4242 4242 4242');
  await isConfirmed(page);

  const visits = newVisits(marketplace, before);
  // The list has to match in length too, so a second booking or a second payment would fail here.
  expect(visits).toMatchObject([{ spotId: MEADOW.id, length: 2, payments: [total] }]);
  const { id } = visits[0]!;
  // A new page of the same context shares its storage, so the guest is still signed in, but the
  // visit has to come from the server.
  const later = await context.newPage();
  await later.goto(`/visit/${id}`);
  await isConfirmed(later);
  const { data } = await askAs(
    marketplace,
    HOST_ID,
    '{ reservationsPaged(asHost: true, status: ["upcoming"], limit: 50) { collection { id } } }',
  );
  // The quotes around the id keep 12 from being found inside 112.
  expect(JSON.stringify(data)).toContain(`"${id}"`);
});

test('whatever goes wrong on the way, a guest books and pays once, and is told the truth', async ({
  page,
  marketplace,
}) => {
  const before = marketplace.reservations.length;
  // No saved card, so that the payment has to pass through the card form, where a card can be
  // refused.
  find(marketplace.people, GUEST_ID).cards = [];
  const message = (text: string) => page.getByRole('alertdialog').getByText(text);

  await page.goto('/');
  await page.getByRole('link', { name: 'Sign up later' }).click();
  await page.getByRole('link', { name: MEADOW.title }).click();
  await press(page, 'Book now');
  await page.getByText('Sign in', { exact: true }).last().click();
  await signInHere(page, 'guest@fennock.example');
  await skipMembership(page);
  await expect(page.getByText('Select date and time')).toBeVisible();

  // The price fails to come: nothing is booked at a price that the guest hasn't seen.
  marketplace.mishaps.set('tryReserve', 'failure');
  await chooseTime(page, '2pm - 3pm');
  await expect(message('Something went wrong.')).toBeVisible();
  await press(page, 'OK');
  // This first press books nothing; it brings up the price that failed to load. The card form
  // comes with the next press, after the guest has seen the $2.
  await press(page, 'Book');
  await expect(message('It is now $2.')).toBeVisible();
  await press(page, 'OK');

  // The card is refused; and while the guest looks for another one, somebody books the time.
  await press(page, 'Book');
  await enterCard(page, '4000 0000 0000 0002');
  await expect(page.getByText('Your card was declined.')).toBeVisible();
  // Person 3 takes the very time that the guest chose: the week starts on Sunday, and ten days
  // later is the Wednesday of next week, with 14 for 2pm.
  const { errors } = await askAs(
    marketplace,
    '3',
    `mutation ($date: String) {
      createPaymentMethod(pmId: "pm_card_mastercard", default: true)
      reserve(spotId: "${MEADOW.id}", date: $date, time: 14, length: 1) { id }
    }`,
    { date: dayjs().startOf('week').add(10, 'day').format('YYYY-MM-DD') },
  );
  // If this booking had failed, the time would still be free and the next steps would prove
  // nothing.
  expect(errors).toBeUndefined();
  await enterCard(page, '4242 4242 4242 4242');
  await expect(message('This time is no longer available.')).toBeVisible();
  await press(page, 'OK');

  // Another time; the server books it, but its answer gets lost.
  await page.getByRole('button', { name: /^Wed/ }).click();
  await page.getByRole('radio', { name: 'Afternoon' }).click();
  await press(page, '4pm - 5pm');
  marketplace.mishaps.set('reserve', 'lost answer');
  await press(page, 'Book');
  await isConfirmed(page);

  // Person 3's visit is new as well and is left out. One visit with one payment of 2 shows that
  // the lost answer didn't lead to a second booking.
  const visits = newVisits(marketplace, before).filter(({ userId }) => userId === GUEST_ID);
  expect(visits).toMatchObject([{ spotId: MEADOW.id, payments: [2] }]);
});
