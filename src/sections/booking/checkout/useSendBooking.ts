import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import type { BookingParams, GuestScreenProps } from '@/app/routes';
import { customTrace, logAppsflyerEvent } from '@/data/analytics/track';
import { graphqlErrorString } from '@/data/client/errors';
import { within } from '@/data/client/within';
import { isStripeError } from '@/data/rules/checkout';
import { showAlert } from '@/platform/alert';
import { useReserve } from '../documents';
import { createBookingSubmission, UnclearBookingError } from './bookingSubmission';
import { findBookedVisit } from './findBookedVisit';
import type { Checkout } from './useCheckout';
import { useCheckReservations } from './useCheckReservations';

export type CheckoutNavigation = GuestScreenProps<'SpotBooking', BookingParams>['navigation'];

/** An answer that takes longer counts as lost. */
const RESERVE_LIMIT = 60_000;

// One for the whole app: what is unclear about a booking stays so when its screen has gone.
const submitBooking = createBookingSubmission(findBookedVisit);

/** Books the visit and opens it, or says why there is none. */
export const useSendBooking = ({ spot, user, booking }: Checkout, navigation: CheckoutNavigation) => {
  const { reserve } = useReserve();
  const reportFirstBooking = useCheckReservations(spot.id);
  const [isSending, setIsSending] = useState(false);
  // Whoever leaves now would not learn what became of the money.
  usePreventRemove(isSending, () => undefined);

  const showFailure = (error: unknown) => {
    const errorMessage = graphqlErrorString(error);
    if (isStripeError(error)) {
      navigation.navigate('Payments', { screen: 'Payments', params: { cardError: true, errorMessage } });
    } else if (errorMessage) showAlert('Error', errorMessage);
  };

  return async (): Promise<'booked' | 'not booked' | 'unclear'> => {
    const trace = customTrace('subit_booking_trace');
    setIsSending(true);
    try {
      const reservation = await submitBooking({ user, ...booking }, async () => {
        const { data } = await within(RESERVE_LIMIT, reserve({ variables: booking }));
        if (!data?.reserve) throw new Error('The answer is empty');
        return data.reserve;
      });
      navigation.push('GuestReservation', {
        reservation,
        open_from: 'BookingScreen',
        completedBooking: true,
      });
      reportFirstBooking();
      if (!spot.hasBookedBefore) void logAppsflyerEvent('af_travel_booking', reservation.id);
      return 'booked';
    } catch (error) {
      showFailure(error);
      return error instanceof UnclearBookingError ? 'unclear' : 'not booked';
    } finally {
      setIsSending(false);
      void trace.then(({ stop }) => stop());
    }
  };
};
