/*
 * Drives the app on a phone against a local server and checks both sides: what the screen says and
 * what the server holds. The journeys share no steps, so each begins at the signed-out start.
 */
import { expect, signIn, test } from './test';

test('a guest signs in, books a visit, and is still signed in at the next start', async ({
  phone,
  server,
}) => {
  await signIn(phone, 'guest@fennock.example');
  await phone.press('Skip to free trial');
  await phone.press(/^Skip( \(limited time\))?$/);
  await phone.press('Explore spots');
  await phone.press('Hilltop meadow with a Sound view');
  await phone.press('Book now');
  await phone.press('Skip to free trial');
  await phone.press(/^Skip( \(limited time\))?$/);
  await phone.press('Next week');
  await phone.press(/^Wednesday/);
  await phone.press('Afternoon');
  await phone.press('2pm - 3pm');
  // Counted just before the last press, so the check doesn't depend on how many reservations the
  // marketplace starts with.
  const before = server.marketplace.reservations.length;
  await phone.press('Book');
  // The press may be over before the server has stored the visit, hence the polling.
  await expect.poll(() => server.marketplace.reservations.length).toBe(before + 1);

  // Nobody signs in again after this start, so the greeting shows that the session was kept.
  await phone.start();
  await phone.see(/^Happy Vevuzez, Gina/);
});

test('a new screen scrolls at once', async ({ phone }) => {
  await phone.press('Sign in');
  expect(await phone.flick(/forgot/)).toBe(true);
});

test('a broken connection is told in plain words', async ({ phone, server }) => {
  await phone.press('Sign in');
  await phone.type('loginField', 'guest@fennock.example');
  await phone.type('passwordField', 'walkies');
  // Stopped only when the form is filled in, so the submission is what meets the broken
  // connection.
  void server.stop();
  await phone.press('submitButton');
  await phone.see('Network request failed');
});
