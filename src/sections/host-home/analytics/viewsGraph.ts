import { dayjs } from '@/data/rules/dayjs';
import { addMonths, type Day, isSameMonth, startOfMonth, today } from '@/data/rules/days';

export interface MonthViews {
  /** The one that it stands under. */
  date?: Day | null;
  views?: number | null;
}

export const MONTHS = 12;

/**
 * The page views of twelve months up to the present one. A month shows its first entry, while the total adds all that
 * lie in those months.
 */
export const viewsByMonth = (entries: readonly MonthViews[], now = today()) => {
  const firstDay = addMonths(startOfMonth(now), 1 - MONTHS);
  const total = entries
    .filter(({ date }) => date && date >= firstDay)
    .reduce((sum, { views }) => sum + (views ?? 0), 0);
  const months = Array.from({ length: MONTHS }, (_, index) => {
    const month = addMonths(firstDay, index);
    const entry = entries.find(({ date }) => date && isSameMonth(date, month));
    return { name: dayjs(month).format('MMM'), views: entry?.views ?? 0 };
  });
  return { total, months };
};

/** An amount and its noun: "12 views", but "0 view". */
export const counted = (noun: string, count: number) => (count > 1 ? `${noun}s` : noun);

/** Only thousands are grouped, and on every device with commas. */
export const totalText = (total: number) => (total > 1000 ? total.toLocaleString('en-US') : String(total));

/** What stands beside a line of the graph. */
export const axisLabel = (value: number) =>
  value > 1000
    ? `${(value / 1000).toLocaleString('en-US', { maximumFractionDigits: 1 })}k`
    : String(Math.trunc(value));
