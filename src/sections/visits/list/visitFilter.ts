import { dayjs } from '@/data/rules/dayjs';
import { addDays, type DayRange, isSameMonth } from '@/data/rules/days';
import { formatDateWithTZ } from '@/data/rules/zonedDate';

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
export const requestedRange = ({ from, to }: DayRange) => ({
  from,
  to: to && dayjs(addDays(to, 1)).toISOString(),
});

export const dateRangeFormatted = ({ from, to }: DayRange): string => {
  if (!from) return '';
  if (!to || to === from) return formatDateWithTZ(from, 'MMMM d, yyyy');
  const isOneMonth = isSameMonth(from, to);
  return `${formatDateWithTZ(from, 'MMMM d')} - ${formatDateWithTZ(to, isOneMonth ? 'd, yyyy' : 'MMMM d, yyyy')}`;
};
