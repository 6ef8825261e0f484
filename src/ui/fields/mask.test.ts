import { applyMask, positionAfterDigits } from './mask';

const US = '([000]) [000]-[0000]';

test.each([
  ['', ''],
  ['2', '(2'],
  // Nothing after the last digit, or the next deletion would be undone.
  ['213', '(213'],
  ['2133', '(213) 3'],
  ['2133734253', '(213) 373-4253'],
  ['21337342531', '(213) 373-42531'],
])('%j shows as %j', (digits, shown) => {
  expect(applyMask(US, digits)).toBe(shown);
});

test.each([
  [0, 0],
  [3, 4],
  [4, 7],
  [99, 14],
])('behind %i digits is place %i', (count, position) => {
  expect(positionAfterDigits('(213) 373-4253', count)).toBe(position);
});
