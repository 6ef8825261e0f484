const COLUMNS = [
  [],
  [[0]],
  [[0], [1]],
  [[0], [1, 2]],
  [
    [0, 2],
    [1, 3],
  ],
];

/** Which of the first four photos stand in each column of a small mosaic, from the top down. */
export const photoColumns = (count: number) => COLUMNS[Math.min(count, 4)]!;
