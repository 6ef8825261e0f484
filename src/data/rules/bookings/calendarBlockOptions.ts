import { Recurrent } from '@/data/schema/enumerations';

/** The repeat choice of a one-off block. It is never sent: such a block has no `recurrentType`. */
export const NOT_REPEAT = 'not_repeat';

/** The repeat choice that asks for week days. */
export const CUSTOM_DAYS = Recurrent.WeekDays;

export const REPEATS_OPTIONS = [
  { value: NOT_REPEAT, label: "Don't repeat" },
  { value: Recurrent.Daily, label: 'Every day' },
  { value: Recurrent.Weekly, label: 'Every week' },
  { value: CUSTOM_DAYS, label: 'Custom days', opensMore: true },
] as const;

export const REPEAT_UNTIL_OPTIONS = [
  { value: '0', label: 'Indefinitely' },
  { value: '1', label: 'Pick a date', opensMore: true },
];

/** By week day, from 0 for Sunday. */
export const WEEK_DAYS: Record<string, string> = {
  0: 'Sundays',
  1: 'Mondays',
  2: 'Tuesdays',
  3: 'Wednesdays',
  4: 'Thursdays',
  5: 'Fridays',
  6: 'Saturdays',
};

export const SHORTCUT_DAYS: Record<string, string> = {
  0: 'Sun',
  1: 'Mon',
  2: 'Tue',
  3: 'Wed',
  4: 'Thu',
  5: 'Fri',
  6: 'Sat',
};
