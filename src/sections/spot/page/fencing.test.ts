/*
 * Checks the booking warning and the guests' verdict side by side, because they share a percentage
 * limit but not a minimum of reviews.
 */
import { fenceVerdict, warnsEscapeArtists } from './fencing';

/**
 * Sits exactly on both limits, 3 reviews and 90 percent, so a row needs to change just one field
 * to cross one.
 */
const DOUBTED = { enclosureType: 'FULLY_FENCED', reviewsWithFencingCount: 3, fencingPercentage: 90 };

test.each([
  [DOUBTED, true, { secure: false, percentage: 10 }],
  [{ ...DOUBTED, fencingPercentage: 91 }, false, { secure: true, percentage: 91 }],
  [{ ...DOUBTED, fencingPercentage: 0 }, true, { secure: false, percentage: 100 }],
  [{ ...DOUBTED, fencingPercentage: null }, false, undefined],
  [{ ...DOUBTED, reviewsWithFencingCount: 2 }, false, { secure: false, percentage: 10 }],
  [{ ...DOUBTED, reviewsWithFencingCount: 0 }, false, undefined],
  [{ ...DOUBTED, enclosureType: 'PARTIALLY_FENCED' }, false, undefined],
])('%j: warns %s, guests say %j', (spot, warns, verdict) => {
  expect([warnsEscapeArtists(spot), fenceVerdict(spot)]).toEqual([warns, verdict]);
});
