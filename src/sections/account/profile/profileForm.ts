import type { CurrentUser } from '@/data/operations/people/currentUser';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { patternDate } from '@/data/rules/days';
import {
  parsePhoneNumber,
  type PhoneNumberValue,
  serializePhoneNumber,
} from '@/data/rules/people/phoneNumbers';
import { isValidPhoneNumber } from '@/flows/phone-number/typedNumbers';

export interface ProfileForm {
  firstname: string;
  lastname: string;
  email: string;
  phone: PhoneNumberValue;
  /** Guests and hosts have one each. */
  introduction: string;
  instagramUsername: string;
  gender: string | null;
  race: string | null;
  birthDate: Dayjs;
}

/** Stands for no birth date: the picker has to begin somewhere. */
const NO_BIRTH_DATE = dayjs();

export const hasBirthDate = ({ birthDate }: Pick<ProfileForm, 'birthDate'>) =>
  !birthDate.isSame(NO_BIRTH_DATE, 'day');

/** A new address or number that still waits to be confirmed stands for the present one: saving the form keeps it. */
export const profileForm = (user: Partial<CurrentUser>, isHost: boolean): ProfileForm => ({
  firstname: user.firstname ?? '',
  lastname: user.lastname ?? '',
  email: user.unconfirmedEmail || user.email || '',
  phone: parsePhoneNumber(user.unconfirmedPhoneNumber || user.phoneNumber),
  introduction: (isHost ? user.aboutHost : user.about) ?? '',
  instagramUsername: user.instagramUsername ?? '',
  gender: user.gender ?? null,
  race: user.race ?? null,
  birthDate: user.birthAt ? dayjs(user.birthAt) : NO_BIRTH_DATE,
});

/** The first part of the page, from its top, that keeps the form from being saved. */
export const firstFault = ({ firstname, lastname, email, phone }: ProfileForm, avatar?: string | null) => {
  if (!avatar) return 'avatar';
  if (!firstname || !lastname || !email) return 'names';
  return isValidPhoneNumber(phone) ? undefined : 'phone';
};

/**
 * What the server is sent. An unchanged address or number isn't: it may be an old one by now, and would wait to be
 * confirmed again. A birth date is a day of the calendar, the same in every time zone.
 */
export const profileChanges = (form: ProfileForm, began: ProfileForm, isHost: boolean) => {
  const { email, phone, introduction, birthDate, ...same } = form;
  const phoneNumber = serializePhoneNumber(phone);
  return {
    ...same,
    email: email === began.email ? undefined : email,
    phoneNumber: phoneNumber === serializePhoneNumber(began.phone) ? undefined : phoneNumber,
    birthAt: hasBirthDate(form) ? patternDate(birthDate) : null,
    ...(isHost ? { aboutHost: introduction } : { about: introduction }),
  };
};
