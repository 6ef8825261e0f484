import pluralize from 'pluralize';
import { reservationDateFormatted } from '@/data/rules/bookings/visitTimes';
import { dayjs } from '@/data/rules/dayjs';
import type { ReservationsTab } from './reservationFilter';

interface Visit {
  date: string;
  length: number;
  spot?: { timezone?: string | null } | null;
}

export interface ReservationSection<Reservation> {
  title: string;
  data: Reservation[];
  /** Tells all that the host has earned, unless `noEarnings` is set. */
  past?: boolean;
  /** Tells what the host has earned in the chosen period. */
  period?: boolean;
  noEarnings?: boolean;
  totalEarnings?: number | null;
}

interface Totals {
  totalCount?: number | null;
  totalEarnings?: number | null;
}

const byDay = <Reservation extends Visit>(reservations: readonly Reservation[], now: dayjs.Dayjs) => {
  const days = new Map<string, Reservation[]>();
  for (const reservation of reservations) {
    const day = reservationDateFormatted(reservation, false, now);
    const others = days.get(day);
    if (others) others.push(reservation);
    else days.set(day, [reservation]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
};

/** The list as it is headed: a day each for what is to come, everything else in one. */
export const reservationSections = <Reservation extends Visit>(
  reservations: readonly Reservation[] | null | undefined,
  { totalCount, totalEarnings }: Totals,
  tab: ReservationsTab | 'range',
  now = dayjs(),
): ReservationSection<Reservation>[] => {
  if (!reservations?.length) return [];
  if (tab === 'upcoming') return byDay(reservations, now);
  const count = totalCount ?? reservations.length;
  const noun = pluralize('reservation', reservations.length);
  const data = [...reservations];
  if (tab === 'range') return [{ title: `${count} ${noun} found`, data, period: true, totalEarnings }];
  const title = `${count} ${tab} ${noun}`;
  return [tab === 'past' ? { title, data, past: true, totalEarnings } : { title, data }];
};
