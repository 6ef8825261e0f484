import type { BookingParams, GuestScreenProps } from '@/app/routes';
import { customTrace, logAppsflyerEvent } from '@/data/analytics/track';
import { graphqlErrorString } from '@/data/client/errors';
import { formattedAvailableDate, isStripeError } from '@/data/rules/checkout';
import { showAlert } from '@/platform/alert';
import { useReserve } from '../documents';
import { isForSignIn } from '../paying/refusals';
import { bookings, tellOutcome } from './sentBookings';
import type { Checkout } from './useCheckout';
import { useCheckReservations } from './useCheckReservations';

export type CheckoutNavigation = GuestScreenProps<'SpotBooking', BookingParams>['navigation'];

/** Books the visit and opens it, or says why there is none. A guest who has left checkout by then is told all the same. */
export const useSendBooking = (
  { spot, user, availableTime, booking }: Checkout,
  navigation: CheckoutNavigation,
  isInFront: () => boolean,
) => {
  const { reserve } = useReserve();
  const reportFirstBooking = useCheckReservations(spot.id);
  const name = [spot.title, formattedAvailableDate({ ...availableTime, tz: spot.timezone })].join('\n');

  const send = async () => {
    const { data } = await reserve({ variables: booking });
    if (!data?.reserve) throw new Error('The answer is empty');
    return data.reserve;
  };

  const showFailure = async (error: unknown) => {
    if (await isForSignIn(error)) return;
    const errorMessage = graphqlErrorString(error);
    if (!isInFront()) showAlert('Not booked', [name, errorMessage].join('\n\n'));
    else if (isStripeError(error)) {
      navigation.navigate('Payments', { screen: 'Payments', params: { cardError: true, errorMessage } });
    } else if (errorMessage) showAlert('Error', errorMessage);
  };

  return async (): Promise<'opened' | 'booked' | 'not booked'> => {
    const trace = customTrace('subit_booking_trace');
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
      if (!reservation) return 'not booked';
      reportFirstBooking();
      if (!spot.hasBookedBefore) void logAppsflyerEvent('af_travel_booking', reservation.id);
      if (!isInFront()) {
        tellOutcome(sent, reservation);
        return 'booked';
      }
      navigation.push('GuestReservation', {
        reservation,
        open_from: 'BookingScreen',
        completedBooking: true,
      });
      return 'opened';
    } catch (error) {
      await showFailure(error);
      return 'not booked';
    } finally {
      void trace.then(({ stop }) => stop());
    }
  };
};
