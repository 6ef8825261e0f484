/*
 * Pins the texts that a guest sees about a card.
 */
import { cardErrorText, getExpireDate } from './cardTexts';

test.each([
  [3, 2027, '03/27'],
  [12, 31, '12/31'],
])('a card of month %p and year %p', (month, year, text) => {
  expect(getExpireDate(month, year)).toBe(text);
});

const ADVICE =
  'Please update your default credit card details or switch to a different default card, then try again.';

// Only the first match of each pattern is replaced: the second "Provide invalid account" stays,
// and only the first full stop gains a space.
test.each([
  [undefined, ''],
  ['Your card was declined.', 'Your card was declined. '],
  ['Provide invalid account. Expired. Provide invalid account', '.  Expired. Provide invalid account'],
])('the failure %p', (reason, text) => {
  expect(cardErrorText(reason)).toBe(text + ADVICE);
});
