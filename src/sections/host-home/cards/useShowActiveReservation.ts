import { useEffect, useReducer } from 'react';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';

const MINUTE = 60_000;

/** Whether a visit is going on, looked at every minute until it has ended. */
export const useShowActiveReservation = (reservation: Parameters<typeof reservationStatus>[0]) => {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  const isActive = reservationStatus(reservation) === 'Active';
  useEffect(() => {
    if (!isActive) return;
    const looking = setInterval(lookAgain, MINUTE);
    return () => clearInterval(looking);
  }, [isActive]);
  return isActive;
};
