/*
 * Covers the grouping of large counts and the shapes of e-mail address that pass or fail.
 */
import { formatLargeNumber, isValidEmail } from './formats';

test('large counts are grouped', () => {
  // The limit itself is not above 1000, so it stays plain in every language.
  expect(formatLargeNumber(1000)).toBe('1000');
  // In the way of the device's language.
  expect(formatLargeNumber(10_001)).toMatch(/^\p{Nd}{2}\P{Nd}\p{Nd}{3}$/u);
});

test.each([
  ['First.Last@my-dogs.example', true],
  ['"first last"@dogs.example', true],
  ['dog@[127.0.0.1]', true],
  ['dog@dogs.e', false],
  ['first..last@dogs.example', false],
  ['dog@example', false],
  ['dog@dogs.example ', false],
  ['dog@cat@dogs.example', false],
  ['', false],
])('"%s" is an e-mail address: %s', (text, valid) => {
  expect(isValidEmail(text)).toBe(valid);
});
