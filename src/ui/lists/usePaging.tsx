import { type ReactNode, useState } from 'react';
import { RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { LoadFailure } from '../feedback/LoadFailure';
import { Spinner } from '../feedback/Spinner';

/** What `useLoadMoreQuery` tells of a list. */
interface Paging {
  loading: boolean;
  fetchingMore: boolean;
  refreshing: boolean;
  error?: unknown;
  /** Nothing follows what is loaded. */
  isWhole?: boolean;
  loadNextPage?: () => Promise<void>;
  refetch: () => Promise<void>;
}

export interface PagingProps {
  paging: Paging;
  /** What stands in the place of the items when they couldn't be loaded. */
  failureText: string;
  /** Shown when there are none. */
  empty?: ReactNode;
}

/** The properties of a list that `usePaging` gives. */
export type PagedProps = keyof ReturnType<typeof usePaging> | 'onEndReached' | 'onMomentumScrollEnd';

/**
 * How a list loads further pages as the user scrolls, and anew when it is pulled down. Loading, failed and empty are
 * three different sights; the page after `lastItem` waits for the user to ask again once it has failed.
 */
export const usePaging = ({ paging, failureText, empty }: PagingProps, lastItem: unknown) => {
  const { loading, fetchingMore, refreshing, error, isWhole, loadNextPage, refetch } = paging;
  const [failedAfter, setFailedAfter] = useState<unknown>();
  const { height: windowHeight } = useWindowDimensions();
  const hasItems = !!lastItem;
  const pageFailed = hasItems && failedAfter === lastItem;

  const loadMore = () => {
    if (!hasItems || !loadNextPage) return;
    loadNextPage().then(
      () => setFailedAfter(undefined),
      () => setFailedAfter(lastItem),
    );
  };
  const askAnew = () =>
    void refetch().then(
      () => setFailedAfter(undefined),
      () => undefined,
    );
  const atEnd = pageFailed ? undefined : loadMore;

  const inPlaceOfItems = () => {
    if (loading)
      return (
        <View style={styles.waiting}>
          <Spinner />
        </View>
      );
    return error ? <LoadFailure text={failureText} onRetryPress={askAnew} /> : empty;
  };
  const foot = () => {
    if (fetchingMore && !refreshing)
      return (
        <View style={styles.more}>
          <Spinner />
        </View>
      );
    return pageFailed ? <LoadFailure text={failureText} onRetryPress={loadMore} /> : null;
  };

  return {
    ListEmptyComponent: <View>{inPlaceOfItems()}</View>,
    ListFooterComponent: hasItems ? foot() : null,
    // Android tells reliably only when a fling has come to rest.
    ...(os === 'android' ? { onMomentumScrollEnd: atEnd } : { onEndReached: atEnd }),
    // Items that leave room below them can't be scrolled, and the list may not tell that its end is in sight.
    onContentSizeChange: (_: number, height: number) => {
      if (height < windowHeight && !isWhole) atEnd?.();
    },
    refreshControl: (
      <RefreshControl
        refreshing={refreshing}
        onRefresh={askAnew}
        colors={[Palette.primaryGreen500]}
        tintColor={Palette.primaryGreen500}
      />
    ),
  };
};

const styles = StyleSheet.create({
  waiting: { marginTop: 48 },
  more: { marginVertical: 16 },
});
