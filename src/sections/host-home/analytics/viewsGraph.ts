import { dayjs } from '@/data/rules/dayjs';

export interface MonthViews {
  /** The calendar day that it stands under, as YYYY-MM-DD. */
  date?: string | null;
  views?: number | null;
}

export const MONTHS = 12;

/**
 * The page views of twelve months up to the present one. A month shows its first entry, while the total adds all that
 * lie in those months.
 */
export const viewsByMonth = (entries: readonly MonthViews[], now = new Date()) => {
  const firstDay = dayjs(now)
    .startOf('month')
    .subtract(MONTHS - 1, 'month');
  // Bare dates are days of the calendar: as texts no time zone moves them.
  const total = entries
    .filter(({ date }) => date && date >= firstDay.format('YYYY-MM-DD'))
    .reduce((sum, { views }) => sum + (views ?? 0), 0);
  const months = Array.from({ length: MONTHS }, (_, index) => {
    const month = firstDay.add(index, 'month');
    const entry = entries.find(({ date }) => date?.startsWith(month.format('YYYY-MM')));
    return { name: month.format('MMM'), views: entry?.views ?? 0 };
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
