import { CUSTOM_DAYS, NOT_REPEAT } from '@/data/rules/bookings/calendarBlockOptions';
import { addDays, type Day, patternDate } from '@/data/rules/days';
import { type CalendarBlock, comesOn, type Series } from '../blockDays';
import type { BlockForm } from './blockForm';

// Both look from a day of the repetition, which therefore has others.

const dayAfter = (series: Series, day: Day) => {
  let next = addDays(day, 1);
  while (!comesOn(series, next)) next = addDays(next, 1);
  return next;
};

const dayBefore = (series: Series, day: Day) => {
  let before = addDays(day, -1);
  while (before >= series.firstDay && !comesOn(series, before)) before = addDays(before, -1);
  return before >= series.firstDay ? before : undefined;
};

/**
 * Takes one day out of a repeating block: it stops before that day, and a copy goes on after it. Without its first day
 * it only begins later. Nothing when the block doesn't lie on that day.
 */
export const withoutDay = (
  form: BlockForm,
  block: CalendarBlock,
  day: Day,
): { kept: BlockForm; copy?: BlockForm } | undefined => {
  const lastDay = block.stops && patternDate(block.stops);
  const repeatAt = form.repeatAt === NOT_REPEAT ? (block.recurrentType ?? CUSTOM_DAYS) : form.repeatAt;
  const series: Series = {
    firstDay: form.startDay,
    lastDay: null,
    recurrentType: repeatAt,
    weekDays: form.customDays.map(Number),
  };
  if (!comesOn({ ...series, lastDay }, day)) return undefined;

  const before = dayBefore(series, day);
  const after = dayAfter(series, day);
  const later: BlockForm = {
    ...form,
    repeatAt,
    startDay: after,
    endDay: after,
    isRepeatUntil: !!lastDay,
    repeatUntil: lastDay ?? after,
  };
  if (!before) return { kept: later };
  return {
    kept: { ...form, repeatAt, isRepeatUntil: true, repeatUntil: before },
    copy: lastDay && after > lastDay ? undefined : later,
  };
};
