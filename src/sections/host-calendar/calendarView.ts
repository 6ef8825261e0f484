import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { useOnReturn } from '@/data/device/useOnReturn';
import { type Day, endOfMonth, isSameMonth, latest, startOfMonth, today } from '@/data/rules/days';
import type { Zone } from '@/data/rules/timeZone';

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
  /** Where the spot on show lies, whose today counts. */
  zone: Zone;
}

const firstView = (zone?: Zone): CalendarView => {
  const day = today(zone);
  return {
    tab: 'list',
    startDate: day,
    endDate: endOfMonth(day),
    viewMonth: day,
    initialDay: 0,
    opened: 0,
    zone,
  };
};

let view = firstView();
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
  change({ startDate: view.tab === 'month' ? startOfMonth(day) : latest(today(view.zone), day) });

export const setEndDate = (day: Day) =>
  change({ endDate: isSameMonth(day, today(view.zone)) ? endOfMonth(day) : day });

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

/** Another spot may have another today: a list that begins today goes on doing so, all else stays as it is. */
const goTo = (zone: Zone) => {
  const beginsToday = view.tab === 'list' && view.startDate === today(view.zone);
  change({ zone, ...(beginsToday && { startDate: today(zone) }) });
};

/** For the screen that the view belongs to: it opens on the day that it is at the spot, and goes on to a new one. */
export const useReset = (zone?: Zone) => {
  const open = useEffectEvent(() => change(firstView(zone)));
  useEffect(() => {
    open();
    return () => change(firstView());
  }, []);
  const lastSeen = useRef<Day>(undefined);
  useEffect(() => {
    goTo(zone);
    lastSeen.current = today(zone);
  }, [zone]);
  useOnReturn(() => {
    const day = today(zone);
    if (day !== lastSeen.current) onDayChange(day);
    lastSeen.current = day;
  });
};
