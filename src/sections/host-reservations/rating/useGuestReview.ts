/*
 * Keeps a host's review of one visit: its stars, its comment, and the step from one to the other.
 * Both kinds of change go through `changeReview`, which shows them at once and sends them in turn.
 * After a first rating, fewer than five stars lead to the comment page, and five are thanked for
 * as soon as they are saved. Editing the stars does neither.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { showError } from '@/data/client/useOneAtATime';
import type { Person } from '@/data/operations/records';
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
  // The last stars tapped, kept in a ref so that `saveComment` finds them even when it was handed
  // to the comment page in an earlier render.
  const chosen = useRef<number>(undefined);
  const review = reviews?.[0];

  const thank = () =>
    showFlashMessage({
      type: 'success',
      title: 'Review submitted',
      description: 'Thank you for your input.',
      msTimer: 700,
    });

  // Tells by its result whether the stars were saved. A failure is shown to the host and becomes
  // false, so `rate` can leave the promise unawaited.
  const saveStars = async (stars: number) => {
    try {
      await changeReview(reservationId, { stars }, async () => {
        const { data } = await updateHostReview({ variables: { reservationId, stars } });
        return data?.updateReviewByHost;
      });
      return true;
    } catch (error) {
      await showError(error);
      return false;
    }
  };

  // Unlike `saveStars`, this lets a failure through to the comment page, which then stays open.
  const saveComment = async (comment: string) => {
    let isNew = false;
    // `saved` is read once the earlier changes are through, so stars sent just before are already
    // in it. If a first tap on 4 failed, `saved` has no stars and the 4 goes along with the
    // comment.
    await changeReview(reservationId, { comment }, async (saved) => {
      // Those before the comment may not have come through.
      const stars = saved?.stars ? undefined : chosen.current;
      const variables = { reservationId, comment, stars };
      // A review without a submission time is submitted, any other is updated. The flag is set
      // before `changeReview` resolves, so the thanks below can rely on it.
      isNew = !saved?.submittedAt;
      if (!isNew) return (await updateHostReview({ variables })).data?.updateReviewByHost;
      return (await submitHostReview({ variables })).data?.submitReviewByHost;
    });
    if (isNew) thank();
  };

  // `rate` passes the stars itself, because the `review` of its render may not hold them yet.
  const openComment = (stars = review?.stars) =>
    navigation.navigate('Modals', {
      screen: 'GuestReviewComment',
      params: { stars, comment: review?.comment, onDonePress: saveComment, user },
    });

  /** `isLast` is false when the host has tapped another star since. */
  const rate = async (stars: number, isLast: boolean) => {
    chosen.current = stars;
    const saving = saveStars(stars);
    // The card closes without waiting for the answer, since the new stars already show.
    if (editMode) return setEditMode(false);
    // An overtaken tap is saved too, but what follows is left to the last one. Tapping 3 and then
    // 5 quickly opens no comment page for the 3.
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
    // Wrapped so that a press event, if one is passed, can't land in `stars`.
    openComment: () => openComment(),
  };
};
