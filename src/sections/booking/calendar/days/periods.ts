import { addDays, addMonths, type Day, latest, startOfMonth } from '@/data/rules/days';

export type CalendarTab = 'week' | 'month';

/** The day to show a period earlier: the same one of the week before, or the first of the month before. */
export const periodBefore = (day: Day, tab: CalendarTab, today: Day) =>
  latest(today, tab === 'week' ? addDays(day, -7) : addMonths(startOfMonth(day), -1));

export const periodAfter = (day: Day, tab: CalendarTab) =>
  tab === 'week' ? addDays(day, 7) : addMonths(startOfMonth(day), 1);
