/*
 * Turns the chosen tab and range into the server's filter and sort order, and words the range for
 * the host. The type of the tabs and their order in TABS both come from the keys of TAB_FILTERS.
 */
import { dayjs } from '@/data/rules/dayjs';
import { addDays, type DayRange } from '@/data/rules/days';
import { SortOrder } from '@/data/schema/enumerations';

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
  // Without `to` the range is the single day `from`. January 3 alone runs from its midnight to
  // that of January 4.
  const period = {
    from: dayjs(from).toISOString(),
    to: dayjs(addDays(to ?? from, 1)).toISOString(),
  };
  // The tab still sets the order: a range chosen on `upcoming` runs ascending.
  return { filter: { status: [], ...period }, sortOrder };
};

export const rangeLabel = ({ from, to }: DayRange) => {
  const [first, last] = [dayjs(from), dayjs(to ?? from)];
  const end = last.format('MMMM D, YYYY');
  if (first.isSame(last, 'day')) return end;
  // The same month implies the same year here, so one year is enough.
  if (first.isSame(last, 'month')) return `${first.format('D')} - ${last.format('D MMMM, YYYY')}`;
  return `${first.format(first.isSame(last, 'year') ? 'MMMM D' : 'MMMM D, YYYY')} - ${end}`;
};
