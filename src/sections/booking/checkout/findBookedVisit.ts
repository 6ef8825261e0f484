import { graphqlClient } from '@/data/client/graphqlClient';
import { refetch } from '@/data/client/refetch';
import { RESERVATIONS_QUERY } from '@/data/operations/guestReservations';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { startOfVisit } from '@/data/rules/checkout';
import { ReservationStatus } from '@/data/schema/enumerations';

const BOOKED: readonly string[] = [
  ReservationStatus.Confirmed,
  ReservationStatus.Waiting,
  ReservationStatus.RequiresPaymentConfirmation,
];

const DAY = 24 * 3_600_000;

interface Booking {
  /** Who books, and the visits that this guest had before. */
  user?: { id: string; reservations?: readonly { id: string }[] | null };
  spotId: string;
  date: string;
  time: number;
}

/** The visit that a booking made; none when there was none, or it has been cancelled. */
export const findBookedVisit = async ({ user, spotId, date, time }: Booking) => {
  const noon = Date.parse(`${date}T12:00:00Z`);
  const { data } = await graphqlClient.query({
    query: RESERVATIONS_QUERY,
    variables: {
      spots: [spotId],
      // The day itself in every time zone.
      from: new Date(noon - DAY).toISOString(),
      to: new Date(noon + DAY).toISOString(),
    },
    fetchPolicy: 'no-cache',
  });
  const booked = data?.reservations?.find(
    (visit) =>
      visit.user?.id === user?.id &&
      !user?.reservations?.some(({ id }) => id === visit.id) &&
      BOOKED.includes(visit.status ?? '') &&
      Date.parse(visit.date ?? '') === startOfVisit(date, time, visit.spot?.timezone).getTime(),
  );
  // No answer of the booking has done it.
  if (booked) void refetch(READ_AGAIN.booking);
  return booked;
};
