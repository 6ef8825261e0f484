import { MAX_AVAILABLE_TIME_LENGTH } from './constants';

export const roundRating = (rating: number): string => rating.toFixed(2);

/** Grouped as the device's language does. */
export const formatLargeNumber = (count: number): string =>
  count > 1000 ? count.toLocaleString() : String(count);

/** 0 stands for a visit as long as the guest likes. */
export const visitLengthTextFormat = (hours: number): string => {
  if (hours === 0.5) return '30 minutes';
  if (hours === 0) return 'No limit';
  return `${hours} ${hours === 1 ? 'hour' : 'hours'}`;
};

/** A time of day given as decimal hours: 13.5 is "1:30 pm". */
export const convertFormat24to12 = (hour: number, withMinutes = true): string => {
  const wholeHour = Math.trunc(hour);
  const minutes = Math.round((hour - wholeHour) * 60);
  const time = `${wholeHour % 12 || 12}${withMinutes ? `:${String(minutes).padStart(2, '0')}` : ''}`;
  return `${time} ${wholeHour < 12 ? 'am' : 'pm'}`;
};

const halfHours = (from: number, to: number, labelOf: (hours: number) => string) =>
  Array.from({ length: Math.floor((to - from) * 2) + 1 }, (_, step) => {
    const value = from + step / 2;
    return { value, label: labelOf(value) };
  });

/** Start times from midnight to 11 pm; 11:30 pm is not offered. */
export const fillAvailableTime = () => halfHours(0, 23, (hour) => convertFormat24to12(hour));

/** Visit lengths. A `max` of 0 or none is the longest that the app offers. */
export const fillAvailableTimeLength = (min = 0.5, max?: number | null) =>
  halfHours(min, max || MAX_AVAILABLE_TIME_LENGTH, visitLengthTextFormat);

export const isHost = (user?: { spots?: readonly unknown[] | null } | null): boolean =>
  Boolean(user?.spots?.length);

const LOCAL_PART = /[^\s@"<>()[\]\\.,;:]+(\.[^\s@"<>()[\]\\.,;:]+)*|".+"/;
const DOMAIN = /\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,}/;
const EMAIL = new RegExp(`^(${LOCAL_PART.source})@(${DOMAIN.source})$`, 'i');

export const isValidEmail = (text: string): boolean => EMAIL.test(text);
