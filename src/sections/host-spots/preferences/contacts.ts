import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { isValidEmail } from '@/data/rules/formats';

/** Somebody who hears of bookings too. Without an id the server doesn't know of it yet. */
export interface NotifiedContact {
  id?: string;
  contact: string;
}

export const MAX_CONTACTS = 4;

/** A typed address or number in the form that is kept; nothing when it is neither. */
export const readContact = (typed: string): string | undefined => {
  const text = typed.trim();
  if (isValidEmail(text)) return text;
  const number = parsePhoneNumberFromString(text, 'US');
  return number?.isValid() ? number.formatInternational() : undefined;
};

export const formatContact = (contact: string): string => {
  if (isValidEmail(contact)) return contact;
  const number = parsePhoneNumberFromString(contact.startsWith('+') ? contact : `+${contact}`);
  return number?.isValid() ? number.formatNational() : contact;
};

/** As it is sent. */
export const bare = ({ contact }: NotifiedContact) => contact.replace(/\s/g, '');

/** What the server hasn't heard of, each once and without blanks. */
export const newContacts = (contacts: readonly NotifiedContact[]) => [
  ...new Set(contacts.filter(({ id }) => !id).map(bare)),
];
