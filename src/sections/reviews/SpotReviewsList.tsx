/*
 * Loads the reviews of a spot in the chosen order and hands them to a short block or to a list
 * that scrolls by itself. The order is state of this component: the header changes it, the query
 * follows, and a press on the block's title passes it to `onTitlePress`. Both layouts get the same
 * props, and a failed load is reported inside the header.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Review, Spot } from '@/data/operations/records';
import { useSpotReview } from '@/data/operations/reviews/spotReviews';
import { CreatedFromMembership } from '@/data/schema/createdFrom';
import { SortBy, SortOrder } from '@/data/schema/enumerations';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { ReviewsBlock } from './ReviewsBlock';
import { ReviewsHeader } from './ReviewsHeader';
import { ReviewsScroll } from './ReviewsScroll';

interface ReviewsSort {
  by: SortBy;
  order: SortOrder;
}

interface SpotReviewsListProps {
  spot: Spot;
  /** A short block with a button for more, or a list that scrolls by itself. */
  fetchMoreType: 'button' | 'scroll';
  /**
   * Only the start value of the state: a later change of this prop has no effect.
   */
  initialSorting?: ReviewsSort;
  onTitlePress?: (sort: ReviewsSort) => void;
  onPhotoPress?: (review: Review) => void;
  openRoamcardModal?: (createdFrom: CreatedFromMembership) => void;
  /** Runs an action once somebody is signed in. */
  openWithPostAction?: (action: () => void) => void;
  style?: StyleProp<ViewStyle>;
}

const LATEST_FIRST: ReviewsSort = { by: SortBy.Date, order: SortOrder.Desc };

/** What guests wrote about a spot. */
export const SpotReviewsList = ({
  spot,
  fetchMoreType,
  initialSorting = LATEST_FIRST,
  onTitlePress,
  onPhotoPress,
  openRoamcardModal,
  openWithPostAction = (action) => action(),
  style,
}: SpotReviewsListProps) => {
  const isBlock = fetchMoreType === 'button';
  const [sort, setSort] = useState(initialSorting);
  // `skip` stays 0 at each order; further pages are asked for through `loadNextPage`, which
  // travels in `list`.
  const { reviews, ...list } = useSpotReview({
    id: spot.id,
    first: isBlock ? 3 : 12,
    skip: 0,
    sortBy: sort.by,
    sortOrder: sort.order,
  });

  // Handlers that stay the same at each render, or all cards are drawn again with the page.
  const handlers = useRef({ onPhotoPress, openRoamcardModal });
  // Runs after each render, so the two callbacks below, which never change, still reach the newest
  // handlers.
  useEffect(() => {
    handlers.current = { onPhotoPress, openRoamcardModal };
  });
  const openPhotos = useCallback((review: Review) => handlers.current.onPhotoPress?.(review), []);
  const openOffer = useCallback(
    () => handlers.current.openRoamcardModal?.(CreatedFromMembership.AppReviewBadge),
    [],
  );

  // An error counts only while there is nothing to show; reviews that are already loaded stay
  // without a notice.
  const hasFailed = !!list.error && !reviews.length;
  const header = (
    <>
      <ReviewsHeader
        spot={spot}
        sortBy={sort.by}
        onSort={(by) => setSort({ by, order: by === SortBy.Rating ? SortOrder.Asc : SortOrder.Desc })}
        onPress={isBlock && onTitlePress ? () => onTitlePress(sort) : undefined}
      />
      {hasFailed && (
        <LoadFailure text="The reviews couldn’t be loaded." onRetryPress={() => void list.refetch()} />
      )}
    </>
  );
  // More is offered while fewer reviews are loaded than the spot counts: 6 of 7 gives true, 7 of 7
  // false, and a missing count is taken as 0.
  const shared = {
    ...list,
    header,
    reviews,
    hasMore: !hasFailed && reviews.length < (spot.reviewsCount ?? 0),
    onPhotoPress: onPhotoPress && openPhotos,
    onRoamcardBadgePress: openOffer,
    style,
  };
  return isBlock ? (
    <ReviewsBlock {...shared} openWithPostAction={openWithPostAction} />
  ) : (
    <ReviewsScroll {...shared} />
  );
};
