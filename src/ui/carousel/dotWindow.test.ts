/*
 * Checks which dot a long row shows first and which dots in sight are smaller.
 */
import { dotWindow } from './dotWindow';

test.each([
  [5, 0, 0, {}],
  [11, 0, 0, { 9: 0.8, 10: 0.75 }],
  [11, 5, 0, { 9: 0.8, 10: 0.75 }],
  [11, 6, 0, { 0: 0.75, 1: 0.8 }],
  [20, 10, 5, { 5: 0.75, 6: 0.8, 14: 0.8, 15: 0.75 }],
  [20, 19, 9, { 9: 0.75, 10: 0.8 }],
])('of %i dots with number %i active the first to show is %i', (count, active, first, smaller) => {
  const shown = dotWindow(count, active);
  expect(shown.first).toBe(first);
  // The keys are numbers in the whole row, not places in the window: 20 dots with number 10 active
  // show 5 to 15.
  const inSight = Object.entries(shown.scales).slice(first, first + 11);
  expect(Object.fromEntries(inSight.filter(([, scale]) => scale !== 1))).toEqual(smaller);
});
