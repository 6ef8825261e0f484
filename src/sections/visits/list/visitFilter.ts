import { dayjs } from '@/data/rules/dayjs';
import { formatDateWithTZ } from '@/data/rules/zonedDate';

/** Days as "yyyy-MM-dd". */
export interface DateRange {
  from: string | null;
  to: string | null;
}

export const ANY_DATE: DateRange = { from: null, to: null };

/** The values that a check box of the filter sheet puts in and takes out together. */
export const STATUS_BOXES = [
  { label: 'Active', values: ['active'] },
  { label: 'Upcoming', values: ['upcoming'] },
  { label: 'Declined', values: ['declined', 'cancelled'] },
  { label: 'Past', values: ['past'] },
] as const;

export const toggleStatus = (status: readonly string[], values: readonly string[]): string[] =>
  values.reduce<string[]>(
    (chosen, value) =>
      chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value],
    [...status],
  );

/** The range as the server wants it: up to the device's midnight that ends the last day. */
export const requestedRange = ({ from, to }: DateRange) => ({
  from,
  to: to && dayjs(to).add(1, 'day').toISOString(),
});

export const dateRangeFormatted = ({ from, to }: DateRange): string => {
  if (!from) return '';
  if (!to || to === from) return formatDateWithTZ(from, 'MMMM d, yyyy');
  const isOneMonth = from.slice(0, 7) === to.slice(0, 7);
  return `${formatDateWithTZ(from, 'MMMM d')} - ${formatDateWithTZ(to, isOneMonth ? 'd, yyyy' : 'MMMM d, yyyy')}`;
};
