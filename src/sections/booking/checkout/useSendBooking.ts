/*
 * Turns a checkout into one function that sends the booking and settles what the guest sees
 * afterwards. The request goes through the shared bookings object, which outlives the screen.
 * Success is reported and leads to the visit's page; failure becomes an alert or opens the
 * payments screen, depending on whether checkout is still in front. The function answers true or
 * false and handles a failed request itself.
 */
import type { BookingParams, BookingVariables } from '@/app/routes/booking';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { customTrace, logAppsflyerEvent } from '@/data/analytics/track';
import { graphqlErrorString } from '@/data/client/errors';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { Spot } from '@/data/operations/records';
import { formattedAvailableDate, isStripeError } from '@/data/rules/bookings/checkout';
import { leadOn } from '@/flows/navigation/leadOn';
import { showAlert } from '@/platform/alert';
import { useReserve } from '../documents';
import { isForSignIn } from '@/data/operations/people/hasSessionEnded';
import type { BookedVisit } from './bookingSubmission';
import { bookings, tellOutcome } from './sentBookings';
import { useCheckReservations } from './useCheckReservations';

export type CheckoutNavigation = GuestScreenProps<'SpotBooking', BookingParams>['navigation'];

interface ReadyBooking {
  spot: Spot;
  user: CurrentUser | undefined;
  /** What `reserve` is sent. */
  booking: BookingVariables;
}

interface SendOptions {
  /** By this name the visit's page knows where the booking was made. */
  openFrom?: string;
  /**
   * Replaces the default report, which is sent only for a spot that the guest hasn't booked
   * before.
   */
  reportBooking?: (visit: BookedVisit) => void;
  /**
   * Used only while checkout is in front and the error is not one of Stripe's. Elsewhere the title
   * is fixed.
   */
  alertFor?: (message: string) => [title: string, text: string];
}

/**
 * Books the visit and opens it, or says why there is none. A guest who has left by then is told all the same. Answers
 * whether there is a visit.
 */
export const useSendBooking = (
  { spot, user, booking }: ReadyBooking,
  navigation: Pick<CheckoutNavigation, 'navigate' | 'push' | 'isFocused' | 'addListener'>,
  isInFront: () => boolean,
  {
    openFrom = 'BookingScreen',
    reportBooking = ({ id }) => {
      if (!spot.hasBookedBefore) void logAppsflyerEvent('af_travel_booking', id);
    },
    alertFor = (message) => ['Error', message],
  }: SendOptions = {},
) => {
  const { reserve } = useReserve();
  const reportFirstBooking = useCheckReservations(spot.id);
  const { date: startDate, time: startTime, length } = booking;
  const time = formattedAvailableDate({ startDate, startTime, length });
  // Two lines, the spot's title and then the time. Both the alerts here and the record of the sent
  // booking use it.
  const name = [spot.title, time].join('\n');

  const send = async () => (await reserve({ variables: booking })).data?.reserve;

  const showFailure = async (error: unknown) => {
    // An error that is for signing in ends here without an alert of its own.
    if (await isForSignIn(error)) return;
    const errorMessage = graphqlErrorString(error);
    if (!isInFront()) showAlert('Not booked', [name, errorMessage].join('\n\n'));
    else if (isStripeError(error)) {
      navigation.navigate('Payments', { screen: 'Payments', params: { cardError: true, errorMessage } });
    } else if (errorMessage) showAlert(...alertFor(errorMessage));
  };

  return async () => {
    const trace = customTrace('subit_booking_trace');
    // Put together before the request goes out, so earlierVisitIds can't contain the new visit.
    // With sentAt, forgetSentBooking recognises this very booking and leaves a later one of the
    // same guest alone.
    const sent = {
      userId: user?.id ?? '',
      spotId: booking.spotId,
      date: booking.date,
      time: booking.time,
      name,
      earlierVisitIds: user?.reservations?.map(({ id }) => id) ?? [],
      sentAt: Date.now(),
    };
    try {
      const reservation = await bookings.submit(sent, send);
      // A submission can end without a visit and without an error. Then nothing is reported or
      // opened, and nothing more is said from here.
      if (!reservation) return false;
      reportFirstBooking();
      reportBooking(reservation);
      // Comes before the navigation, so that the question is about the screen the guest is on now
      // and not the page that opens next.
      if (!isInFront()) tellOutcome(sent, reservation);
      const params = { reservation, open_from: openFrom, completedBooking: true };
      leadOn(navigation, () => navigation.push('GuestReservation', params));
      return true;
    } catch (error) {
      await showFailure(error);
      return false;
    } finally {
      // The trace is a promise, so it is stopped whenever it is ready, on success and failure
      // alike, without holding up the answer.
      void trace.then(({ stop }) => stop());
    }
  };
};
