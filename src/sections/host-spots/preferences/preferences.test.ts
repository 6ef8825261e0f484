/*
 * Checks that a spot whose preferences are read into the form and sent without an edit comes out
 * in the form the server takes.
 */
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { preferencesOf, sentPreferences } from './preferences';

// An absent maximum length becomes 0 in the form and null when sent, while 0 dogs becomes null and
// then 0 again. NOT_THERE isn't among the choices, so it is sent as null.
test.each([
  [
    'nothing chosen',
    { maximumDogsAllowed: 0, reservationDelayTime: 0 },
    {
      minimumLength: 0.5,
      maximumLength: null,
      maximumDogsAllowed: 0,
      hostPresencePreference: null,
      reservationDelayTime: 0,
      availabilityWindow: null,
      rules: '',
      reservationReminders: false,
    },
  ],
  [
    'all chosen, some of it no longer offered',
    {
      minimumLength: 1,
      maximumLength: 4,
      maximumDogsAllowed: 3,
      hostPresencePreference: 'NOT_THERE',
      reservationDelayTime: 2,
      availabilityWindow: 60,
      rules: 'Shut the gate',
      reservationReminders: true,
    },
    {
      minimumLength: 1,
      maximumLength: 4,
      maximumDogsAllowed: 3,
      hostPresencePreference: null,
      reservationDelayTime: 2,
      availabilityWindow: 60,
      rules: 'Shut the gate',
      reservationReminders: true,
    },
  ],
])('a spot with %s, saved untouched', (_, spot, sent) =>
  expect(sentPreferences(preferencesOf(spot as HostSpot))).toEqual(sent),
);
