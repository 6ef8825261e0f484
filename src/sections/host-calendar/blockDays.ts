import type { Dayjs } from '@/data/rules/dayjs';
import { type Day, patternDate } from '@/data/rules/days';
import { END_OF_DAY, minutesOf, roundEndTime } from '@/data/rules/timesOfDay';
import type { Zone } from '@/data/rules/timeZone';
import { inZone } from '@/data/rules/zonedDate';
import { Recurrent } from '@/data/schema/enumerations';
import type { CALENDAR_BLOCK } from '@/data/schema/fragments';
import type { FragmentOf } from '@/data/schema/graphql';

// On which days blocks lie, and when: by calendar dates and the clock of the spot, whatever the device's zone.

export type BlockRecord = FragmentOf<typeof CALENDAR_BLOCK>;

/** A block as the calendar holds it: its times show the clock of the spot. */
export interface CalendarBlock extends Omit<BlockRecord, 'starts' | 'ends' | 'stops'> {
  /** Start and end of its first occurrence when it repeats. */
  starts: Dayjs;
  ends: Dayjs;
  stops: Dayjs | null;
}

export const inSpotZone = (record: BlockRecord, zone: Zone): CalendarBlock => ({
  ...record,
  starts: inZone(record.starts, zone),
  ends: inZone(record.ends, zone),
  stops: record.stops ? inZone(record.stops, zone) : null,
});

/** What decides on which days a block comes back. */
export interface Series {
  firstDay: Day;
  /** Null repeats without end. */
  lastDay: Day | null;
  recurrentType?: string | null;
  weekDays?: readonly (number | null)[] | null;
}

export const isRecurring = ({ recurrentType, weekDays }: Pick<BlockRecord, 'recurrentType' | 'weekDays'>) =>
  !!recurrentType || !!weekDays?.length;

const seriesOf = ({ starts, stops, recurrentType, weekDays }: CalendarBlock): Series => ({
  firstDay: patternDate(starts),
  // A repetition that stops within a day has that day only if it begins before.
  lastDay: stops && patternDate(stops.subtract(minutesOf(starts) * 60_000 + 1, 'millisecond')),
  recurrentType,
  weekDays,
});

const DAY = 86_400_000;

export const comesOn = ({ firstDay, lastDay, recurrentType, weekDays }: Series, day: Day): boolean => {
  if (day < firstDay || (lastDay && day > lastDay)) return false;
  const daysSinceFirst = (Date.parse(day) - Date.parse(firstDay)) / DAY;
  switch (recurrentType) {
    case Recurrent.Daily:
      return true;
    case Recurrent.Weekly:
      return daysSinceFirst % 7 === 0;
    case Recurrent.Biweekly:
      return daysSinceFirst % 14 === 0;
    case Recurrent.Monthly:
      // Leaves out the months without that day.
      return day.slice(-2) === firstDay.slice(-2);
    default:
      return !!weekDays?.includes(new Date(day).getUTCDay());
  }
};

/** A test for many days. An end at midnight counts for its own day, unless the block began at midnight too. */
const dayTest = (block: CalendarBlock): ((day: Day) => boolean) => {
  if (isRecurring(block)) {
    const series = seriesOf(block);
    return (day) => comesOn(series, day);
  }
  const endsAtMidnight = minutesOf(block.starts) === 0 && minutesOf(block.ends) === 0;
  const first = patternDate(block.starts);
  const last = patternDate(endsAtMidnight ? block.ends.subtract(1, 'minute') : block.ends);
  return (day) => day >= first && day <= last;
};

/** The blocks of each day, in the order in which they come. */
export const groupBlocksByDate = (
  days: readonly Day[],
  blocks: readonly CalendarBlock[] = [],
): Record<Day, CalendarBlock[]> => {
  const tested = blocks.map((block) => ({ block, liesOn: dayTest(block) }));
  return Object.fromEntries(
    days.map((day) => [day, tested.filter(({ liesOn }) => liesOn(day)).map(({ block }) => block)]),
  );
};

/** The part that a block takes of a day on which it lies, in minutes after midnight. */
export const partOfDay = (block: CalendarBlock, day: Day) => {
  const end = roundEndTime(block.ends);
  const firstDay = patternDate(block.starts);
  // Each time that it comes back a block has the clock times of its first day.
  const shownDay = isRecurring(block) ? firstDay : day;
  return {
    from: shownDay === firstDay ? minutesOf(block.starts) : 0,
    to: shownDay < patternDate(end) ? END_OF_DAY : minutesOf(end),
  };
};

export const fillsDay = (block: CalendarBlock, day: Day) => {
  const { from, to } = partOfDay(block, day);
  return from === 0 && to === END_OF_DAY;
};
