import type { MarkedDates } from 'react-native-calendars/src/types';
import { TODAY } from '@/data/rules/bookings/calendarBlocks';
import { dayjs } from '@/data/rules/dayjs';
import { Palette } from '@/palette';

/** A day as "yyyy-MM-dd". Such texts sort like the days. */
export type Day = string;

type DayMark = MarkedDates[string];

interface DayRange {
  newStartDate: Day | null;
  newEndDate: Day | null;
}

export const today: Day = dayjs(TODAY).format('YYYY-MM-DD');

/** What a tap on a day makes of a range. */
export const newRange = (start: Day | null, end: Day | null, tapped: Day): DayRange => {
  if (!start) return { newStartDate: tapped, newEndDate: tapped };
  if (tapped === start || tapped === end) return { newStartDate: null, newEndDate: null };
  return tapped > start
    ? { newStartDate: start, newEndDate: tapped }
    : { newStartDate: tapped, newEndDate: end };
};

const customContainerStyle = { borderRadius: 4 };
const END_LOOK = { color: Palette.primaryGreen500, textColor: Palette.white, customContainerStyle };
const MIDDLE_LOOK = { color: Palette.showWhite, textColor: Palette.primaryGreen500, customContainerStyle };

/** The days after the first one up to the last. They are counted in UTC, where each has its 24 hours. */
const daysAfter = (first: Day, last: Day): Day[] => {
  const days: Day[] = [];
  const date = new Date(first);
  while (date < new Date(last)) {
    date.setUTCDate(date.getUTCDate() + 1);
    days.push(date.toISOString().slice(0, 10));
  }
  return days;
};

/** The marks of a range, and of today outside it, for a month calendar with period marking. */
export const setupMarkedDates = (
  start: Day | null,
  end: Day | null,
  middleLook: DayMark = MIDDLE_LOOK,
): MarkedDates => {
  const marks: MarkedDates = { [today]: { marked: true, dotColor: Palette.primaryGreen500 } };
  if (!start) return marks;
  marks[start] = { startingDay: true, ...END_LOOK };
  if (!end || end === start) return marks;
  for (const day of daysAfter(start, end)) marks[day] = { selected: true, ...middleLook };
  marks[end] = { endingDay: true, ...END_LOOK };
  return marks;
};
