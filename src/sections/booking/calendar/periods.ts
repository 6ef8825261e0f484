import { type Dayjs, dayjs } from '@/data/rules/dayjs';

export type CalendarTab = 'week' | 'month';

const notInThePast = (day: Dayjs, today: Dayjs) => (day.isBefore(today, 'day') ? today : day);

/** The day to show a period earlier: the same one of the week before, or the first of the month before. */
export const periodBefore = (day: Dayjs, tab: CalendarTab, today = dayjs()) =>
  notInThePast(tab === 'week' ? day.subtract(7, 'day') : day.startOf('month').subtract(1, 'month'), today);

export const periodAfter = (day: Dayjs, tab: CalendarTab) =>
  tab === 'week' ? day.add(7, 'day') : day.startOf('month').add(1, 'month');
