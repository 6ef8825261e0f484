/*
 * Sends the same broadcast twice and expects that, once its first recipient has blocked the host,
 * exactly the others are reached, in the same order.
 */
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { broadcast } from './broadcast';

test('a guest who blocked the host is left out of a broadcast to all', () => {
  const marketplace = new Marketplace();
  const host = find(marketplace.people, '2');
  const reached = () => {
    // RECENT is chosen from visits, so emptying the messages doesn't change who is reached.
    marketplace.messages.length = 0;
    broadcast(marketplace, host, { text: 'The pond is full again.', userGroup: 'RECENT' });
    return marketplace.messages.map(({ toId }) => toId);
  };
  const [first, ...others] = reached();
  expect(others).not.toEqual([]);
  find(marketplace.people, first!).blockedUserIds.push(host.id);
  expect(reached()).toEqual(others);
});
