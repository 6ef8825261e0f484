import { useState } from 'react';
import type { GuestReviewParams } from '@/app/routes/guestReview';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { type GuestReservation, useGetReservation } from '@/data/operations/bookings/guestReservations';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { ReviewWizard } from './ReviewScreen';
import { NothingToReviewScreen } from './thanks/NothingToReviewScreen';

type ReviewLoaderProps = GuestScreenProps<'ReviewLoader', GuestReviewParams>;

const whyNot = (reservation: GuestReservation) => {
  if (reservation.reviews?.some(({ submittedAt }) => submittedAt)) return 'You have already left the review';
  const status = reservationStatus(reservation);
  return status === 'Confirmed' || status === 'Active'
    ? "Try later, you haven't visited the spot yet"
    : undefined;
};

const ReviewEntry = ({
  reservation,
  route,
  navigation,
}: ReviewLoaderProps & { reservation: GuestReservation }) => {
  // As it was at the opening: the wizard itself changes the visit.
  const [visit] = useState(reservation);
  const [reason] = useState(() => whyNot(visit));
  if (reason) return <NothingToReviewScreen navigation={navigation} title={reason} />;
  return <ReviewWizard reservation={visit} src={route.params.src} />;
};

const NOT_FOUND = { message: 'The server has no such visit.' };

/** Where links to a review arrive. */
export const ReservationReviewLoader = (props: ReviewLoaderProps) => {
  const { id } = props.route.params.reservation;
  const { reservation, loading, error, refetch } = useGetReservation(id, undefined, 'cache-and-network');
  return (
    <LoaderScreen
      loading={loading}
      error={reservation ? undefined : (error ?? NOT_FOUND)}
      errorText="Review can't be loaded"
      crashReport={`review, reservation ID: ${id}`}
      onRetryPress={refetch}
    >
      {reservation && <ReviewEntry {...props} reservation={reservation} />}
    </LoaderScreen>
  );
};
