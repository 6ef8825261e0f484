import { useEffect } from 'react';
import { attempt } from '@/data/analytics/attempt';
import { useGetUser } from '@/data/operations/people/currentUser';
import { bookings } from '@/sections/booking/checkout/sentBookings';

/** Finds out what became of a booking during which the app was closed, the page reloaded or the guest signed out. */
export const useClearUpBooking = () => {
  const userId = useGetUser().user?.id;
  useEffect(() => {
    if (userId) void attempt(() => bookings.clearUp(userId));
  }, [userId]);
};
