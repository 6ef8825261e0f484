/*
 * Checks that confirming an end in Android’s time dialog without changing it costs a block only
 * its seconds, not its last day.
 */
import { addDays, today, toEndOfLocalDate, toStartOfLocalDate } from '../../src/data/rules/days';
import { expect, signIn, test } from './test';

test('a longer block keeps its last day when its end is confirmed in Android’s dialog', async ({
  phone,
  server,
}) => {
  const zone = 'America/Chicago';
  const lastDay = addDays(today(zone), 2);
  const ends = toEndOfLocalDate(lastDay, zone).toISOString();
  const block = server.marketplace.blocks.find(({ spotId }) => spotId === '103')!;
  // Changed in place, so this same `block` object can be polled below for what the app saved.
  Object.assign(block, { starts: toStartOfLocalDate(today(zone), zone).toISOString(), ends });
  await signIn(phone, 'host@fennock.example');
  await phone.press('Calendar');
  await phone.press('Blocked');
  await phone.press(/^To: \w+ \d/);
  // The day is pressed without a leading zero: '07' becomes '7'.
  await phone.press(String(Number(lastDay.slice(-2))));
  await phone.press('To: 12:00 AM');
  await phone.press('OK');
  await phone.press('Add to calendar');
  // What is saved ends with the last minute, without its seconds.
  await expect.poll(() => block.ends).toBe(ends.replace('59.999', '00.000'));
});
