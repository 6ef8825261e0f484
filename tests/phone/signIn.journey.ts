/*
 * Signs in from the account page as a guest and expects both the permission dialog and the guest's
 * name.
 */
import { signIn, test } from './test';

test('a guest who looked around first signs in while the phone asks for permissions', async ({ phone }) => {
  phone.askForPermissions('allowed');
  await phone.press('Sign up later');
  await phone.press('Account');
  await signIn(phone, 'guest@fennock.example');
  await phone.see(/^Allow /);
  await phone.see('Gina P.');
});
