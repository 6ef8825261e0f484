import { test } from './test';

test('a link that is tapped before the app reaches the server opens over the home page', async ({
  phone,
  server,
}) => {
  await phone.press('Sign in');
  await phone.type('loginField', 'guest@fennock.example');
  await phone.type('passwordField', 'walkies');
  await phone.press('submitButton');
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
