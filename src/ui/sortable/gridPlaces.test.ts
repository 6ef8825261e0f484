/*
 * Checks the grid's arithmetic, with one wide cell 200 high above pairs of cells 100 high.
 */
import { gridHeight, indexAt, moved, placeOf } from './gridPlaces';

const SIZE = { width: 300, cellHeight: 100, firstCellHeight: 200 };

test('a point in the middle of a cell finds that cell', () => {
  const found = Array.from({ length: 6 }, (_, index) => {
    const { x, y, width, height } = placeOf(index, SIZE);
    return indexAt(x + width / 2, y + height / 2, 6, SIZE);
  });
  expect(found).toEqual([0, 1, 2, 3, 4, 5]);
});

// At 290, 5000 the row is 48 and the index 1 + 96 + 1 = 98, which is cut to the last cell, 3.
test.each([
  [10, -50, 0],
  [290, 5000, 3],
])('outside of the grid, at %d, %d, it is cell %d', (x, y, index) =>
  expect(indexAt(x, y, 4, SIZE)).toBe(index),
);

// The third cell shares a row with the second and adds no height.
test.each([
  [0, 0],
  [1, 200],
  [2, 300],
  [3, 300],
])('%d cells are %d high', (count, height) => expect(gridHeight(count, SIZE)).toBe(height));

test.each([
  [3, 0, 'dabc'],
  [0, 3, 'bcda'],
  [1, 1, 'abcd'],
])('from %d to %d', (from, to, order) => expect(moved(['a', 'b', 'c', 'd'], from, to).join('')).toBe(order));
