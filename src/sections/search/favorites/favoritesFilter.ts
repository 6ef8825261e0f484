import type { AvailableTime } from '@/data/operations/records';
import { dayjs } from '@/data/rules/dayjs';
import { convertFormat24to12 } from '@/data/rules/timesOfDay';

/** A chosen time may be midnight, which is 0. */
const isSet = (value?: string | number | null) => value !== undefined && value !== null;

export const isFiltered = (filter: Partial<AvailableTime>) => Object.values(filter).some(isSet);

/** What the server is asked: favourites that are free then. A time without a length is a start. */
export const favoritesVariables = (filter: Partial<AvailableTime>) => {
  const { startDate, startTime, length = 0 } = filter;
  if (!isFiltered(filter)) return undefined;
  return {
    filters: {
      availableDates: startDate ? [startDate] : [],
      availableTimes: startTime === undefined ? [] : [[startTime, startTime + length]],
    },
  };
};

const clock = (hour: number) => convertFormat24to12(hour).replace(/(.)m$/, '$1.m.');

/** "Sat March 9, 9:30 a.m. - 11:00 a.m.", as far as it is chosen. */
export const filterText = ({ startDate, startTime, length }: Partial<AvailableTime>) => {
  if (!startDate) return 'Filter by availability';
  const date = dayjs(startDate).format('ddd MMMM D');
  if (startTime === undefined) return date;
  const start = `${date}, ${clock(startTime)}`;
  return length ? `${start} - ${clock(startTime + length)}` : start;
};
