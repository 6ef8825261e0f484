/*
 * Draws the results of a search as a scrolling list whose header and footer follow its state:
 * placeholders while it loads, a failure with a retry, or the count above and `end` below.
 * Reaching the end runs `loadMore`, which asks for the next page. A page that fails is remembered
 * by its request, and that stops the asking until a retry succeeds or the request changes.
 * Requests are compared by identity, so the caller must keep one object for as long as the search
 * is the same.
 */
import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { TrackEvent } from '@/data/analytics/events';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { Loader } from '@/ui/feedback/Loader';
import { Divider } from '@/ui/layout/Divider';
import { RegularP } from '@/ui/text/variants';
import type { FoundSpot } from '../documents';
import { countTitle } from '../countTitle';
import { SearchFailure } from './SearchFailure';
import { SearchListCell, SearchListItem } from './SearchListItem';
import type { SearchVariables } from './searchRequest';
import { SkeletonLoader } from './SkeletonLoader';
import type { useSearchSpots } from './useSearchSpots';

interface SearchListProps {
  request: SearchVariables;
  results: ReturnType<typeof useSearchSpots>;
  openDetailPage: (spot: FoundSpot, photoIndex: number) => void;
  /** Stands after the last result. */
  end: ReactElement;
}

const keyOf = ({ id }: FoundSpot) => id;

/** The results as cards, further pages as the guest scrolls. */
export const SearchList = ({ request, results, openDetailPage, end }: SearchListProps) => {
  const { spots, totalSpots, loading, fetchingMore, loadNextPage, error, refetch } = results;
  const list = useRef<FlatList>(null);
  const [failedRequest, setFailedRequest] = useState<SearchVariables>();
  // A failure counts just for the request it befell: a new request object makes this false with no
  // reset.
  const pageFailed = failedRequest === request;

  useEffect(() => list.current?.scrollToOffset({ offset: 0 }), [request]);

  const loadMore = () => {
    // An empty list has its end in view from the start, which must not ask for a second page.
    if (!spots.length || !loadNextPage) return;
    // A page that fails after the search has changed records the older request, so the new search
    // isn't marked as failed.
    loadNextPage().then(
      () => setFailedRequest(undefined),
      () => setFailedRequest(request),
    );
    trackGuestEvent(TrackEvent.SearchScreeenScroll);
  };

  const renderItem = useCallback(
    ({ item }: { item: FoundSpot }) => <SearchListItem item={item} onPress={openDetailPage} />,
    [openDetailPage],
  );

  const head = () => {
    if (loading)
      return (
        <>
          <SkeletonLoader />
          <SkeletonLoader />
        </>
      );
    // When spots are there in spite of an error, the count and the cards stay.
    if (error && !spots.length) return <SearchFailure onRetryPress={() => void refetch()} />;
    return (
      <>
        <RegularP color="mediumGray">{countTitle(totalSpots)}</RegularP>
        <Divider margin={{ vertical: 16 }} />
      </>
    );
  };

  const foot = () => {
    // The header already shows the placeholders or the failure, so the footer adds nothing.
    if (loading || (error && !spots.length)) return null;
    if (fetchingMore) return <Loader />;
    return pageFailed ? <SearchFailure onRetryPress={loadMore} /> : end;
  };

  return (
    <FlatList
      ref={list}
      data={spots}
      keyExtractor={keyOf}
      renderItem={renderItem}
      CellRendererComponent={SearchListCell}
      ListHeaderComponent={head()}
      ListFooterComponent={foot()}
      // Each change below the last row reaches the end anew, so a failure would ask without end.
      onEndReached={pageFailed ? undefined : loadMore}
      // Two cards fill a phone. Few more at a time keep the first ones quick.
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={5}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The filter bar lies over the first 48 points.
  content: { paddingTop: 64, paddingHorizontal: 16, paddingBottom: 32 },
});
