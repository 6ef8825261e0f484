/*
 * Answers a guest's lists of spots. Favourites are stored as ids on the person and looked up anew
 * each time, while the rows of the home screen are worked out from past visits and from the spots
 * around. The two helpers visitedSpots and spotsAround do the choosing, and the rows filter, sort
 * and cut what they return.
 */
import { isGuestOf, isPaidVisit } from '../bookings/states';
import { type Context, signedIn } from '../context';
import type { PersonRecord } from '../people/records';
import { find } from '../refusal';
import { type Filters, matches } from './filters';
import { milesFrom, viewersPosition } from './position';
import type { SpotRecord } from './records';
import { isNew, standingOf } from './standing';

/** How many spots a row of the home screen holds. */
const ROW = 10;

const favoritesOf = ({ favoriteSpotIds }: PersonRecord, { marketplace }: Context) =>
  favoriteSpotIds.map((id) => find(marketplace.spots, id, 'Spot'));

export const favoriteSpots = (_: unknown, { filters }: { filters?: Filters | null }, context: Context) => {
  const { marketplace } = context;
  const from = viewersPosition(context);
  // Here the times mean the whole visit: a filter from 14 to 16 asks whether the spot is free for
  // just those two hours.
  return favoritesOf(signedIn(context), context).filter((spot) =>
    matches(spot, filters, { marketplace, from, exactTimes: true }),
  );
};

/**
 * Adding and removing differ only in change, which makes the new list from the old one and an id.
 * The list is replaced as a whole, and the answer is the full list of favourites after the change.
 */
const changeFavorites =
  (change: (favoriteSpotIds: string[], id: string) => string[]) =>
  (_: unknown, { id }: { id: string }, context: Context) => {
    const viewer = signedIn(context);
    viewer.favoriteSpotIds = change(viewer.favoriteSpotIds, find(context.marketplace.spots, id, 'Spot').id);
    return favoritesOf(viewer, context);
  };

/**
 * The Set drops a repeat, so a spot that is a favourite already keeps its place.
 */
export const addSpotToFavorites = changeFavorites((ids, id) => [...new Set([...ids, id])]);
export const removeSpotFromFavorites = changeFavorites((ids, id) => ids.filter((other) => other !== id));

/** The spots that a guest has visited, the most visited first. */
const visitedSpots = (person: PersonRecord, { marketplace }: Context) =>
  marketplace.spots
    .map((spot) => ({
      ...spot,
      visitsCount: marketplace.reservations.filter(
        (reservation) =>
          reservation.spotId === spot.id &&
          isPaidVisit(reservation) &&
          isGuestOf(person.id, reservation) &&
          reservation.date < marketplace.now().toISOString(),
      ).length,
    }))
    .filter(({ visitsCount }) => visitsCount > 0)
    .sort((one, other) => other.visitsCount - one.visitsCount);

/** Live spots in the guest's region that others offer. */
const spotsAround = (person: PersonRecord, context: Context) => {
  // Without a position spots anywhere count. With one, a spot must lie less than 60 miles away,
  // and an unknown distance leaves it out.
  const position = viewersPosition(context);
  return context.marketplace.spots.filter(
    (spot) =>
      spot.live &&
      spot.hostId !== person.id &&
      !person.blockedUserIds.includes(spot.hostId) &&
      (!position || (milesFrom(position, spot) ?? Infinity) < 60),
  );
};

export const guestRows = {
  // The whole list, with spots that are no longer live. Its entries are copies of the records with
  // visitsCount added.
  mostVisitedSpots: (person: PersonRecord, _: unknown, context: Context) => visitedSpots(person, context),
  // Cut only after the filter, so spots that aren't live take no places in the row.
  visitAgainSpots: (person: PersonRecord, _: unknown, context: Context) =>
    visitedSpots(person, context)
      .filter(({ live }) => live)
      .slice(0, ROW),
  otherSpotsYouMayLike: (person: PersonRecord, _: unknown, context: Context) => {
    const visited = new Set(visitedSpots(person, context).map(({ id }) => id));
    // Spots without a rating count as 0 and go to the end.
    const rating = (spot: SpotRecord) => standingOf(context.marketplace, spot).rating ?? 0;
    return spotsAround(person, context)
      .filter(({ id }) => !visited.has(id))
      .sort((one, other) => rating(other) - rating(one))
      .slice(0, ROW);
  },
  // Not sorted, so these keep the marketplace's own order.
  newSpotsAround: (person: PersonRecord, _: unknown, context: Context) =>
    spotsAround(person, context)
      .filter((spot) => isNew(context.marketplace, spot))
      .slice(0, ROW),
};
