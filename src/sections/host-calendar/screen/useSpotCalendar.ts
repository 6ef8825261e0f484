import { useMemo, useState } from 'react';
import { toEndOfLocalDate, toStartOfLocalDate } from '@/data/rules/calendarBlocks';
import { monthDayYearDashesWithTz } from '@/data/rules/dates';
import type { Day } from '@/ui/calendars/dayRange';
import { lastDayOf, useCalendar } from '../calendarView';
import { latest, startEndDaysPeriod } from '../days';
import {
  type CalendarReservation,
  type CalendarSpot,
  useGetCalendarBlock,
  useGetReservations,
} from '../documents';

interface Period {
  first: Day;
  last: Day;
}

/** The days of a period whose visits are known. */
const knownDays = (wanted: Period, loaded: Period | undefined): Period | undefined => {
  if (!loaded) return undefined;
  const first = latest(wanted.first, loaded.first);
  const last = wanted.last < loaded.last ? wanted.last : loaded.last;
  return first <= last ? { first, last } : undefined;
};

const isSame = (one: Period, other?: Period) => one.first === other?.first && one.last === other.last;

/**
 * Blocks and visits of a spot. While a longer period loads, the days that are known stay, so that a day without visits
 * never stands for one that hasn't been loaded.
 */
export const useSpotCalendar = (spot: CalendarSpot) => {
  const startDate = useCalendar('startDate');
  const endDate = useCalendar('endDate');
  const { id, timezone } = spot;
  const wanted = { first: startDate, last: lastDayOf({ startDate, endDate }) };

  const blocks = useGetCalendarBlock(spot);
  const visits = useGetReservations(
    id,
    toStartOfLocalDate(wanted.first, timezone).toISOString(),
    toEndOfLocalDate(wanted.last, timezone).toISOString(),
  );

  const [loaded, setLoaded] = useState<Period>();
  const isLoading = visits.loading || visits.fetchingMore;
  if (!isLoading && !visits.error && !isSame(wanted, loaded)) setLoaded(wanted);

  const known = knownDays(wanted, loaded);
  const { first, last } = known ?? {};
  const days = useMemo(() => (first && last ? startEndDaysPeriod(first, last) : []), [first, last]);

  const { reservations } = visits;
  const reservationsByDay = useMemo(() => {
    const byDay: Record<Day, CalendarReservation[]> = {};
    for (const reservation of reservations ?? []) {
      (byDay[monthDayYearDashesWithTz(reservation.date, timezone)] ??= []).push(reservation);
    }
    return byDay;
  }, [reservations, timezone]);

  const refetch = () => {
    void visits.refetch().catch(() => undefined);
    blocks.refetch().catch(() => undefined);
  };
  return {
    blocks: blocks.calendarBlocks,
    reservationsByDay,
    days,
    /** All days of the period are known. */
    isComplete: isSame(wanted, known),
    isLoading: isLoading || blocks.loading,
    failed: !isLoading && !!(visits.error ?? (blocks.calendarBlocks ? undefined : blocks.error)),
    refetch,
  };
};
