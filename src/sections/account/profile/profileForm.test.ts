/*
 * Checks how a user becomes a form, how a form becomes the changes to send, and which part is
 * reported first when it can't be saved.
 */
import { dayjs } from '@/data/rules/dayjs';
import { firstFault, profileChanges, profileForm } from './profileForm';

const USER = {
  firstname: 'Gina',
  lastname: 'Park',
  email: 'gina@example.com',
  about: 'A guest',
  aboutHost: 'A host',
  phoneNumber: null,
  unconfirmedPhoneNumber: '12133734253',
};

// The zone outlasts the test that sets it, so it is put back at the end.
afterAll(() => setTimeZone('UTC'));

test.each(['Pacific/Honolulu', 'UTC', 'Pacific/Auckland'])('in %s a birth date keeps its day', (zone) => {
  setTimeZone(zone);
  const form = profileForm({ ...USER, birthAt: '2001-03-05' }, false);
  expect(profileChanges(form, form, false).birthAt).toBe('2001-03-05');
  // Late evening on purpose: in Honolulu, ten hours behind UTC, this moment is already 2000-01-01
  // in UTC, so formatting by UTC would give the wrong day.
  const birthDate = dayjs(new Date(1999, 11, 31, 23, 30));
  expect(profileChanges({ ...form, birthDate }, form, false).birthAt).toBe('1999-12-31');
  // Today stands for none.
  expect(profileChanges({ ...form, birthDate: dayjs() }, form, false).birthAt).toBeNull();
});

test('a guest and a host change their own introduction', () => {
  // The form is compared with that of an empty user, so the phone number counts as changed and is
  // sent.
  const sent = (isHost: boolean) =>
    profileChanges(profileForm(USER, isHost), profileForm({}, isHost), isHost);
  expect(sent(false)).toMatchObject({ about: 'A guest', phoneNumber: '12133734253', birthAt: null });
  expect(sent(false)).not.toHaveProperty('aboutHost');
  expect(sent(true)).toMatchObject({ aboutHost: 'A host' });
  expect(sent(true)).not.toHaveProperty('about');
});

// The first two rows have several faults at once and so pin down the order: picture, names, phone.
test.each([
  ['avatar', { email: '' }, null],
  ['names', { email: '', unconfirmedPhoneNumber: '1213' }, 'portrait.jpg'],
  ['phone', { unconfirmedPhoneNumber: '1213' }, 'portrait.jpg'],
  ['phone', { unconfirmedPhoneNumber: null }, 'portrait.jpg'],
  [undefined, {}, 'portrait.jpg'],
])('what keeps the form from being saved first: %s', (fault, changes, avatar) => {
  expect(firstFault(profileForm({ ...USER, ...changes }, false), avatar)).toBe(fault);
});
