import { dayjs } from '@/data/rules/dayjs';
import {
  addMonths,
  type Day,
  endOfMonth,
  isSameMonth,
  isSameYear,
  startOfMonth,
  today,
} from '@/data/rules/days';

export const EARNINGS_TABS = ['Monthly', 'Yearly', 'All time'] as const;

export type EarningsTab = (typeof EARNINGS_TABS)[number];

/** The first and the last day of the month or year that holds `day`; all time has neither. */
export const periodOf = (tab: EarningsTab, day: Day): [from?: Day, to?: Day] => {
  if (tab === 'Monthly') return [startOfMonth(day), endOfMonth(day)];
  const year = day.slice(0, 4);
  return tab === 'Yearly' ? [`${year}-01-01`, `${year}-12-31`] : [];
};

export const periodTitle = (tab: EarningsTab, day: Day) => {
  if (tab === 'All time') return tab;
  return dayjs(day).format(tab === 'Monthly' ? 'MMMM YYYY' : 'YYYY');
};

export const periodCaption = (tab: EarningsTab, day: Day, now = today()) => {
  if (tab === 'Monthly') return isSameMonth(day, now) ? 'Earnings month to date' : 'Net monthly earnings';
  if (tab === 'Yearly') return isSameYear(day, now) ? 'Earnings year to date' : 'Net yearly earnings';
  return 'All time net earnings';
};

/** A day of each month from now back to that in which the account was created. */
export const monthsSince = (created: Day, now = today()): Day[] => {
  const count = dayjs(startOfMonth(now)).diff(startOfMonth(created), 'month') + 1;
  return Array.from({ length: count }, (_, index) => addMonths(now, -index));
};

/** A day of each year from now back to that of the account, and one more once its anniversary has passed. */
export const yearsSince = (created: Day, now = today()): Day[] => {
  const count = dayjs(now).diff(created, 'year') + 2;
  return Array.from({ length: count }, (_, index) => addMonths(now, -12 * index));
};
