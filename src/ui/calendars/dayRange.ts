/*
 * Holds the rules of picking a range of days by taps, and turns such a range into marks for a
 * month calendar. A tap goes through `newRange`, and the start and end it gives can be passed to
 * `setupMarkedDates`. Neither keeps any state, so the owner holds the range.
 */
import type { MarkedDates } from 'react-native-calendars/src/types';
import { type Day, startEndDaysPeriod, today } from '@/data/rules/days';
import { Palette } from '@/palette';

type DayMark = MarkedDates[string];

interface DayRange {
  newStartDate: Day | null;
  newEndDate: Day | null;
}

/** What a tap on a day makes of a range. */
export const newRange = (start: Day | null, end: Day | null, tapped: Day): DayRange => {
  if (!start) return { newStartDate: tapped, newEndDate: tapped };
  // A tap on either end clears the range, so the next tap starts a new one.
  if (tapped === start || tapped === end) return { newStartDate: null, newEndDate: null };
  // With 10 to 20 March, a tap on the 15th gives 10 to 15, and one on the 7th gives 7 to 20.
  return tapped > start
    ? { newStartDate: start, newEndDate: tapped }
    : { newStartDate: tapped, newEndDate: end };
};

const customContainerStyle = { borderRadius: 4 };
const END_LOOK = { color: Palette.primaryGreen500, textColor: Palette.white, customContainerStyle };
const MIDDLE_LOOK = { color: Palette.showWhite, textColor: Palette.primaryGreen500, customContainerStyle };

/** The marks of a range, and of today outside it, for a month calendar with period marking. */
export const setupMarkedDates = (
  start: Day | null,
  end: Day | null,
  middleLook: DayMark = MIDDLE_LOOK,
): MarkedDates => {
  // Today goes in first, so that a range that covers it replaces its dot.
  const marks: MarkedDates = { [today()]: { marked: true, dotColor: Palette.primaryGreen500 } };
  if (!start) return marks;
  const last = end ?? start;
  for (const day of startEndDaysPeriod(start, last)) marks[day] = { selected: true, ...middleLook };
  // The ends are written after the loop, so their look replaces a middle mark of the same day.
  marks[start] = { startingDay: true, ...END_LOOK };
  // For a single day this would overwrite the start mark.
  if (last !== start) marks[last] = { endingDay: true, ...END_LOOK };
  return marks;
};
