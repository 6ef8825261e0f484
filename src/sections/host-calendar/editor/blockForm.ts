import { CUSTOM_DAYS, NOT_REPEAT } from '@/data/rules/bookings/calendarBlockOptions';
import {
  type Day,
  getWeekDay,
  patternDate,
  repeatUntilDay,
  toEndOfLocalDate,
  unitDateAndTime,
} from '@/data/rules/days';
import { END_OF_DAY, minutesOf, roundEndTime } from '@/data/rules/timesOfDay';
import type { Zone } from '@/data/rules/timeZone';
import type { Recurrent } from '@/data/schema/enumerations';
import type { CalendarBlock } from '../blockDays';

/** Dates and clock times as the host reads them at the spot. They become instants when they are sent. */
export interface BlockForm {
  startDay: Day;
  /** Minutes after midnight. */
  startMinutes: number;
  endDay: Day;
  endMinutes: number;
  repeatAt: typeof NOT_REPEAT | Recurrent;
  /** Keys of `WEEK_DAYS` in the order in which they were chosen. */
  customDays: readonly string[];
  /** Chosen as such, and neither date nor time since. */
  entireDay: boolean;
  isRepeatUntil: boolean;
  repeatUntil: Day;
}

/** Midnight as an end belongs to the day before it, as does the last minute of that day. */
const endOf = ({ ends }: CalendarBlock) => ({
  endDay: patternDate(ends.subtract(1, 'second')),
  endMinutes: minutesOf(roundEndTime(ends)) || END_OF_DAY,
});

/** For a block, or for a whole new day. */
export const openForm = (day: Day, block?: CalendarBlock): BlockForm => {
  const startDay = block ? patternDate(block.starts) : day;
  const weekDays = block?.weekDays?.map(String) ?? [];
  return {
    startDay,
    startMinutes: block ? minutesOf(block.starts) : 0,
    ...(block ? endOf(block) : { endDay: day, endMinutes: END_OF_DAY }),
    repeatAt: block?.recurrentType ?? (weekDays.length ? CUSTOM_DAYS : NOT_REPEAT),
    customDays: weekDays.length ? weekDays : [getWeekDay(startDay)],
    entireDay: false,
    isRepeatUntil: !!block?.stops,
    repeatUntil: block?.stops ? patternDate(block.stops) : day,
  };
};

export const isOneDay = ({ startDay, endDay }: BlockForm) => startDay === endDay;

export const isRepeating = ({ repeatAt }: BlockForm) => repeatAt !== NOT_REPEAT;

/** A date or a time was chosen. Midnight as the end is the end of that day, which reads alike. */
export const withChoice = (form: BlockForm, choice: Partial<BlockForm>): BlockForm => {
  const changed = { ...form, entireDay: false, ...choice };
  return { ...changed, endMinutes: changed.endMinutes || END_OF_DAY };
};

/** The week day of the start, and the others that were chosen. */
export const daysWithStart = ({ customDays: [, ...others] }: BlockForm, startDay: Day) => {
  const weekDay = getWeekDay(startDay);
  return [weekDay, ...others.filter((other) => other !== weekDay)];
};

/** Why such a block can't be. */
export const formFault = (form: BlockForm) => {
  const { startDay, startMinutes, endDay, endMinutes } = form;
  if (endDay < startDay || (isOneDay(form) && endMinutes <= startMinutes))
    return 'End time must be after start time';
  if (!isOneDay(form) && isRepeating(form)) return 'Recurring blocks cannot be multi-day';
  return undefined;
};

export const STOPS_TOO_EARLY = 'Reccuring block stop time must be after end time';

/** Taking out the only day of a repetition may leave such a block, saving never does. */
export const stopFault = (form: BlockForm) =>
  isRepeating(form) && form.isRepeatUntil && form.repeatUntil < form.startDay ? STOPS_TOO_EARLY : undefined;

/** What the server is told. The end of a day goes out as its last minute, a block over several days as a one-off. */
export const preparedBlockForRequest = (form: BlockForm, tz: Zone) => {
  const { startDay, startMinutes, endDay, endMinutes, repeatAt, customDays, entireDay } = form;
  const starts = unitDateAndTime(startDay, startMinutes, tz);
  const ends = entireDay
    ? toEndOfLocalDate(startDay, tz)
    : unitDateAndTime(endDay, Math.min(endMinutes, END_OF_DAY - 1), tz);
  return {
    starts: starts.toISOString(),
    ends: ends.toISOString(),
    weekDays: isOneDay(form) && repeatAt === CUSTOM_DAYS ? customDays.map(Number) : [],
    stops: isOneDay(form) && form.isRepeatUntil ? repeatUntilDay(form.repeatUntil, tz) : null,
    recurrentType: isOneDay(form) && repeatAt !== NOT_REPEAT ? repeatAt : null,
  };
};

export type BlockVariables = ReturnType<typeof preparedBlockForRequest>;
