/*
 * Draws the given header and review cards and, while more exist, a button that asks for the next
 * page. The list, flags and loader come from the parent. A first load shows a spinner instead of
 * the cards, a later one puts it in the place of the button. The press goes through
 * `openWithPostAction`, which may run the action much later.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Review } from '@/data/operations/records';
import { WideButton } from '@/ui/buttons/WideButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReviewCard } from './ReviewCard';

export interface ReviewsProps {
  header: ReactNode;
  reviews: readonly Review[];
  hasMore: boolean;
  loading: boolean;
  fetchingMore: boolean;
  /**
   * When undefined, a press on the button does nothing, and `openWithPostAction` isn't called
   * either.
   */
  loadNextPage: (() => Promise<void>) | undefined;
  onPhotoPress?: (review: Review) => void;
  onRoamcardBadgePress: () => void;
  style?: StyleProp<ViewStyle>;
}

interface ReviewsBlockProps extends ReviewsProps {
  openWithPostAction?: (action: () => void) => void;
  showReplies?: boolean;
}

/** A few reviews inside a page, with a button for more. */
export const ReviewsBlock = ({
  header,
  reviews,
  hasMore,
  loading,
  fetchingMore,
  loadNextPage,
  openWithPostAction = (action) => action(),
  showReplies,
  onPhotoPress,
  onRoamcardBadgePress,
  style,
}: ReviewsBlockProps) => {
  // Somebody may have to sign in first, and then the list is read again.
  const latest = useRef(loadNextPage);
  // Has no dependency list, so the ref is renewed after each render. Otherwise a delayed action
  // would call the loader of the render in which the button was pressed.
  useEffect(() => {
    latest.current = loadNextPage;
  });

  return (
    <View style={style}>
      {header}
      {loading ? (
        <Spinner />
      ) : (
        <View style={styles.cards}>
          {reviews.map((review) => (
            <ReviewCard
              key={review.id}
              review={review}
              showReplies={showReplies}
              onPhotoPress={onPhotoPress}
              onRoamcardBadgePress={onRoamcardBadgePress}
            />
          ))}
          {fetchingMore && <Spinner />}
          {!fetchingMore && hasMore && (
            <WideButton
              title="Load more reviews"
              onPress={() => loadNextPage && openWithPostAction(() => void latest.current?.())}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ cards: { gap: 32 } });
