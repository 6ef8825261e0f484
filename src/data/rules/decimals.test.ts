/*
 * Runs typed texts through `readDecimal`; a minus sign, a fraction bar or a second point gives
 * null, not part of the number.
 */
import { readDecimal } from './decimals';

test.each([
  ['12', 12],
  ['12.75', 12.75],
  ['12,75', 12.75],
  ['12,5', 12.5],
  ['1,200', 1200],
  ['1,200.50', 1200.5],
  ['.5', 0.5],
  [' 7 ', 7],
  ['32 lbs', 32],
  ['$12.50 off', 12.5],
  ['', null],
  ['.', null],
  ['1.2.3', null],
  ['1/2', null],
  ['-3', null],
  ['ten', null],
])('"%s" is %d', (text, number) => expect(readDecimal(text)).toBe(number));
