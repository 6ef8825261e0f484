import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { HostScreenProps, Person } from '@/app/routes';
import { answerOrFind, isAsSent } from '@/data/client/lostAnswers';
import { showError } from '@/data/client/useOneAtATime';
import { readHostReservation } from '@/data/operations/bookings/hostReservations';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useSubmitHostReview, useUpdateHostReview } from '@/data/operations/reviews/hostReviews';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { changeReview, type HostReview } from './changeReview';

export interface RatedVisit {
  id: string;
  date?: string;
  user?: Person | null;
  /** The host's own is the only one. */
  reviews?: readonly Partial<HostReview>[] | null;
}

/** Saves what a host says about the guest of that visit. */
export const useGuestReview = ({ id: reservationId, user, reviews }: RatedVisit) => {
  const navigation = useNavigation<HostScreenProps<'HostTabs'>['navigation']>();
  const isInFront = useIsInFront(navigation);
  const { updateHostReview } = useUpdateHostReview();
  const { submitHostReview } = useSubmitHostReview();
  const showFlashMessage = useFlashMessage();
  const [editMode, setEditMode] = useState(false);
  const chosen = useRef<number>(undefined);
  const review = reviews?.[0];

  const thank = () =>
    showFlashMessage({
      type: 'success',
      title: 'Review submitted',
      description: 'Thank you for your input.',
      msTimer: 700,
    });
  /** When the answer gets lost, the reservation tells. A comment hands the review in. */
  const orFind = (answer: Promise<HostReview | null | undefined>, sent: Partial<HostReview>) => {
    const look = async () => {
      const found = (await readHostReservation(reservationId))?.reviews?.[0];
      return found && isAsSent(found, sent) && (sent.comment === undefined || !!found.submittedAt) && found;
    };
    return answerOrFind(answer, { look, readAgain: READ_AGAIN.reviewOfGuest });
  };
  const update = async (sent: Partial<HostReview>) =>
    (await updateHostReview({ variables: { reservationId, ...sent } })).data?.updateReviewByHost;
  const submit = async (sent: Partial<HostReview>) =>
    (await submitHostReview({ variables: { reservationId, ...sent } })).data?.submitReviewByHost;

  const saveStars = async (stars: number) => {
    try {
      await changeReview(reservationId, { stars }, () => orFind(update({ stars }), { stars }));
      return true;
    } catch (error) {
      showError(error);
      return false;
    }
  };

  const saveComment = async (comment: string) => {
    let isNew = false;
    await changeReview(reservationId, { comment }, (saved) => {
      // Those before the comment may not have come through.
      const stars = saved?.stars ? undefined : chosen.current;
      const sent = { comment, stars };
      isNew = !saved?.submittedAt;
      return orFind(isNew ? submit(sent) : update(sent), sent);
    });
    if (isNew) thank();
  };

  const openComment = (stars = review?.stars) =>
    navigation.navigate('Modals', {
      screen: 'GuestReviewComment',
      params: { stars, comment: review?.comment, onDonePress: saveComment, user },
    });

  /** `isLast` is false when the host has tapped another star since. */
  const rate = async (stars: number, isLast: boolean) => {
    chosen.current = stars;
    const saving = saveStars(stars);
    if (editMode) return setEditMode(false);
    if (!isLast) return;
    if (stars < 5) {
      // The host may have gone elsewhere since the tap.
      if (isInFront()) openComment(stars);
    } else if (await saving) thank();
  };

  return {
    review,
    editMode,
    startEditing: () => setEditMode(true),
    rate: (stars: number, isLast: boolean) => void rate(stars, isLast),
    openComment: () => openComment(),
  };
};
