/*
 * Loads a spot and chooses between its whole page, a shortened one and a failure. The response
 * comes first, then after an error the last seen copy, and at last the opener's params. The chosen
 * spot feeds the actions, the booking and the page alike, so they work from the same data.
 */
import { useState } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { useGetUser } from '@/data/operations/people/currentUser';
import { lastSeenSpot, useGetSpot } from '@/data/operations/spots/spots';
import { BookingGates } from '@/sections/booking/BookingGates';
import { useBookingActions } from '@/sections/booking/useBookingActions';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { KnownSpot } from './KnownSpot';
import { SpotDetailsScrollView } from './SpotDetailsScrollView';
import { useSpotActions } from './useSpotActions';
import { useSpotView } from './useSpotView';

/**
 * Used when loading ends without an error but live is still unknown. A live of false is an answer
 * and brings no failure.
 */
const NOT_FOUND = { message: 'The server has no such spot.' };

/** A spot's page. */
export const SpotDetailsScreen = ({
  route,
  navigation,
}: GuestScreenProps<'SpotDetailsScreen', SpotPhotosParams>) => {
  const { spot: known } = route.params;
  // A cached copy would show yesterday's price and hours.
  const request = useGetSpot(known.id, { fetchPolicy: 'network-only' });
  const { loading, error, refetch } = request;
  // The last seen copy is asked for only after an error, so old data doesn't show up during
  // loading.
  const read = request.spot ?? (error && lastSeenSpot(known.id));
  const spot = read ?? known;
  // The opener's own; the parameters soon hold the loaded spot.
  const [distanceFrom] = useState(known.distanceFrom);
  const { user } = useGetUser();
  const actions = useSpotActions(spot, navigation);
  const booking = useBookingActions(spot, refetch);
  useSpotView(spot, known, loading, navigation);

  // When the request fails, the page shows what is known, if that tells whether the spot can be booked.
  const failure = !loading && spot.live == null ? (error ?? NOT_FOUND) : undefined;
  // Props for both pages. The opener's distance goes first, and ?? keeps a distance of 0.
  const shown = {
    spot,
    actions,
    distanceFrom: distanceFrom ?? spot.distanceFrom,
    isRoamcardUser: !!user?.activeRoamcard,
    openCalendar: booking.openCalendar,
  };
  // The gates stand beside either page, so a booking begun on the shortened one meets them too.
  return (
    <LoaderScreen loading={loading} error={failure} crashReport={spot.id} onRetryPress={refetch}>
      {read ? (
        <SpotDetailsScrollView {...shown} askHost={booking.askHost} />
      ) : (
        <KnownSpot {...shown} onRetryPress={refetch} />
      )}
      <BookingGates spot={spot} booking={booking} isSpotDetails />
    </LoaderScreen>
  );
};
