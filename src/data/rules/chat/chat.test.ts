/*
 * Checks which spots a conversation can be about and which visit belongs to it, from the side of a
 * guest and of a host.
 */
import { collectSpotIdsAllChats, collectSpotIdsOneChat, reservationBelongChat } from './chat';

const host = { spots: [{ id: '101' }, { id: '102' }] };
const other = { spots: [{ id: '102' }] };
const guest = { spots: null };

// Two members share spot 102, and a guest's list keeps it twice: nothing removes duplicates. A
// host gets the own spots, whoever the members are.
test.each([
  ['a guest asks about the member’s spots', collectSpotIdsOneChat(guest, host, false), ['101', '102']],
  ['a host asks about the own spots', collectSpotIdsOneChat(host, guest, true), ['101', '102']],
  ['nobody is loaded yet', collectSpotIdsOneChat(undefined, undefined, false), []],
  [
    'a guest asks about all',
    collectSpotIdsAllChats([host, guest, other], guest, false),
    ['101', '102', '102'],
  ],
  ['a host asks about all', collectSpotIdsAllChats([guest, other], host, true), ['101', '102']],
])('%s', (_, ids, expected) => expect(ids).toEqual(expected));

test('the visit of a conversation is the first that the member booked or hosts', () => {
  const visit = (id: string, guestId: string, hostId: string) => ({
    id,
    user: { id: guestId },
    spot: { host: { id: hostId } },
  });
  // Member 7 booked visit 1 and hosts visits 2 and 3. The host's side compares the guest and finds
  // 1; the guest's side compares the host and stops at 2.
  const visits = [visit('1', '7', '8'), visit('2', '12', '7'), visit('3', '12', '7')];
  expect(reservationBelongChat(visits, '7', true)?.id).toBe('1');
  expect(reservationBelongChat(visits, 7, false)?.id).toBe('2');
  expect(reservationBelongChat(visits, '99', true)).toBeUndefined();
  expect(reservationBelongChat(undefined, '7', true)).toBeUndefined();
});
