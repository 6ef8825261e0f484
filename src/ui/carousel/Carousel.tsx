import { Children, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useCardSizes } from '../layout/useCardSizes';
import { Pagination, type PaginationKind } from './Pagination';
import { useArrowKeys } from './useArrowKeys';

interface CarouselProps {
  /** One page each. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  pagination?: PaginationKind;
  setCurrentIndex?: (index: number) => void;
  /** The strip follows `index`. */
  manualScroll?: boolean;
  index?: number;
  disableScroll?: boolean;
}

/** Shows its content page by page. */
export const Carousel = ({
  children,
  style,
  pagination = 'inner-dots',
  setCurrentIndex,
  manualScroll = false,
  index = 0,
  disableScroll = false,
}: CarouselProps) => {
  const pages = Children.toArray(children);
  const count = pages.length;
  const [active, setActive] = useState(index);
  const [width, setWidth] = useState(0);
  const { cardWidth } = useCardSizes();
  const strip = useRef<FlatList>(null);
  /** The page in sight, or the one that the strip is moving to. */
  const aim = useRef(index);

  const moveTo = (page: number, animated: boolean) => {
    aim.current = page;
    strip.current?.scrollToOffset({ offset: page * width, animated });
  };
  const scrollTo = useEffectEvent(moveTo);
  const report = useEffectEvent((page: number) => setCurrentIndex?.(page));

  useEffect(() => report(active), [active]);

  // A page other than the first has its place only once the width is known, and another width moves all places.
  const hasStrip = count > 1;
  useEffect(() => {
    if (hasStrip && width) scrollTo(aim.current, false);
  }, [hasStrip, width]);

  useEffect(() => {
    // A page that the strip itself reported comes back as `index`, while a finger may still hold the strip.
    if (manualScroll && index !== aim.current) scrollTo(index, true);
  }, [manualScroll, index]);

  useEffect(() => {
    if (count < 2 || aim.current < count) return;
    setActive(count - 1);
    scrollTo(count - 1, true);
  }, [count]);

  const carousel = useArrowKeys(active, (pagesOn) => {
    const page = aim.current + pagesOn;
    if (page >= 0 && page < count) moveTo(page, true);
  });

  if (!hasStrip) return children;

  // About right until it is measured: a strip that measures its pages itself draws all of them in a browser.
  const pageWidth = width || cardWidth;

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!width) return;
    const page = Math.round(nativeEvent.contentOffset.x / width);
    if (page === active) return;
    aim.current = page;
    setActive(page);
  };

  return (
    <View ref={carousel} style={style}>
      <FlatList
        ref={strip}
        horizontal
        pagingEnabled
        scrollEnabled={!disableScroll}
        showsHorizontalScrollIndicator={false}
        data={pages}
        keyExtractor={(_, page) => String(page)}
        renderItem={({ item, index: page }) => (
          <View {...(page !== active && OUT_OF_SIGHT)} style={[styles.page, { width: pageWidth }]}>
            {item}
          </View>
        )}
        getItemLayout={(_, page) => ({ length: pageWidth, offset: pageWidth * page, index: page })}
        initialNumToRender={2}
        windowSize={2}
        scrollEventThrottle={50}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.strip}
      />
      <Pagination count={count} active={active} pagination={pagination} />
    </View>
  );
};

/** Keeps a browser's Tab key to the page in sight. */
const OUT_OF_SIGHT = { inert: true };

const styles = StyleSheet.create({
  // Pages that are too high for a carousel of a given height scroll by themselves.
  strip: { flexShrink: 1, overflow: 'hidden' },
  page: { overflow: 'hidden' },
});
