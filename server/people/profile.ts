import type { Records } from '../records';
import { freeEmail } from './accounts';
import { sendConfirmation } from './confirmations';
import type { PersonRecord, Profile } from './records';

/** What `updateUser` carries beside the id. A field that wasn't sent is absent and stays as it is. */
export interface ProfileChanges extends Partial<Profile> {
  email?: string | null;
  phoneNumber?: string | null;
  testGroups?: string[] | null;
  bannerStatuses?: string[] | null;
}

/** Flags arrive as one list: a name, then "true" or "false". */
const setFlags = (flags: Record<string, boolean>, pairs?: string[] | null) => {
  pairs?.forEach((text, i) => {
    if (i % 2) flags[pairs[i - 1] ?? ''] = text === 'true';
  });
};

/** A new address waits until it is confirmed; the present one stays in use until then. */
const changeEmail = (marketplace: Records, person: PersonRecord, email: string) => {
  const address = freeEmail(marketplace, email, person);
  const waiting = address === person.email ? null : address;
  if (waiting === person.unconfirmedEmail) return;
  person.unconfirmedEmail = waiting;
  if (waiting) sendConfirmation(marketplace, person, 'confirmation_token');
};

/** The same for a number; none at all needs no confirmation. */
const changePhoneNumber = (marketplace: Records, person: PersonRecord, phoneNumber: string | null) => {
  if (!phoneNumber) Object.assign(person, { phoneNumber: null, phoneNumberVerified: false });
  const waiting = phoneNumber === person.phoneNumber ? null : phoneNumber || null;
  if (waiting === person.unconfirmedPhoneNumber) return;
  person.unconfirmedPhoneNumber = waiting;
  if (waiting) sendConfirmation(marketplace, person, 'sms_confirmation_token');
};

export const updateProfile = (marketplace: Records, person: PersonRecord, changes: ProfileChanges) => {
  const { email, phoneNumber, testGroups, bannerStatuses, ...profile } = changes;
  if (email) changeEmail(marketplace, person, email);
  if (phoneNumber !== undefined) changePhoneNumber(marketplace, person, phoneNumber);
  // Clients send an instant for a date; its day counts.
  if (profile.birthAt) profile.birthAt = profile.birthAt.slice(0, 10);
  if (profile.payoutAccountId === null) person.payoutEnabled = false;
  setFlags(person.testGroups, testGroups);
  setFlags(person.bannerStatuses, bannerStatuses);
  return Object.assign(person, profile);
};
