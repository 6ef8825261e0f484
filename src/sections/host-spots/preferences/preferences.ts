/*
 * Turns a spot into the values that the preference pickers work with, and those back into what the
 * server takes. The two functions mirror each other: a field whose "none" is changed in one has to
 * be changed in the other.
 */
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { dogsListOptions } from '@/data/rules/dogs/dogCounts';
import { HOST_PRESENCE_PREFERENCE } from '@/data/rules/spots/spotOptions';
import { visitLengthTextFormat } from '@/data/rules/timesOfDay';

/**
 * Both ends are included: hours(2, 18) gives 17 choices, from 2 to 18.
 */
const hours = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, step) => ({
    value: from + step,
    label: visitLengthTextFormat(from + step),
  }));

export const MIN_LENGTHS = [{ value: 0.5, label: '30 minutes' }, ...hours(1, 18)];
/**
 * 0 stands for no limit while editing and is sent as null.
 */
export const MAX_LENGTHS = [{ value: 0, label: 'No limit' }, ...hours(2, 18)];
export const DOG_COUNTS = dogsListOptions(20);
export const NOTICE_HOURS = hours(1, 24);
export const HOST_PRESENCE = ['PREFER_MEET', 'PREFER_NOT_MEET'].map((value) => ({
  value,
  label: HOST_PRESENCE_PREFERENCE[value] ?? value,
}));

/**
 * `||` treats a stored 0 like a missing value, so a minimum of 0 becomes 0.5. A presence value
 * that is no longer offered becomes null, since no choice could show it.
 */
export const preferencesOf = (spot: HostSpot) => ({
  minimumLength: spot.minimumLength || 0.5,
  maximumLength: spot.maximumLength ?? 0,
  // 0 is how a spot without a limit was saved.
  maximumDogsAllowed: spot.maximumDogsAllowed || null,
  hostPresencePreference:
    HOST_PRESENCE.find(({ value }) => value === spot.hostPresencePreference)?.value ?? null,
  reservationDelayTime: spot.reservationDelayTime || null,
  availabilityWindow: spot.availabilityWindow || ('null' as const),
  rules: spot.rules ?? '',
  reservationReminders: !!spot.reservationReminders,
});

export type Preferences = Omit<ReturnType<typeof preferencesOf>, 'availabilityWindow'> & {
  /**
   * The word 'null' is a value that a picker can hold as a choice; sending turns it into a real
   * null.
   */
  availabilityWindow: number | 'null';
};

/** Every field has its own way to say "none". */
export const sentPreferences = (preferences: Preferences) => ({
  ...preferences,
  maximumLength: preferences.maximumLength || null,
  maximumDogsAllowed: preferences.maximumDogsAllowed ?? 0,
  reservationDelayTime: preferences.reservationDelayTime ?? 0,
  availabilityWindow: preferences.availabilityWindow === 'null' ? null : preferences.availabilityWindow,
});
