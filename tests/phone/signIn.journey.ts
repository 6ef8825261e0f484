import { test } from './test';

test('a guest who looked around first signs in while the phone asks for permissions', async ({ phone }) => {
  phone.askForPermissions('allowed');
  await phone.press('Sign up later');
  await phone.press('Account');
  await phone.press('Sign in');
  await phone.type('loginField', 'guest@fennock.example');
  await phone.type('passwordField', 'walkies');
  await phone.press('submitButton');
  await phone.see(/^Allow /);
  await phone.see('Gina P.');
});
