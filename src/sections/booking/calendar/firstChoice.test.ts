/*
 * Checks the visit length and number of dogs to start with.
 */
import { firstDogsCount, firstLength } from './firstChoice';

// A chosen 2 stands even below the minimum of 3, while a 0 counts as no choice.
test.each([
  [2, 3, 2],
  [undefined, 0.5, 1],
  [0, 1.5, 1.5],
  [undefined, null, 1],
])('with %s chosen and a minimum of %s the length is %s', (chosen, minimum, length) => {
  expect(firstLength(chosen, minimum)).toBe(length);
});

// The opener's 6 stands despite a maximum of 4, whereas 6 from the last booking is cut to 4.
test.each([
  ['the opener’s number wins', [6, 2, 4, 3], 6],
  ['as many as last time', [undefined, 2, 4, 3], 2],
  ['as many as the spot takes', [undefined, 6, 4, 3], 4],
  ['one at a spot for one dog', [undefined, null, 1, 3], 1],
  ['the last checkout’s, without a booking', [undefined, null, 4, 3], 3],
  ['the last checkout’s, without a limit', [undefined, 6, null, 3], 3],
  ['no more than the spot takes, whatever the last checkout had', [undefined, null, 2, 6], 2],
  ['one for a stranger', [undefined, undefined, 4, 0], 1],
] as const)('dogs: %s', (_, [given, lastBooked, maximum, stored], count) => {
  expect(firstDogsCount(given, lastBooked, maximum, stored)).toBe(count);
});
