/*
 * Drives the calendar's store through its exported functions and reads the outcome from
 * calendar(). The store is a single module variable that all tests share, so each test starts from
 * what the one before left, and their order counts.
 */
import { renderHook } from '@testing-library/react-native';
import { addDays, addMonths, endOfMonth, startOfMonth, today } from '@/data/rules/days';
import {
  calendar,
  changeTab,
  lastDayOf,
  onDayChange,
  onViewableItemsChanged,
  selectMonth,
  setEndDate,
  setStartDate,
  useReset,
} from './calendarView';

/**
 * Lies after today on any date, so the list's rule of not beginning before today can't move it.
 */
const nextMonth = addMonths(startOfMonth(today()), 1);

test('the list never begins before today, a month always on its first day', () => {
  setStartDate(addDays(today(), -1));
  expect(calendar().startDate).toBe(today());

  selectMonth(addDays(nextMonth, 16));
  changeTab('month');
  expect(calendar().startDate).toBe(nextMonth);
  changeTab('list');
  expect(calendar().startDate).toBe(addDays(nextMonth, 16));
});

test('a day opens in the list with the rest of its month, and the next opening starts anew', () => {
  const { unmount } = renderHook(useReset);
  const day = addDays(nextMonth, 23);
  changeTab('month');
  onDayChange(day);
  // The 24th has 23 days of its month before it, hence the initialDay.
  expect(calendar()).toMatchObject({ tab: 'list', startDate: day, viewMonth: day, initialDay: 23 });
  expect(lastDayOf(calendar())).toBe(endOfMonth(day));

  setEndDate(today());
  expect(calendar().endDate).toBe(endOfMonth(today()));
  unmount();
  expect(calendar()).toMatchObject({ tab: 'list', startDate: today(), viewMonth: today(), initialDay: 0 });
});

test('it opens on the day that it is at the spot, also when the app was started days ago', () => {
  setTimeZone('Asia/Kolkata');
  // At this instant it is April 1, 1:30 AM on the device in Kolkata, but still March 31, 1 PM in
  // Los Angeles.
  jest.useFakeTimers({ now: new Date('2027-03-31T20:00Z') });
  const { rerender, unmount } = renderHook(useReset, { initialProps: 'America/Los_Angeles' });
  const shown = { startDate: '2027-03-31', endDate: '2027-03-31', viewMonth: '2027-03-31' };
  expect(calendar()).toMatchObject(shown);
  setStartDate('2027-03-24');
  expect(calendar()).toMatchObject(shown);
  rerender('Asia/Tokyo');
  expect(calendar().startDate).toBe('2027-04-01');
  unmount();
  jest.useRealTimers();
  setTimeZone('UTC');
  // The unmount above reset the view by the fake clock, to a day in 2027. Mounting and unmounting
  // once more brings it back to the real today for the next test.
  renderHook(() => useReset()).unmount();
});

test('the row in the middle names the month', () => {
  // Of the first three rows the middle is index 1, the last day of this month, so nothing changes.
  // Of all four it is index 2, the first of the next month.
  const rows = [-2, -1, 0, 1].map((days) => ({ item: addDays(nextMonth, days) }));
  onViewableItemsChanged({ viewableItems: rows.slice(0, 3) });
  expect(calendar().viewMonth).toBe(today());
  onViewableItemsChanged({ viewableItems: rows });
  expect(calendar().viewMonth).toBe(nextMonth);
  onViewableItemsChanged({ viewableItems: [] });
  expect(calendar().viewMonth).toBe(nextMonth);
});
