/*
 * Gives back a function that, after a booking, sends the purchase events if the guest had no
 * visits before, and then reads the user again.
 */
import { TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { logAppsflyerEvent } from '@/data/analytics/track';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { useGetUser } from '@/data/operations/people/currentUser';
import { tikTok } from '@/platform/tiktok';

/** Reports a guest's very first booking, with the user as known before it. */
export const useCheckReservations = (spotId: string) => {
  const { user, refetch } = useGetUser();
  return () => {
    // An unread user gives undefined, which isn't 0 either, so nothing is reported on a guess.
    if (user?.reservations?.length !== 0) return;
    trackGuestEvent(TrackEvent.NewGuest);
    trackGuestEvent(TrackEvent.Purchase);
    void send(() => tikTok.logPurchase());
    void logAppsflyerEvent('af_purchase', spotId);
    void send(() => refetch());
  };
};
