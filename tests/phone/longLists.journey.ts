import { bookDaily } from '../visits';
import { expect, signIn, test } from './test';

test('a long list with pinned days keeps its length and shows no gaps while it is scrolled', async ({
  phone,
  server,
}) => {
  bookDaily(server.marketplace, 1);
  await signIn(phone, 'host@fennock.example');
  await phone.press('Reservations');
  const { lost, gaps } = await phone.scrollToEnd(/^Tomorrow/, '9 dogs');
  // The spinner goes before the rows come that it stood for.
  expect(lost).toBeLessThan(100);
  expect(gaps).toBe(0);
});
