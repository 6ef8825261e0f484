/*
 * Checks that `readNow` returns the record while the session lasts and, once its email is gone,
 * fails with an error that `isRefusal` recognises.
 */
import { GET_MEMBERSHIPS } from '@/data/operations/memberships/memberships';
import { openMarketplace } from '../../../tests/marketplace';
import { isRefusal } from './lostAnswers';
import { readNow } from './readNow';

test('who has been signed out elsewhere is refused their records, which the sign-in explains', async () => {
  const { session } = await openMarketplace('guest@fennock.example');
  expect(await readNow(GET_MEMBERSHIPS)).toMatchObject({ memberships: [] });
  session.email = undefined;
  // The rejection becomes a value here, so that it can be examined.
  const failure: unknown = await readNow(GET_MEMBERSHIPS).catch((error: unknown) => error);
  expect(isRefusal(failure)).toBe(true);
});
