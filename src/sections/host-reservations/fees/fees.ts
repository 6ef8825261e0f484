import { roundToTwo } from '@/data/rules/bookings/hostReservations';

type Amount = number | null | undefined;

interface Fees {
  fennockFee?: Amount;
  stripeFee?: Amount;
}

/** The marketplace's fee. */
export const fennockFee = (reservation: Fees) => Number(roundToTwo(reservation.fennockFee));

/** What the payment by card cost. */
export const stripeFee = (reservation: Fees) => Number(roundToTwo(reservation.stripeFee));

/** The sum of the fees as they are shown, each rounded for itself. */
export const totalFee = (reservation: Fees) => fennockFee(reservation) + stripeFee(reservation);
