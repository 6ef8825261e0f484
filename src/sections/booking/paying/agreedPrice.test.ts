/*
 * Checks costsMore with pairs of a new price and the agreed one.
 */
import { costsMore } from './agreedPrice';

const SHOWN = { totalDue: 2, creditsDue: 10 };

// Row two is dearer in money, 12 against 2, though both come to 12 in all; row three takes equal
// money but 24 in all.
test.each([
  [{ totalDue: 2, creditsDue: 10 }, SHOWN, false],
  [{ totalDue: 12, creditsDue: 0 }, SHOWN, true],
  [{ totalDue: 2, creditsDue: 10, roamcardCreditsDue: 12 }, SHOWN, true],
  [{ totalDue: 0, creditsDue: 12 }, SHOWN, false],
  [{ totalDue: 0, creditsDue: 12 }, undefined, true],
  [{ totalDue: 0, creditsDue: 0 }, undefined, false],
  [{ totalDue: -5 }, undefined, true],
  [{ totalDue: -5 }, { totalDue: -9 }, true],
])('%j costs more than the agreed %j: %s', (price, agreed, more) => {
  expect(costsMore(price, agreed)).toBe(more);
});
