/*
 * Shows reviews under a line with their average and number, or a failure with a retry when there
 * is nothing to show. Loading and paging belong to the caller's `pages`, while the average and the
 * number come separately, so the number can be larger than the reviews loaded so far.
 */
import pluralize from 'pluralize';
import { StyleSheet } from 'react-native';
import type { Review } from '@/data/operations/records';
import { roundRating } from '@/data/rules/formats';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { ReviewsBlock } from '@/sections/reviews/ReviewsBlock';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM2 } from '@/ui/text/variants';

interface CommonReviewsListProps {
  /** What `useReviewsFromGuests` or `useReviewsFromHosts` gives. */
  pages: {
    reviews: readonly Review[];
    loading: boolean;
    error?: unknown;
    refetch: () => Promise<void>;
    fetchingMore: boolean;
    /**
     * Undefined when there is no further page to ask for, which also hides the button for more.
     */
    loadNextPage: (() => Promise<void>) | undefined;
  };
  rating?: number | null;
  count?: number | null;
  showReplies: boolean;
  openRoamcardModal: () => void;
}

/** A few reviews under their average, with a button for more. */
export const CommonReviewsList = ({
  pages,
  rating,
  count,
  showReplies,
  openRoamcardModal,
}: CommonReviewsListProps) => {
  const { reviews, loading, error, refetch, fetchingMore, loadNextPage } = pages;
  // With some reviews already on hand an error doesn't replace them.
  if (error && !reviews.length)
    return <LoadFailure text="The reviews couldn’t be loaded." onRetryPress={refetch} />;
  // More is offered while fewer reviews are held than `count` says: 3 of 10 gives true, 10 of 10
  // false. A missing `count` is read as 0, so nothing more is offered.
  return (
    <ReviewsBlock
      header={
        !loading && (
          <Row style={styles.rating}>
            <Icons.StarIcon size={24} color={Palette.alertWarning500} />
            <SemiBoldM2>{`${roundRating(rating ?? 0)} (${pluralize('Review', count ?? 0, true)})`}</SemiBoldM2>
          </Row>
        )
      }
      reviews={reviews}
      loading={loading}
      fetchingMore={fetchingMore}
      loadNextPage={loadNextPage}
      hasMore={!!loadNextPage && reviews.length < (count ?? 0)}
      showReplies={showReplies}
      onRoamcardBadgePress={openRoamcardModal}
    />
  );
};

const styles = StyleSheet.create({
  rating: { gap: 8, marginBottom: 40 },
});
