/*
 * Checks that the drawn order keeps all the answers, ends with "Other" and varies between loads.
 */
import type * as FirstHear from './firstHear';

test('each run of the app draws an order of its own, with "Other" last', () => {
  const orders = Array.from({ length: 5 }, () => {
    // The draw happens at import, so each round needs a fresh module.
    jest.resetModules();
    const { HOW_DID_YOU_HEAR, HOW_DID_YOU_HEAR_RANDOM } = jest.requireActual<typeof FirstHear>('./firstHear');
    expect(HOW_DID_YOU_HEAR_RANDOM.toSorted()).toEqual(HOW_DID_YOU_HEAR.toSorted());
    expect(HOW_DID_YOU_HEAR_RANDOM.at(-1)).toBe('Other');
    return HOW_DID_YOU_HEAR_RANDOM.join();
  });
  expect(new Set(orders).size).toBeGreaterThan(1);
});
