/*
 * Draws the reviews in a `FlatList` that asks for further pages while it is scrolled and can be
 * pulled to refresh. The footer spinner for a next page is held back during a refresh, which has
 * its own indicator.
 */
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { os } from '@/platform/os';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReviewCard } from './ReviewCard';
import type { ReviewsProps } from './ReviewsBlock';

interface ReviewsScrollProps extends ReviewsProps {
  refreshing: boolean;
  refetch: () => Promise<void>;
}

/** All reviews, loaded as they are scrolled to. */
export const ReviewsScroll = ({
  header,
  reviews,
  hasMore,
  loading,
  fetchingMore,
  loadNextPage,
  refreshing,
  refetch,
  onPhotoPress,
  onRoamcardBadgePress,
  style,
}: ReviewsScrollProps) => {
  // Android calls this when a momentum scroll ends, other platforms when the end of the list is
  // reached. `hasMore` stops the requests once all reviews are there.
  const loadMore = () => {
    if (hasMore) void loadNextPage?.();
  };
  return (
    <FlatList
      data={reviews}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ReviewCard review={item} onPhotoPress={onPhotoPress} onRoamcardBadgePress={onRoamcardBadgePress} />
      )}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={<>{header}</>}
      ListFooterComponent={loading || (fetchingMore && !refreshing) ? Spinner : undefined}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void refetch()} />}
      onEndReachedThreshold={0}
      {...(os === 'android' ? { onMomentumScrollEnd: loadMore } : { onEndReached: loadMore })}
      contentContainerStyle={style}
    />
  );
};

/**
 * Defined outside the component: an inline one would be a new type at each render, and the gaps
 * would be mounted again.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: 32 } });
