import { getValueUserDimension } from '@/data/analytics/dimensions';
import { TrackDimension, TrackEvent } from '@/data/analytics/events';
import { send } from '@/data/analytics/send';
import { logAppsflyerEvent, trackEvent } from '@/data/analytics/track';
import { useGetUser } from '@/data/operations/currentUser';
import { tikTok } from '@/platform/tiktok';

/** Reports a guest's very first booking, with the user as known before it. */
export const useCheckReservations = (spotId: string) => {
  const { user, refetch } = useGetUser();
  return () => {
    if (user?.reservations?.length !== 0) return;
    const guest = { [TrackDimension.Guest]: getValueUserDimension(user) };
    trackEvent(TrackEvent.NewGuest, guest);
    trackEvent(TrackEvent.Purchase, guest);
    void send(() => tikTok.logPurchase());
    void logAppsflyerEvent('af_purchase', spotId);
    void send(() => refetch());
  };
};
