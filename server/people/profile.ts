import type { Marketplace } from '../marketplace';
import { freeEmail } from './accounts';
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

export const updateProfile = (marketplace: Marketplace, person: PersonRecord, changes: ProfileChanges) => {
  const { email, phoneNumber, testGroups, bannerStatuses, ...profile } = changes;
  const address = email ? freeEmail(marketplace, email, person) : person.email;
  if (address !== person.email) Object.assign(person, { email: address, emailVerified: false });
  if (phoneNumber !== undefined && phoneNumber !== person.phoneNumber) {
    Object.assign(person, { phoneNumber, phoneNumberVerified: false });
  }
  setFlags(person.testGroups, testGroups);
  setFlags(person.bannerStatuses, bannerStatuses);
  return Object.assign(person, profile);
};
