/*
 * Checks the deck that playmates deals, by calling the resolvers directly with a context instead
 * of going through GraphQL.
 */
import { closeAccount } from '../people/accounts';
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { playmates, swipe } from './playmates';

test('three pages deal 45 dogs, each once, whatever is swiped meanwhile', () => {
  const marketplace = new Marketplace();
  const context = { marketplace, viewer: find(marketplace.people, '1') };
  const pageOfDeck = (page: number) => {
    const { collection, metadata } = playmates(null, { id: '1', page, limit: 20 }, context);
    expect(metadata).toMatchObject({ totalCount: 45, totalPages: 3 });
    return collection.map(({ id }) => id);
  };
  const first = pageOfDeck(1);
  // The swiped dogs are no longer candidates. If page 2 were cut from the 42 left, it would skip
  // three dogs that were never shown.
  for (const playmateId of first.slice(0, 3)) swipe(false)(null, { id: '1', playmateId }, context);
  expect(new Set([...first, ...pageOfDeck(2), ...pageOfDeck(3)]).size).toBe(45);
});

test('the dogs of a closed account leave the decks', () => {
  const marketplace = new Marketplace();
  const context = { marketplace, viewer: find(marketplace.people, '1') };
  const owners = (page: number) =>
    playmates(null, { id: '1', page, limit: 20 }, context).collection.map(({ ownerId }) => ownerId);
  // Deals the deck from which page 2 is cut.
  owners(1);
  const [ownerId = ''] = owners(2);
  closeAccount(marketplace, find(marketplace.people, ownerId));
  // Page 1 isn't asked for again, so the dogs have to vanish without a new deal.
  expect(owners(2)).not.toContain(ownerId);
});
