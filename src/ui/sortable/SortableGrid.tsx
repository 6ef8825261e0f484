import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { KeyboardScrollView } from '@/platform/keyboard';
import { gridHeight, placeOf } from './gridPlaces';
import { SortableCell } from './SortableCell';
import { useDrag } from './useDrag';

interface SortableGridProps<Item> {
  items: readonly Item[];
  cellHeight: number;
  firstCellHeight: number;
  renderItem: (item: Item, index: number) => ReactNode;
  onSorted: (items: Item[]) => void;
  /** Scrolls with the cells. */
  header?: ReactNode;
}

/** A scrolling grid whose cells are held and dragged into another order. The first one is the largest. */
export const SortableGrid = <Item extends { id: string }>({
  items,
  cellHeight,
  firstCellHeight,
  renderItem,
  onSorted,
  header,
}: SortableGridProps<Item>) => {
  const [width, setWidth] = useState(0);
  const size = { width, cellHeight, firstCellHeight };
  const { scrollView, onScroll, x, y, held, take, move, drop } = useDrag(items, size, onSorted);
  const shown = held?.order ?? items;
  const indexOf = (id: string) => shown.findIndex((item) => item.id === id);

  return (
    <KeyboardScrollView ref={scrollView} scrollEventThrottle={16} onScroll={onScroll}>
      {header}
      <View
        testID="cells"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{ height: gridHeight(shown.length, size) }}
      >
        {/* In their first order, or a cell that moves among its neighbours would lose the finger. */}
        {!!width &&
          items.map((item, firstIndex) => {
            const index = indexOf(item.id);
            const isHeld = held?.id === item.id;
            return (
              <SortableCell
                key={item.id}
                // A held cell keeps its size.
                place={placeOf(isHeld ? firstIndex : index, size)}
                held={isHeld ? { x, y } : undefined}
                onTake={() => take(item.id)}
                onMove={move}
                onDrop={drop}
              >
                {renderItem(item, index)}
              </SortableCell>
            );
          })}
      </View>
    </KeyboardScrollView>
  );
};
