import type { Day } from '@/data/rules/days';
export const DAY_TYPES = ['morning', 'afternoon', 'evening'] as const;
export type DayType = (typeof DAY_TYPES)[number];

/** The start hours of a day by its parts, the earliest first. */
export type DayTimes = Record<DayType, readonly number[]>;

export const timesByDayType = (times: readonly number[]): DayTimes => {
  const ascending = [...times].sort((one, other) => one - other);
  return {
    morning: ascending.filter((time) => time < 12),
    afternoon: ascending.filter((time) => time >= 12 && time < 17),
    evening: ascending.filter((time) => time >= 17),
  };
};

/** The part of the day that shows until the guest chooses one. */
export const firstDayType = ({ morning, afternoon }: DayTimes): DayType => {
  if (morning.length) return 'morning';
  return afternoon.length ? 'afternoon' : 'evening';
};

interface DaysAnswer {
  startDate?: Day | null;
  unavailableDates?: readonly Day[] | null;
}

/** The days without times after one more answer. Only the day that it is for can become free again. */
export const withUnavailableDays = (
  known: readonly Day[],
  { startDate, unavailableDates }: DaysAnswer,
): readonly Day[] => [...new Set([...known.filter((day) => day !== startDate), ...(unavailableDates ?? [])])];
