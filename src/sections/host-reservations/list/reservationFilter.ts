import { dayjs } from '@/data/rules/dayjs';
import { SortOrder } from '@/data/schema/enumerations';

/** Days as "YYYY-MM-DD"; both are there or neither is. */
export interface DayRange {
  from: string | null;
  to: string | null;
}

export const ANY_DAY: DayRange = { from: null, to: null };

const TAB_FILTERS = {
  upcoming: { status: ['upcoming'], sortOrder: SortOrder.Asc },
  past: { status: ['past'], sortOrder: SortOrder.Desc },
  canceled: { status: ['declined', 'canceled'], sortOrder: SortOrder.Desc },
};

export type ReservationsTab = keyof typeof TAB_FILTERS;

export const TABS = Object.keys(TAB_FILTERS) as ReservationsTab[];

/** What the server is asked for. A range takes the place of the tab, and ends with the device's midnight. */
export const requestedReservations = (tab: ReservationsTab, { from, to }: DayRange) => {
  const { status, sortOrder } = TAB_FILTERS[tab];
  if (!from) return { filter: { status }, sortOrder };
  const period = {
    from: dayjs(from).toISOString(),
    to: dayjs(to ?? from)
      .add(1, 'day')
      .toISOString(),
  };
  return { filter: { status: [], ...period }, sortOrder };
};

export const rangeLabel = ({ from, to }: DayRange) => {
  const [first, last] = [dayjs(from), dayjs(to ?? from)];
  const end = last.format('MMMM D, YYYY');
  if (first.isSame(last, 'day')) return end;
  if (first.isSame(last, 'month')) return `${first.format('D')} - ${last.format('D MMMM, YYYY')}`;
  return `${first.format(first.isSame(last, 'year') ? 'MMMM D' : 'MMMM D, YYYY')} - ${end}`;
};
