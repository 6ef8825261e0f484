/*
 * Checks that `newHostVerification` goes back to the server at each call; an answer from the cache
 * would repeat the first secret.
 */
import { openMarketplace } from '../../../../tests/marketplace';
import { newHostVerification } from './hostVerification';

test('each identity check has a secret of its own', async () => {
  await openMarketplace('host@fennock.example');
  const [first, second] = [await newHostVerification(), await newHostVerification()];
  expect(first?.ephemeralSecret).toBeTruthy();
  expect(second?.ephemeralSecret).not.toBe(first?.ephemeralSecret);
});
