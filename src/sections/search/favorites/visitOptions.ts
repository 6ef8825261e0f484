import { MAX_AVAILABLE_TIME_LENGTH } from '@/data/rules/constants';
import { dayjs } from '@/data/rules/dayjs';
import type { Day } from '@/data/rules/days';
import { fillAvailableTime, fillAvailableTimeLength } from '@/data/rules/timesOfDay';

const MIDNIGHT = 24;

/** When a visit on that day can start and how long it can last, in hours: none goes past midnight. */
export const visitOptions = (
  { startDate, startTime }: { startDate?: Day; startTime?: number },
  now = dayjs(),
) => {
  if (!startDate) return { times: [], lengths: [] };
  const isToday = now.isSame(startDate, 'day');
  const firstTime = isToday ? now.hour() + (now.minute() > 30 ? 1 : 0.5) : 0;
  const longest = Math.min(MAX_AVAILABLE_TIME_LENGTH, MIDNIGHT - firstTime, MIDNIGHT - (startTime ?? 0));
  return {
    times: fillAvailableTime().filter(({ value }) => value >= firstTime),
    lengths: fillAvailableTimeLength().filter(({ value }) => value <= longest),
  };
};
