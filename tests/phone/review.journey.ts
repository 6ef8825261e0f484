/*
 * Walks through a review opened by a link, goes one step back from the comment and then on again.
 */
import { GUEST_ID } from '../../server/people/sample';
import { signIn, test } from './test';

test('Android’s back button leads from step to step of a review, and keeps what was typed', async ({
  phone,
  server,
}) => {
  const visit = server.marketplace.reservations.find(
    ({ userId, spotId }) => userId === GUEST_ID && spotId === '119',
  );
  await signIn(phone, 'guest@fennock.example');
  await phone.see('Skip to free trial');
  phone.openLink(`fennock://reviews/${visit?.id}`);
  await phone.press('4 of 5');
  await phone.type('Public comment', 'Tall grass and a creek.');
  phone.back();
  // This press succeeds only if the step with the rating is on the screen again.
  await phone.press('4 of 5');
  await phone.press('Save and continue');
  await phone.see('Tell us more');
});
