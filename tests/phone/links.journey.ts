/*
 * Checks that a link which arrives while the server is down is kept until a retry succeeds, then
 * opens its visit with the home page beneath.
 */
import { signIn, test } from './test';

test('a link that is tapped before the app reaches the server opens over the home page', async ({
  phone,
  server,
}) => {
  await signIn(phone, 'guest@fennock.example');
  await phone.see('Skip to free trial');
  await server.stop();
  await phone.start();
  await phone.see(/^We could not reach Fennock/);
  phone.openLink('fennock://visit/201');
  await server.start();
  await phone.press('Try again');
  await phone.see('How to get there');
  await phone.press('Close');
  await phone.see(/^Happy/);
});
