import {
  Children,
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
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
  /** Until it is touched it has nothing but the page in sight, for lists in which most are never touched. */
  waitsForTouch?: boolean;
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
  waitsForTouch = false,
}: CarouselProps) => {
  const pages = Children.toArray(children);
  const count = pages.length;
  const [active, setActive] = useState(index);
  const [isTouched, setIsTouched] = useState(false);
  const touch = () => setIsTouched(true);
  const { cardWidth } = useCardSizes();
  // About right until it is measured, but for a page other than the first one.
  const [width, setWidth] = useState(index ? 0 : cardWidth);
  const strip = useRef<ScrollView>(null);
  /** The page in sight, or the one that the strip is moving to. */
  const aim = useRef(index);

  const moveTo = (page: number, animated: boolean) => {
    aim.current = page;
    touch();
    strip.current?.scrollTo({ x: page * width, animated });
  };
  const scrollTo = useEffectEvent(moveTo);
  const report = useEffectEvent((page: number) => setCurrentIndex?.(page));

  useEffect(() => report(active), [active]);

  // A page other than the first has its place only once the width is known, and another width moves all places.
  const hasStrip = count > 1;
  useEffect(() => {
    if (hasStrip && width && aim.current) scrollTo(aim.current, false);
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

  // Cards over dots have heights of their own, and the highest one is the strip's, before anybody turns to it. The others
  // are drawn once the screen shows what it begins with.
  const hasOwnHeights = pagination === 'outside-dots';
  const drawsAll = useDeferredValue(hasOwnHeights, false);

  const carousel = useArrowKeys(active, (pagesOn) => {
    const page = aim.current + pagesOn;
    if (page >= 0 && page < count) moveTo(page, true);
  });

  if (!hasStrip) return children;

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    touch();
    if (!width) return;
    const page = Math.round(nativeEvent.contentOffset.x / width);
    if (page === active) return;
    aim.current = page;
    setActive(page);
  };

  const isDrawn = (page: number) => drawsAll || Math.abs(page - active) <= (hasOwnHeights ? 0 : 1);
  const pageWidth = width || cardWidth;
  const blank = (page: number, length: number) =>
    length > 0 && <View key={page} style={{ width: length * pageWidth }} />;
  const draw = (page: number) => (
    <View key={page} {...(page !== active && OUT_OF_SIGHT)} style={[styles.page, { width: pageWidth }]}>
      {pages[page]}
    </View>
  );

  return (
    <View ref={carousel} onTouchStart={touch} style={style}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        scrollEnabled={!disableScroll}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.strip}
      >
        {isTouched || !waitsForTouch
          ? pages.map((_, page) => (isDrawn(page) ? draw(page) : blank(page, 1)))
          : [blank(0, active), draw(active), blank(active + 1, count - active - 1)]}
      </ScrollView>
      <Pagination count={count} active={active} pagination={pagination} still={!isTouched} />
    </View>
  );
};

/** Keeps a browser's Tab key to the page in sight. */
const OUT_OF_SIGHT = { inert: true };

const styles = StyleSheet.create({
  // Pages that are too high for a carousel of a given height scroll by themselves.
  strip: { flexShrink: 1, overflow: 'hidden' },
  // As high as the strip, also in a browser, where each page stands in a box of its own.
  page: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
});
