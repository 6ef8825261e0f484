export interface GridSize {
  width: number;
  cellHeight: number;
  firstCellHeight: number;
}

/** Where the cell of that index lies: the first one is as wide as the grid, the others stand in pairs below it. */
export const placeOf = (index: number, { width, cellHeight, firstCellHeight }: GridSize) => {
  if (!index) return { x: 0, y: 0, width, height: firstCellHeight };
  const [row, column] = [Math.floor((index - 1) / 2), (index - 1) % 2];
  return {
    x: (column * width) / 2,
    y: firstCellHeight + row * cellHeight,
    width: width / 2,
    height: cellHeight,
  };
};

export const gridHeight = (count: number, size: GridSize) => {
  const last = placeOf(count - 1, size);
  return count ? last.y + last.height : 0;
};

/** The cell at that point of the grid, the nearest one outside of it. */
export const indexAt = (x: number, y: number, count: number, size: GridSize) => {
  const row = Math.floor((y - size.firstCellHeight) / size.cellHeight);
  const index = y < size.firstCellHeight ? 0 : 1 + row * 2 + (x < size.width / 2 ? 0 : 1);
  return Math.min(index, count - 1);
};

export const moved = <Item>(items: readonly Item[], from: number, to: number): Item[] => {
  const rest = items.filter((_, index) => index !== from);
  return [...rest.slice(0, to), items[from]!, ...rest.slice(to)];
};
