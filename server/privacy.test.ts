/*
 * Sends queries through the whole schema, without a server, to check what an answer holds back
 * from people it doesn't concern. Each run builds a marketplace of its own, so a review changed in
 * one can't show up in another. The viewer is put straight into the context, which lets the same
 * query be asked as its owner and as a stranger.
 */
import { graphql } from 'graphql';
import type { Records } from './records';
import { find } from './refusal';
import { Marketplace } from './marketplace';
import { schema } from './schema';

const GUEST = '1';
const HOST = '2';
const STRANGER = '17';

/**
 * `find` throws for an unknown id, so a mistyped viewer fails the test instead of asking as
 * nobody.
 */
const ask = (marketplace: Records, viewerId: string, source: string) =>
  graphql({ schema, source, contextValue: { marketplace, viewer: find(marketplace.people, viewerId) } });

test.each([
  [
    'a person’s address, cards and visits',
    GUEST,
    '{ user(id: 1) { email cards { id } reservations { id } } }',
  ],
  ['what a person wrote', GUEST, '{ user(id: 1) { writtenReviews(id: 101) { id } } }'],
  [
    'more of a visit than its invitation',
    GUEST,
    'mutation { declineInvite(id: 203) { totalDue inviteGuestsLink } }',
  ],
  ['a spot’s promo codes and contacts', HOST, '{ spot(id: 101) { discounts { id } contacts { id } } }'],
])('strangers don’t get to know %s', async (_, ownerId, query) => {
  const marketplace = new Marketplace();
  // Leaves out the root field and lists what its record holds: `{ user: { email, cards } }`
  // becomes `[email, cards]`.
  const answers = async (viewerId: string) => {
    const { data } = await ask(marketplace, viewerId, query);
    return Object.values(data!).flatMap((record) => Object.values(record as object));
  };
  // Without the owner's answer, nulls for the stranger could just as well come from missing sample
  // data.
  expect(await answers(ownerId)).not.toContain(null);
  expect(new Set(await answers(STRANGER))).toEqual(new Set([null]));
});

// `$id` is filled in later, once a review of spot 101 has been turned back into a draft by
// clearing `submittedAt`.
test.each(['upvote(id: $id) { comment }', 'receiveReview(ids: [$id]) { comment }'])(
  'a host doesn’t get to know a draft by %s',
  async (field) => {
    const marketplace = new Marketplace();
    const draft = marketplace.reviews.find(({ spotId }) => spotId === '101')!;
    draft.submittedAt = null;
    const { errors } = await ask(marketplace, HOST, `mutation { ${field.replace('$id', draft.id)} }`);
    expect(errors?.[0]?.message).toBe('Review not found');
  },
);

test('nobody gets an address that replaces the upload of somebody else', async () => {
  const query =
    '{ signedUrl(fileName: "a.jpg", contentType: "image/jpeg", parentId: 101, parentType: SPOT) }';
  const marketplace = new Marketplace();
  const addresses = [HOST, STRANGER].map(async (id) => (await ask(marketplace, id, query)).data?.signedUrl);
  const [own, other] = await Promise.all(addresses);
  // The stranger may get another address or none; only the host's own would be wrong.
  expect(own).toBeDefined();
  expect(other).not.toBe(own);
});
