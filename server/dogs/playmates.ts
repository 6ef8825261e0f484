/*
 * Finds dogs for a dog to meet and records what its owner thinks of them. Page 1 stores the order
 * of the candidates as the dog's deck, and later pages are cut from that deck while swipes go on
 * shrinking the list of candidates. A swipe is kept on the swiping dog; a match is found by
 * looking at what the other dog's swipes say in return.
 */
import { type Context, signedIn } from '../context';
import type { Records } from '../records';
import { type PageRequest, pageOf } from '../page';
import { areApart } from '../people/records';
import { find, RefusedError } from '../refusal';
import { type Coordinates, milesFrom } from '../spots/position';
import type { DogRecord } from './records';

interface From {
  withDistanceFrom?: Coordinates | null;
}

export const ownDog = (context: Context, id: string) => {
  const dog = find(context.marketplace.dogs, id, 'Dog');
  if (dog.ownerId !== signedIn(context).id) throw new RefusedError('This isn’t your dog.');
  return dog;
};

/** A dog with its distance from that point, in tenths of miles. */
const seenFrom = ({ people }: Records, dog: DogRecord, point: Coordinates | null | undefined) => {
  const miles = point && milesFrom(point, find(people, dog.ownerId));
  // The check is for a number and not for truth, because 0 miles is a distance too. For example,
  // 2.34 becomes 23.4, then 23, then 2.3.
  return { ...dog, distanceFrom: typeof miles === 'number' ? Math.round(miles * 10) / 10 : null };
};

/** The dogs that this one hasn't been shown yet, the nearest first; swipes between two pages skip nobody. */
export const playmates = (
  _: unknown,
  { id, withDistanceFrom, ...page }: From & PageRequest & { id?: string | null },
  context: Context,
) => {
  const { marketplace } = context;
  const viewer = signedIn(context);
  // Without an id the viewer's first dog stands in; a viewer may also have none.
  const dog = id ? ownDog(context, id) : marketplace.dogs.find(({ ownerId }) => ownerId === viewer.id);
  // Passed dogs are left out as well as liked ones, since only the key in swipes counts. Without a
  // point the distances are null and count as 0, so the stable sort keeps the order of the
  // records.
  const candidates = marketplace.dogs
    .filter(
      (other) =>
        other.ownerId !== viewer.id &&
        !areApart(viewer, find(marketplace.people, other.ownerId)) &&
        !other.hideFromPlaymates &&
        other.photos.length > 0 &&
        !(dog && other.id in dog.swipes),
    )
    .map((other) => seenFrom(marketplace, other, withDistanceFrom))
    .sort((one, other) => (one.distanceFrom ?? 0) - (other.distanceFrom ?? 0));
  // With no dog there is nowhere to keep a deck or swipes.
  if (!dog) return pageOf(candidates, page);
  if ((page.page ?? 1) === 1) dog.deck = candidates.map((candidate) => candidate.id);
  // The counts come from the deck, so they stay the same while its owner swipes. Dealt dogs that
  // are no longer candidates drop out below, so a page can hold fewer than its limit. Before page
  // 1 was ever asked for, a new dog's deck is empty.
  const { collection, metadata } = pageOf(dog.deck, page);
  return {
    collection: collection.flatMap((dealt) => candidates.filter((candidate) => candidate.id === dealt)),
    metadata,
  };
};

export const swipe =
  (liked: boolean) =>
  (
    _: unknown,
    { id, playmateId, withDistanceFrom }: From & { id: string; playmateId: string },
    context: Context,
  ) => {
    const { marketplace } = context;
    const dog = ownDog(context, id);
    const playmate = find(marketplace.dogs, playmateId, 'Dog');
    // A second swipe on the same dog replaces the first.
    dog.swipes[playmate.id] = liked;
    return {
      id: `${dog.id}-${playmate.id}`,
      dogId: dog.id,
      dog,
      playmateDogId: playmate.id,
      playmateDog: seenFrom(marketplace, playmate, withDistanceFrom),
      match: liked && playmate.swipes[dog.id] === true,
    };
  };
