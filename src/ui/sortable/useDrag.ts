/*
 * Carries one cell from the long press to the drop. `take` notes where the cell and the list
 * stood; after that both `move` and a frame loop that scrolls near the edges go through `carry`,
 * which places the cell and sorts a working copy of the order. `drop` hands that copy to
 * `onSorted`. The drag lives in a ref, as it changes between renders, and `held` gives the render
 * what it has to draw.
 */
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { holdScrolling } from '@/platform/touch-scrolling';
import { type GridSize, indexAt, moved, placeOf } from './gridPlaces';

/** So near to the list's edge a held cell scrolls it, by that much a frame. */
const EDGE = 72;
const STEP = 10;

interface Finger {
  translationX: number;
  translationY: number;
  /** On the screen. */
  absoluteY: number;
}

interface Drag<Item> {
  id: string;
  order: Item[];
  finger?: Finger;
  begin: ReturnType<typeof placeOf> & { scrolled: number };
  end: () => void;
}

/** A cell that is held and carried to another place. The list scrolls while it is near an edge. */
export const useDrag = <Item extends { id: string }>(
  items: readonly Item[],
  size: GridSize,
  onSorted: (items: Item[]) => void,
) => {
  const scrollView = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const [x, y] = [useSharedValue(0), useSharedValue(0)];
  const drag = useRef<Drag<Item>>(null);
  const [held, setHeld] = useState<Pick<Drag<Item>, 'id' | 'order'>>();

  const carry = (current: Drag<Item>) => {
    const { id, begin, finger, order } = current;
    // Scrolling takes the cells along under a still finger, so the way scrolled since the start is
    // added. Begun at 200 with the list at 50, a finger moved by 30 and a list now at 120 put the
    // cell at 300.
    const [left, top] = [
      begin.x + (finger?.translationX ?? 0),
      begin.y + (finger?.translationY ?? 0) + scrolled.current - begin.scrolled,
    ];
    x.set(left);
    y.set(top);
    const from = order.findIndex((item) => item.id === id);
    // The middle of the cell decides, not the finger, measured with the size the cell had when
    // taken.
    const to = indexAt(left + begin.width / 2, top + begin.height / 2, order.length, size);
    if (from !== to) current.order = moved(order, from, to);
    if (from !== to || held?.id !== id) setHeld({ id, order: current.order });
  };

  const scrollAtEdges = (current: Drag<Item>) => {
    let frame = 0;
    scrollView.current?.getNativeScrollRef()?.measureInWindow((_left, top, _width, height) => {
      const step = () => {
        frame = requestAnimationFrame(step);
        const finger = current.finger?.absoluteY ?? top + height / 2;
        // 1 near the bottom, -1 near the top, 0 between. In a list from 100 to 700, a finger below
        // 628 scrolls down and one above 172 scrolls up.
        const direction = Number(finger > top + height - EDGE) - Number(finger < top + EDGE);
        if (!direction) return;
        scrollView.current?.scrollTo({ y: scrolled.current + direction * STEP, animated: false });
        carry(current);
      };
      step();
    });
    return () => cancelAnimationFrame(frame);
  };

  const take = (id: string) => {
    const begin = placeOf(
      items.findIndex((item) => item.id === id),
      size,
    );
    const current: Drag<Item> = {
      id,
      order: [...items],
      begin: { ...begin, scrolled: scrolled.current },
      end: () => undefined,
    };
    const [stopScrolling, release] = [scrollAtEdges(current), holdScrolling()];
    current.end = () => {
      stopScrolling();
      release();
    };
    drag.current = current;
    carry(current);
  };

  const move = (finger: Finger) => {
    if (!drag.current) return;
    drag.current.finger = finger;
    carry(drag.current);
  };

  const drop = () => {
    // A touch that never took a cell ends here too.
    if (!drag.current) return;
    drag.current.end();
    onSorted(drag.current.order);
    drag.current = null;
    setHeld(undefined);
  };

  // A grid that goes away during a drag stops the loop and releases the scrolling, but reports no
  // order.
  useEffect(() => () => drag.current?.end(), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
  };

  return { scrollView, onScroll, x, y, held, take, move, drop };
};
