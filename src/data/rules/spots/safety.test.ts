/*
 * Runs each set of signs through the five rules and then through the modal, which must show
 * exactly when at least one rule holds. The rows sit on both sides of each threshold: a rating of
 * 3.9 warns and 4 does not. Zero counts as a low score, while null or a missing field warns of
 * nothing.
 */
import {
  isLowActivity,
  isLowRating,
  isShortInPhotos,
  isShowSafetyModal,
  isUncleanSpot,
  isUnsecureFence,
} from './safety';

/**
 * The keys are the names that the table expects, and a row with several warnings would have to
 * list them in this order.
 */
const RULES = { isLowActivity, isLowRating, isUnsecureFence, isUncleanSpot, isShortInPhotos };

test.each([
  [{}, []],
  [{ inactiveWarning: true }, ['isLowActivity']],
  [{ rating: 3.9 }, ['isLowRating']],
  [{ rating: 0 }, ['isLowRating']],
  [{ rating: 4 }, []],
  [{ rating: null }, []],
  [{ fencingPercentage: 89, enclosureType: 'FULLY_FENCED' }, ['isUnsecureFence']],
  [{ fencingPercentage: 0, enclosureType: 'FULLY_FENCED' }, ['isUnsecureFence']],
  [{ fencingPercentage: 90, enclosureType: 'FULLY_FENCED' }, []],
  [{ fencingPercentage: 89, enclosureType: 'PARTIALLY_FENCED' }, []],
  [{ fencingPercentage: 89, enclosureType: 'UNFENCED' }, []],
  [{ cleanlinessPercentage: 79 }, ['isUncleanSpot']],
  [{ cleanlinessPercentage: 80 }, []],
  [{ cleanlinessPercentage: null }, []],
  [{ spotPhotos: [1, 2, 3] }, ['isShortInPhotos']],
  [{ spotPhotos: [] }, ['isShortInPhotos']],
  [{ spotPhotos: [1, 2, 3, 4] }, []],
  [{ spotPhotos: null }, []],
])('%j warns of %j', (spot, warnings) => {
  const holding = Object.entries(RULES).filter(([, holds]) => holds(spot));
  expect(holding.map(([name]) => name)).toEqual(warnings);
  expect(isShowSafetyModal(spot, false)).toBe(warnings.length > 0);
  // An earlier booking silences the modal whatever the signs say.
  expect(isShowSafetyModal(spot, true)).toBe(false);
});
