/*
 * Calls the guest's review functions directly, without GraphQL, each test on a new marketplace.
 * Both begin a review of the same past visit: one follows its photos through updates, the other
 * checks who may begin it.
 */
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { createReviewByGuest, updateReviewByGuest } from './guestReviews';

/** A visit of the guest account of a few days ago. */
const reservationId = '217';

const open = () => {
  const marketplace = new Marketplace();
  return { marketplace, as: (id: string) => ({ marketplace, viewer: find(marketplace.people, id) }) };
};

test('photos that an update doesn’t name stay; the others are put in order or taken away', () => {
  const guest = open().as('1');
  const review = createReviewByGuest(null, { reservationId, stars: 5 }, guest);
  review.photos = ['a', 'b', 'c', 'd'].map((id) => ({ id, image: id }));
  // Called without an argument, it passes `photos` as undefined, like a request that doesn't
  // mention them.
  const update = (photos?: { id: string; ordinal?: number; _destroy?: boolean }[]) =>
    updateReviewByGuest(null, { reservationId, photos }, guest).photos.map(({ id }) => id);
  expect(update()).toEqual(['a', 'b', 'c', 'd']);
  // `d` isn't named, so it stays, behind the two that were given a place.
  expect(
    update([
      { id: 'c', ordinal: 0 },
      { id: 'a', ordinal: 1 },
      { id: 'b', _destroy: true },
    ]),
  ).toEqual(['c', 'a', 'd']);
});

test('only who booked a visit reviews it, and a second first star makes no second review', () => {
  const { marketplace, as } = open();
  const rate = (viewerId: string, stars: number) =>
    createReviewByGuest(null, { reservationId, stars }, as(viewerId));
  expect(() => rate('17', 1)).toThrow('Only the guest who booked can do this.');
  const count = marketplace.reviews.length;
  // `toBe` compares identity: the second rating has to return the very record that the first one
  // made.
  expect(rate('1', 4)).toBe(rate('1', 5));
  expect(marketplace.reviews).toHaveLength(count + 1);
});
