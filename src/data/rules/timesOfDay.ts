import { MAX_AVAILABLE_TIME_LENGTH } from './constants';
import { type Dayjs, dayjs } from './dayjs';
import type { Zone } from './timeZone';
import { type DateValue, inZone } from './zonedDate';

// Blocked time is counted in minutes after midnight, a visit's start and length in hours.

/** In minutes. */
export const END_OF_DAY = 1440;

export const minutesOf = (time: Dayjs) => time.hour() * 60 + time.minute();

/** In hours, as the value shows it itself: 14:45 is 14.75. */
export const convert12to24 = (time: Dayjs | Date): number => minutesOf(dayjs(time)) / 60;

export const convertTimeToNumber = (time: DateValue, tz: Zone): number => convert12to24(inZone(time, tz));

/** An end one minute before a half or full hour moves onto it. */
export function roundEndTime(time: Dayjs): Dayjs;
export function roundEndTime(time: string | number | Date): Date;
export function roundEndTime(time: string | number | Date | Dayjs): Date | Dayjs {
  const end = dayjs(time);
  const rounded = end.minute() % 30 === 29 ? end.add(1, 'minute') : end;
  return dayjs.isDayjs(time) ? rounded : rounded.toDate();
}

/** By clock time alone. Midnight starts a day as the start and ends it as the end. */
export const startTimeBeforeEnd = (start?: Dayjs | Date | null, end?: Dayjs | Date | null): boolean => {
  if (!start || !end) return false;
  const from = convert12to24(start);
  const to = convert12to24(end);
  return from !== to && (from === 0 || to === 0 || from < to);
};

/** 0 stands for a visit as long as the guest likes. */
export const visitLengthTextFormat = (hours: number): string => {
  if (hours === 0.5) return '30 minutes';
  if (hours === 0) return 'No limit';
  return `${hours} ${hours === 1 ? 'hour' : 'hours'}`;
};

/** 13.5 is "1:30 pm", and 25 an hour after midnight. */
export const convertFormat24to12 = (hour: number, withMinutes = true): string => {
  const wholeHour = Math.trunc(hour);
  const minutes = Math.round((hour - wholeHour) * 60);
  const time = `${wholeHour % 12 || 12}${withMinutes ? `:${String(minutes).padStart(2, '0')}` : ''}`;
  return `${time} ${wholeHour % 24 < 12 ? 'am' : 'pm'}`;
};

/** "9:30 PM" */
export const clockText = (minutes: number) => convertFormat24to12(minutes / 60).toUpperCase();

/** 9.5 is "9.30am". */
export const timeListFormatter = (hour: number) =>
  convertFormat24to12(hour, hour % 1 !== 0)
    .replace(':', '.')
    .replace(' ', '');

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
