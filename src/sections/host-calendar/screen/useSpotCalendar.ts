/*
 * Joins the blocks and the reservations of a spot for the period in the shared calendar state. It
 * remembers the last period that loaded without an error, and the days it returns are the part
 * which that period shares with the one asked for now.
 */
import { useMemo, useState } from 'react';
import { monthDayYearDashesWithTz } from '@/data/rules/dayLabels';
import {
  type Day,
  earliest,
  latest,
  startEndDaysPeriod,
  toEndOfLocalDate,
  toStartOfLocalDate,
} from '@/data/rules/days';
import { lastDayOf, useCalendar } from '../calendarView';
import {
  type CalendarReservation,
  type CalendarSpot,
  useGetCalendarBlock,
  useGetReservations,
} from '../documents';

/**
 * Blocks and visits of a spot. While a longer period loads, the days that are known stay, so that a day without visits
 * never stands for one that hasn't been loaded.
 */
export const useSpotCalendar = (spot: CalendarSpot) => {
  const startDate = useCalendar('startDate');
  const endDate = useCalendar('endDate');
  const lastDay = lastDayOf({ startDate, endDate });
  const { id, timezone } = spot;

  const blocks = useGetCalendarBlock(spot);
  const visits = useGetReservations(
    id,
    toStartOfLocalDate(startDate, timezone).toISOString(),
    toEndOfLocalDate(lastDay, timezone).toISOString(),
  );

  const [loaded, setLoaded] = useState({ first: '', last: '' });
  // A retry under way counts as loading and not as failed. An error of the blocks matters only
  // while there are none to show, an error of the visits in either case.
  const isLoading = visits.loading || visits.fetchingMore;
  // Set while drawing, so React draws again at once with the new period. Comparing both ends is
  // what stops this from repeating endlessly.
  if (!isLoading && !visits.error && (loaded.first !== startDate || loaded.last !== lastDay)) {
    setLoaded({ first: startDate, last: lastDay });
  }
  // With days 1 to 30 loaded and 1 to 60 asked for, this gives 1 to 30, and isComplete is false
  // until the answer arrives.
  const first = latest(startDate, loaded.first);
  const last = earliest(lastDay, loaded.last);
  const days = useMemo(() => startEndDaysPeriod(first, last), [first, last]);

  const { reservations } = visits;
  const reservationsByDay = useMemo(() => {
    const byDay: Record<Day, CalendarReservation[]> = {};
    for (const reservation of reservations ?? []) {
      // The day is taken in the spot's zone: a visit at 02:00 UTC belongs to the day before where
      // the clock is five hours behind.
      (byDay[monthDayYearDashesWithTz(reservation.date, timezone)] ??= []).push(reservation);
    }
    return byDay;
  }, [reservations, timezone]);

  // Rejections are dropped here because the queries' own errors already lead to failed.
  const refetch = () => {
    void visits.refetch().catch(() => undefined);
    blocks.refetch().catch(() => undefined);
  };
  return {
    blocks: blocks.calendarBlocks,
    reservationsByDay,
    days,
    /** All days of the period are known. */
    isComplete: first === startDate && last === lastDay,
    isLoading: isLoading || blocks.loading,
    failed: !isLoading && !!(visits.error ?? (blocks.calendarBlocks ? undefined : blocks.error)),
    refetch,
  };
};
