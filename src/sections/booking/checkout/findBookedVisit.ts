import { graphqlClient } from '@/data/client/graphqlClient';
import { unitDateAndTime } from '@/data/rules/days';
import { ReservationStatus } from '@/data/schema/enumerations';
import { graphql } from '@/data/schema/graphql';
import type { SentBooking } from './sentBooking';

/** Tells whose visits they are, too: in a browser another tab may have changed the session. */
const BOOKED_VISITS = graphql(`
  query bookedVisits($spots: [ID!], $from: ISO8601DateTime, $to: ISO8601DateTime) {
    me { id }
    reservations(spots: $spots, from: $from, to: $to) {
      id date length status
      user { id }
      spot { id timezone }
    }
  }
`);

const BOOKED: readonly string[] = [
  ReservationStatus.Confirmed,
  ReservationStatus.Waiting,
  ReservationStatus.RequiresPaymentConfirmation,
];

const DAY = 24 * 3_600_000;

/** The visit that a booking made; none when there was none, or it has been cancelled. */
export const findBookedVisit = async ({ userId, spotId, date, time, earlierVisitIds }: SentBooking) => {
  const noon = Date.parse(`${date}T12:00:00Z`);
  const { data } = await graphqlClient.query({
    query: BOOKED_VISITS,
    variables: {
      spots: [spotId],
      // The day itself in every time zone.
      from: new Date(noon - DAY).toISOString(),
      to: new Date(noon + DAY).toISOString(),
    },
    fetchPolicy: 'no-cache',
  });
  if (data?.me?.id !== userId || !data.reservations)
    throw new Error('These are not the visits of that guest.');
  return data.reservations.find(
    (visit) =>
      visit.user?.id === userId &&
      !earlierVisitIds.includes(visit.id) &&
      BOOKED.includes(visit.status ?? '') &&
      Date.parse(visit.date ?? '') === unitDateAndTime(date, time * 60, visit.spot?.timezone).getTime(),
  );
};
