/*
 * Builds a host's highlights afresh on each call from reviews, visits and people, and returns one
 * page of them without the page's counts.
 */
import { isHostOf, startOf } from '../bookings/states';
import type { Context } from '../context';
import { type PageRequest, pageOf } from '../page';
import { find } from '../refusal';
import { reviewsOfHost } from '../reviews/summaries';
import type { PersonRecord } from './records';

/** A host's highlights, made of what guests did: a thank-you for each review, and all dogs so far. */
export const communityPosts = (host: PersonRecord, page: PageRequest, { marketplace }: Context) => {
  const { people, spots, reservations, now } = marketplace;

  // The prefix keeps these ids apart from the one for dogs. At most the spot's first photo is
  // used.
  const thanks = reviewsOfHost(marketplace, host.id).map(({ id, spotId, providedById, submittedAt }) => ({
    id: `review-${id}`,
    fromReview: true,
    firstname: find(people, providedById).firstname,
    images: spots
      .find((spot) => spot.id === spotId)
      ?.photos.slice(0, 1)
      .map(({ image }) => image),
    createdAt: submittedAt,
  }));

  // Confirmed visits at this host's spots that have already begun, including one still under way.
  const visits = reservations.filter(
    (visit) =>
      visit.status === 'confirmed' && startOf(visit) < now() && isHostOf(marketplace, host.id, visit),
  );
  // Visits of 2 dogs and 1 dog make 3. A dog that comes twice counts twice.
  const dogsCount = visits.reduce((sum, { quantity }) => sum + quantity, 0);
  // The pictures are drawn from people and not from visits, so a guest with several visits appears
  // once; one without an avatar is left out.
  const dogs = {
    id: `dogs-${host.id}`,
    fromReview: false,
    dogsCount,
    plural: dogsCount !== 1,
    images: people
      .filter(({ id }) => visits.some(({ userId }) => userId === id))
      .flatMap(({ avatar }) => avatar ?? []),
    createdAt: now().toISOString(),
  };

  // Without dogs their post is dropped. Otherwise it leads the list and takes a place on the first
  // page: with the usual limit of 20, 19 thank-yous follow.
  return pageOf(dogsCount ? [dogs, ...thanks] : thanks, page).collection;
};
