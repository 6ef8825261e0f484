/*
 * Provokes two sheets at once: a late answer about reservations wants to open one while the month
 * picker is still open.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { signIn, test } from './test';

test('a sheet that opens by itself waits until the open one has closed', async ({ phone, server }) => {
  const { mishaps, reservations } = server.marketplace;
  const tomorrow = new Date(Date.now() + 24 * 3_600_000).toISOString();
  // Whichever day the test runs, the visits lie ahead.
  for (const visit of reservations) visit.date = tomorrow;
  await signIn(phone, 'host@fennock.example');
  await phone.press('Calendar');
  await phone.press('Month');
  await phone.press(/, visits: /);
  await phone.press('Add blocked time');
  // The host opens a sheet before the calendar knows whom the block concerns.
  mishaps.set('reservations', 'late answer');
  await phone.press('Add to calendar');
  await phone.press(/^\w+ 20\d\d$/);
  await phone.see('Select month');
  // Leaves time for the late answer to arrive while the picker is open.
  await pause(5000);
  phone.back();
  await phone.see('Heads up');
});
