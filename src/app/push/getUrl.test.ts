/*
 * Feeds push data to `getUrl` with and without a signed-in person and compares the link it gives
 * back. Beside the link, the tests follow what happens on the way: the count of pushes set to zero
 * on the server, the phone's notifications cleared, and the line written to the crash log.
 */
import { crashReports } from '@/platform/crash-reports';
import { localNotifications } from '@/platform/notifications';
import type { PushData } from '@/platform/push/types';
import { openMarketplace } from '../../../tests/marketplace';
import { find } from '../../../server/refusal';
import { getUrl } from './getUrl';

const GUEST = 'guest@fennock.example';
const HOST = 'host@fennock.example';

// The host's `messages` becomes `hostMessages` in both path and query. `constructor` finds nothing
// because the paths are in a `Map`, which has no inherited keys to hit.
test.each<[data: PushData, url: string | undefined, email: string | undefined]>([
  [{ type: 'messages', chat_member_id: '7' }, 'guest_messages/dialog?type=messages&chat_member_id=7', GUEST],
  [{ type: 'messages' }, 'host_messages/host?type=hostMessages', HOST],
  [{ type: 'messages' }, 'guest_messages/dialog?type=messages', undefined],
  [{ type: 'guestReview', reservation: '55' }, 'reviews/:reservation?type=guestReview&reservation=55', GUEST],
  [
    { type: 'bookReminder', reservation: '55' },
    'visit/:reservation?type=bookReminder&reservation=55',
    undefined,
  ],
  [{ type: 'spotDetails', spot: 'a&b' }, 'listings/:region/:spot?type=spotDetails&spot=a%26b', GUEST],
  [{ type: 'playmates' }, undefined, undefined],
  [{ type: 'constructor' }, undefined, GUEST],
  [{}, undefined, GUEST],
])('a push with %j opens %s', async (data, url, email) => {
  const { requests } = await openMarketplace(email);
  expect(await getUrl({ data })).toBe(url && `fennock://${url}`);
  // Without a path the reset runs unawaited, so it needs a moment to reach the server.
  await new Promise((resolve) => setTimeout(resolve, 20));
  // Whatever it opens: the person has seen what was pushed.
  const resets = requests.filter(({ name }) => name === 'updateUserInfo');
  // Without a signed-in person `resetPushCount` returns before the mutation and the clearing.
  expect(resets.map(({ variables }) => variables.pushesCount)).toEqual(email ? [0] : []);
  expect(localNotifications.clear).toHaveBeenCalledTimes(email ? 1 : 0);
});

test.each([
  ['playmates', 1],
  ['playmatesStart', 0],
])('a member who accepted the rules gets to %s with %d dogs', async (type, dogs) => {
  const { marketplace } = await openMarketplace(GUEST);
  find(marketplace.people, '1').playmatesRules = true;
  find(marketplace.memberships, '1').userId = '1';
  // `splice(1)` keeps the first dog and `splice(0)` removes them all, which leaves the dogs as the
  // one condition that differs.
  marketplace.dogs.splice(dogs);
  expect(await getUrl({ data: { type: 'playmates' } })).toBe(`fennock://${type}?type=${type}`);
});

test('a server that refuses to note it keeps nobody from what was pushed', async () => {
  const { marketplace } = await openMarketplace(GUEST);
  marketplace.mishaps.set('updateUser', 'failure');
  expect(await getUrl({ data: { type: 'payments' } })).toBe('fennock://payments?type=payments');
});

test('the crash log gets no token', async () => {
  await openMarketplace();
  const url = await getUrl({ data: { type: 'confirmation', confirmation_token: 'abc' } });
  // The page needs the token, so the link keeps it while the log drops it.
  expect(url).toContain('confirmation_token=abc');
  expect(crashReports.log).toHaveBeenCalledWith('click on push notification, {"type":"confirmation"}');
});
