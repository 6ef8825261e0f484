import { useState } from 'react';
import type { GuestReviewParams } from '@/app/routes/guestReview';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { type GuestReservation, useGetReservation } from '@/data/operations/bookings/guestReservations';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { ReviewScreen } from './ReviewScreen';
import { NothingToReviewScreen } from './thanks/NothingToReviewScreen';

const whyNot = (reservation: GuestReservation) => {
  if (reservation.reviews?.some(({ submittedAt }) => submittedAt)) return 'You have already left the review';
  const status = reservationStatus(reservation);
  return status === 'Confirmed' || status === 'Active'
    ? "Try later, you haven't visited the spot yet"
    : undefined;
};

const NOT_FOUND = { message: 'The server has no such visit.' };

/**
 * Where all ways into a review arrive. What the server has of it is handed in with the rest, so the steps open with
 * that, and not with what the page before knew.
 */
export const ReservationReviewLoader = ({
  route: { params },
  navigation,
}: GuestScreenProps<'Review' | 'ReviewLoader', GuestReviewParams>) => {
  // A stack that is opened without a visit begins here too.
  const id = params?.reservation?.id ?? '';
  const { reservation, loading, error, refetch } = useGetReservation(id, undefined, 'network-only');
  // As it was at the opening: the wizard itself changes the visit.
  const [opened, setOpened] = useState<GuestReservation>();
  if (!opened && !loading && reservation) setOpened(reservation);

  const reason = opened && whyNot(opened);
  if (reason) return <NothingToReviewScreen navigation={navigation} title={reason} />;
  if (opened) return <ReviewScreen {...params} reservation={opened} />;
  return (
    <LoaderScreen
      loading={loading}
      error={error ?? NOT_FOUND}
      errorText="Review can't be loaded"
      crashReport={`review, reservation ID: ${id}`}
      onRetryPress={refetch}
    />
  );
};
