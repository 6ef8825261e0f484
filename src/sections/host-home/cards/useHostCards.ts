/*
 * Gathers what the host's carousel needs from several queries and has cardsToShow pick the cards.
 * One loading flag covers the reviews, the visits, the spots and the first spot; the user, the
 * identity check and the payout account are not part of it, so cards may change when those arrive.
 */
import { useState } from 'react';
import { handled } from '@/data/client/handled';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useGetUser } from '@/data/operations/people/currentUser';
import { usePayoutAccount } from '@/data/operations/earnings/hostEarnings';
import { useHostActiveReservation } from '@/data/operations/bookings/hostReservations';
import { useGetHostSpot, useHostSpots } from '@/data/operations/spots/hostSpots';
import { useStartHostVerification } from '@/data/operations/people/hostVerification';
import { useReviewsFromGuests } from '@/data/operations/reviews/reviewsOfUser';
import { liveSpotsFirst } from '@/data/rules/spots/hostSpots';
import { cardsToShow, ENOUGH_REVIEWS } from './cardsToShow';

/** Its order stays as it was when the host's published spots first became known: a card must not change its spot. */
const useFirstSpot = () => {
  const { publishedSpots } = useHostSpots();
  const [firstId, setFirstId] = useState<string>();
  // Setting state during render makes React render again at once. The check on firstId lets it
  // happen a single time; without it the render would loop. The length check is what allows taking
  // the first entry.
  if (!firstId && publishedSpots.length) setFirstId(liveSpotsFirst(publishedSpots)[0]!.id);
  // The id is kept even if the spot later leaves the published list; then there is no listed entry
  // to hand over.
  const listed = publishedSpots.find(({ id }) => id === firstId);
  const { spot, loading } = useGetHostSpot(firstId ?? '', listed);
  return { firstSpot: spot, loading };
};

/** What the host's cards are about, and which of them show. */
export const useHostCards = (isHostDashboard: boolean) => {
  const { user } = useGetUser();
  const { spots, publishedSpots, loading: loadingSpots, refetch: refetchSpots } = useHostSpots();
  const { hostVerification } = useStartHostVerification();
  const { user: payoutAccount } = usePayoutAccount();
  // Asking for no more than the limit is enough, because the marketing rule only wants to know
  // whether there are fewer. A host with 12 reviews gets 5 back, and 5 is not under 5.
  const { reviews, loading: loadingReviews } = useReviewsFromGuests({
    id: user?.id ?? '',
    limit: ENOUGH_REVIEWS,
    offset: 0,
  });
  const { activeReservations, loading: loadingVisits, refetch } = useHostActiveReservation();
  const { firstSpot, loading: loadingFirstSpot } = useFirstSpot();

  // Of all the data, just the active visits are fetched again on return.
  useOnReturn(() => void handled(refetch()));

  return {
    loading: loadingReviews || loadingVisits || loadingSpots || loadingFirstSpot,
    user,
    spots,
    publishedSpots,
    firstSpot,
    refetchSpots,
    visits: activeReservations ?? [],
    cards: cardsToShow({
      user,
      spots,
      publishedSpots,
      verification: hostVerification,
      payoutEnabled: payoutAccount?.payoutEnabled,
      guestReviews: reviews.length,
      isHostDashboard,
    }),
  };
};
