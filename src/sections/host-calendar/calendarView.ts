import { useEffect, useSyncExternalStore } from 'react';
import { type Day, today } from '@/ui/calendars/dayRange';
import { endOfMonth, isSameMonth, latest, startOfMonth } from './days';

/** What the calendar shows. The host's earnings share the month. */
interface CalendarView {
  tab: 'list' | 'month';
  /** The days that are loaded and listed, both included. */
  startDate: Day;
  endDate: Day;
  /** A day of the month that the header names. */
  viewMonth: Day;
  /** How far into its month the day lies that was opened. */
  initialDay: number;
  /** Counts the days and months that were opened. Each of them shows the list from its top. */
  opened: number;
}

const FIRST_VIEW: CalendarView = {
  tab: 'list',
  startDate: today,
  endDate: endOfMonth(today),
  viewMonth: today,
  initialDay: 0,
  opened: 0,
};

let view = FIRST_VIEW;
const listeners = new Set<() => void>();

const change = (changed: Partial<CalendarView>) => {
  view = { ...view, ...changed };
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const calendar = () => view;

/** One field of the view. A component draws again only when the field that it reads changes. */
export const useCalendar = <Field extends keyof CalendarView>(field: Field) =>
  useSyncExternalStore(subscribe, () => view[field]);

export const selectMonth = (day: Day) => change({ initialDay: 0, viewMonth: day, opened: view.opened + 1 });

export const setStartDate = (day: Day) =>
  change({ startDate: view.tab === 'month' ? startOfMonth(day) : latest(today, day) });

export const setEndDate = (day: Day) => change({ endDate: isSameMonth(day, today) ? endOfMonth(day) : day });

/** The last day to load and list: the month of the first one is always whole. */
export const lastDayOf = ({ startDate, endDate }: Pick<CalendarView, 'startDate' | 'endDate'>) =>
  latest(endDate, endOfMonth(startDate));

export const changeTab = (tab: CalendarView['tab']) => {
  change({ initialDay: 0, tab });
  setStartDate(view.viewMonth);
};

/** Opens a day in the list, also one that is past. */
export const onDayChange = (day: Day) => {
  change({ tab: 'list', startDate: day });
  selectMonth(day);
  change({ initialDay: Number(day.slice(-2)) - 1 });
};

/** While the list scrolls, the header names the month of the row in the middle. */
export const onViewableItemsChanged = ({ viewableItems }: { viewableItems: readonly { item: Day }[] }) => {
  const middle = viewableItems[Math.floor(viewableItems.length / 2)]?.item;
  if (middle && !isSameMonth(middle, view.viewMonth)) change({ viewMonth: middle });
};

/** For the screen that the view belongs to: the next opening starts anew. */
export const useReset = () => useEffect(() => () => change(FIRST_VIEW), []);
