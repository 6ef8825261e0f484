import { store } from '@/platform/store';
import { openMarketplace } from '../../../tests/marketplace';
import { drawnPlaymatesGroup, isNewUser, storeRequiredRoamcard } from './newUser';
import type { SignedInUser } from './postActions';

type User = Partial<SignedInUser>;
const VISIT = [{ id: '1' }];

test.each<[user: User, required: string | null]>([
  [{ testGroups: { globalRequiredRoamcard: false } }, '0'],
  [{ testGroups: { globalRequiredRoamcard: true }, reservations: VISIT }, '1'],
  [{ reservations: VISIT }, null],
  [{ reservations: [] }, '1'],
])('for %j the device keeps %s as the need for a membership', async (user, required) => {
  await store.setItem('globalRequiredRoamcard', 'before');
  await storeRequiredRoamcard({ id: '1', ...user });
  expect(await store.getItem('globalRequiredRoamcard')).toBe(required);
});

test.each<[stored: string, user: User, sent: string[] | undefined]>([
  ['0', { dogs: [] }, ['appPlaymatesMobile', 'false']],
  ['1', { dogs: [] }, ['appPlaymatesMobile', 'true']],
  ['', { dogs: [] }, undefined],
  ['1', { dogs: [], testGroups: { appPlaymatesMobile: false } }, undefined],
  ['1', { dogs: [], reservations: VISIT }, undefined],
  // A fresh sign-in doesn't tell of the dogs; the server knows some.
  ['1', {}, undefined],
])('with "%s" on the device and %j the server gets %j', async (stored, user, sent) => {
  await openMarketplace('guest@fennock.example');
  await store.setItem('appPlaymatesMobile', stored);
  expect(await drawnPlaymatesGroup({ id: '1', ...user })).toEqual(sent);
});

test.each([
  [undefined, true],
  ['2026-03-01T12:00:30Z', true],
  ['2026-03-01T12:01:30Z', true],
  ['2026-03-01T11:59:00Z', false],
])('an account of %s is new one minute past noon: %s', (createdAt, isNew) => {
  expect(isNewUser({ createdAt }, new Date('2026-03-01T12:01:00Z'))).toBe(isNew);
});
