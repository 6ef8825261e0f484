/*
 * Runs whole profiles through `setBrazeUser` and compares the attributes that reach Braze. An
 * expected null means that the attribute is cleared, whereas a key left out of the expectation
 * means that it must not be sent at all.
 */
import { braze } from '@/platform/braze';
import { EnergyLevel } from '../schema/enumerations';
import { setBrazeUser } from './brazeUser';

type User = Parameters<typeof setBrazeUser>[0];

const attributesOf = (user: User) => {
  // `send` calls its function at once, so the mock has recorded the attributes by the time this
  // returns and nothing needs awaiting.
  setBrazeUser(user);
  return Object.fromEntries(jest.mocked(braze.setAttribute).mock.calls);
};

/**
 * What a profile without memberships or trials gives; the cases override single keys.
 */
const NONE = { subscription_status: null, trial_status: null, trial_expiration_date: null };

// The first membership alone decides the subscription status: 'ABOUT_TO_CANCEL' before 'ACTIVE'
// gives 'lapsed'. A type such as 'bronze' counts only on an active membership, so the former
// member gets 'cancelled' instead. 'ABOUT_TO_START' has no entry in the status table, so
// `subscription_status` is left out while `membership_type` becomes null.
test.each<[string, User, Record<string, unknown>]>([
  ['no memberships', {}, { ...NONE, membership_type: null }],
  [
    'a trial given up',
    { hasCanceledRoamcardTrial: true, memberships: [] },
    { ...NONE, trial_status: 'expired', membership_type: null },
  ],
  [
    'a second trial',
    {
      hasCanceledRoamcardTrial: true,
      memberships: [{ status: 'FREE_TRIAL', active: true, roamcardType: 'bronze', endsAt: '2026-05-01' }],
    },
    {
      subscription_status: 'trial',
      trial_status: 'active',
      trial_expiration_date: '2026-05-01',
      membership_type: 'bronze',
    },
  ],
  [
    'a member who came through a trial',
    { hasRoamcardTrial: true, memberships: [{ status: 'ACTIVE', active: true, roamcardType: null }] },
    { ...NONE, subscription_status: 'active', trial_status: 'converted', membership_type: 'active' },
  ],
  [
    'a member who never had a trial',
    {
      memberships: [
        { status: 'ABOUT_TO_CANCEL', active: true },
        { status: 'ACTIVE', active: true },
      ],
    },
    { ...NONE, subscription_status: 'lapsed', membership_type: 'lapsed' },
  ],
  [
    'a former member',
    { memberships: [{ status: 'CANCELED', active: false, roamcardType: 'bronze' }] },
    { ...NONE, subscription_status: 'cancelled', membership_type: 'cancelled' },
  ],
  [
    'a membership that has yet to start: no status at all',
    { memberships: [{ status: 'ABOUT_TO_START' }] },
    { trial_status: null, trial_expiration_date: null, membership_type: null },
  ],
])('profile with %s', (_, user, expected) => {
  expect(attributesOf(user)).toEqual({ total_bookings: 0, ...expected });
});

// `city` is null and is sent; `state` is absent and isn't. Names travel as a list, while the
// breeds of both dogs are joined into one text.
test('tells null from absent, and dogs only when there are some', () => {
  const dog = { id: '1', photos: [], reactiveComment: 'Shy', energyLevel: EnergyLevel.Low };
  const profile = {
    email: 'a@fennock.example',
    city: null,
    dogs: [
      { ...dog, name: 'Rex', breeds: ['Beagle', 'Pug'] },
      { ...dog, name: 'Bo', breeds: ['Poodle'] },
    ],
  };
  expect(attributesOf(profile)).toEqual({
    ...NONE,
    city: null,
    total_bookings: 0,
    membership_type: null,
    dog_names: ['Rex', 'Bo'],
    dog_breeds: 'Beagle, Pug, Poodle',
    dog_reactivity: 'Shy, Shy',
    dog_energy_level: 'low, low',
  });
  expect(braze.setEmail).toHaveBeenCalledWith('a@fennock.example');
});
