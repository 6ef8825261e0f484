/*
 * Derives a flat set of Braze attributes from the user's profile and sends each one separately.
 * The status functions read the memberships and earlier trials, and their results meet in
 * `attributes`. From there null goes out to clear a value, and undefined is filtered out so that
 * the value in Braze stays.
 */
import { braze } from '@/platform/braze';
import type { BrazeValue } from '@/platform/braze/types';
import type { CurrentUser } from '../operations/people/currentUser';
import { send } from './send';
import { setBrazeUserAttribute } from './track';

type Membership = Partial<NonNullable<CurrentUser['memberships']>[number]>;
/**
 * A caller may pass part of a profile. Absent plain fields such as `city` leave their attribute
 * alone, but absent reservations count as 0 bookings and absent memberships clear the membership
 * attributes.
 */
type User = Partial<Omit<CurrentUser, 'memberships'>> & { memberships?: readonly Membership[] | null };

/**
 * `status` must be given in lower case, since only the membership's side is converted.
 */
const hasStatus = (membership: Membership, status: string) => membership.status?.toLowerCase() === status;

const SUBSCRIPTION_STATUSES: Partial<Record<string, string>> = {
  free_trial: 'trial',
  active: 'active',
  about_to_cancel: 'lapsed',
  cancelled: 'cancelled',
  canceled: 'cancelled',
};

/** Null without memberships; nothing for a status that the profile doesn't know. */
export const getSubscriptionStatus = ({ memberships }: User) => {
  // Only the first membership counts, active or not, so the order of the list matters.
  const [first] = memberships ?? [];
  return first ? SUBSCRIPTION_STATUSES[first.status?.toLowerCase() ?? ''] : null;
};

/**
 * The order of the checks decides. A running trial wins over one cancelled earlier, and a
 * cancelled one wins over 'converted', which needs both an active membership and a past trial.
 */
export const getTrialStatus = ({ memberships, hasCanceledRoamcardTrial, hasRoamcardTrial }: User) => {
  if (memberships?.some((membership) => hasStatus(membership, 'free_trial'))) return 'active';
  if (hasCanceledRoamcardTrial) return 'expired';
  const isMember = memberships?.some((membership) => membership.active && hasStatus(membership, 'active'));
  return isMember && hasRoamcardTrial ? 'converted' : null;
};

/**
 * Passes over a trial without an end date and takes the next that has one.
 */
export const getTrialExpirationDate = ({ memberships }: User) =>
  memberships?.find((membership) => hasStatus(membership, 'free_trial') && membership.endsAt)?.endsAt ?? null;

/**
 * An active membership of type 'bronze' gives 'bronze'; one without a type falls back to the
 * subscription status. An unknown status ends as null, so this attribute is cleared even where
 * `subscription_status` is left untouched.
 */
export const getMembershipType = (user: User) =>
  user.memberships?.find(({ active }) => active)?.roamcardType || getSubscriptionStatus(user) || null;

/** Null clears an attribute; one that is undefined stays as it was. */
const attributes = (user: User): Record<string, BrazeValue | undefined> => ({
  city: user.city,
  state: user.stateShort,
  first_booking_date: user.firstReservationAt,
  total_bookings: user.reservations?.length ?? 0,
  signup_source: user.firstHear,
  subscription_status: getSubscriptionStatus(user),
  trial_status: getTrialStatus(user),
  trial_expiration_date: getTrialExpirationDate(user),
  membership_type: getMembershipType(user),
  ...(user.dogs?.length && {
    dog_names: user.dogs.map(({ name }) => name ?? ''),
    dog_breeds: user.dogs.map(({ breeds }) => breeds?.join(', ')).join(', '),
    dog_reactivity: user.dogs.map(({ reactiveComment }) => reactiveComment).join(', '),
    dog_energy_level: user.dogs.map(({ energyLevel }) => energyLevel).join(', '),
  }),
});

/** Brings the profile of the signed-in user up to date. */
export const setBrazeUser = (user: User) => {
  const { email } = user;
  // A null email is passed on; only an absent one is skipped.
  if (email !== undefined) void send(() => braze.setEmail(email));
  for (const [key, value] of Object.entries(attributes(user)))
    if (value !== undefined) setBrazeUserAttribute(key, value);
};
