import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { END_OF_DAY, minutesOf } from '../blockDays';

/**
 * A clock time for what reads hour and minute only, on a day on which no clock changes. The end of a day is its last
 * second.
 */
export const clockOf = (minutes: number): Dayjs =>
  dayjs('2001-01-10').add(Math.min(minutes * 60, END_OF_DAY * 60 - 1), 'second');

/** What was chosen in a time picker, which opens the end of a day at midnight and 59 seconds. */
export const pickedEnd = (time: Dayjs) =>
  minutesOf(time) === 0 && time.second() === 59 ? END_OF_DAY : minutesOf(time);
