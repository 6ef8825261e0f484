import {
  type FieldMergeFunction,
  InMemoryCache,
  isReference,
  type Reference,
  type StoreObject,
} from '@apollo/client';
import {
  chatsPagePagination,
  customOffsetLimitPagination,
  pageOrFromToPagination,
  pagePagination,
} from './paging/pagedLists';

type Cached = StoreObject | Reference;

/**
 * Objects without an id are asked for in several shapes. Where a narrow answer says the same as the cached
 * object, that one keeps its other fields; else every query that needs them would ask the server again.
 */
const keepFields: FieldMergeFunction<Cached | readonly Cached[] | null> = (
  _,
  incoming,
  // A refetch hides the cached value from the first argument.
  { existingData, readField, mergeObjects },
) => {
  const combine = (cached: Cached | undefined, next: Cached) => {
    const [plain, other] = isReference(next) ? [cached, next] : [next, cached];
    if (!plain || !other || isReference(plain)) return next;
    const agree = Object.entries(plain).every(([name, value]) => {
      const known = readField(name, other);
      return known === undefined || known === value;
    });
    return agree && cached ? mergeObjects(cached, next) : next;
  };
  if (!incoming) return incoming;
  if (!Array.isArray(incoming)) return combine(existingData as Cached | undefined, incoming as Cached);
  const cached = (existingData ?? []) as readonly Cached[];
  return incoming.map((item: Cached, index) => combine(cached[index], item));
};

/**
 * Always the same person, also where a query leaves out the id. Once their session has ended elsewhere the server knows
 * nobody, but the screens stay as they are until that person signs in again or leaves: then the cache is emptied.
 */
const keepPerson: FieldMergeFunction<Cached | null> = (_, incoming, { existingData, mergeObjects }) => {
  const cached = (existingData ?? null) as Cached | null;
  return cached && incoming ? mergeObjects(cached, incoming) : (incoming ?? cached);
};

/** Lists that an answer replaces whole. Said outright, or an entry that has gone counts as lost data. */
const replaced = (...lists: string[]) => Object.fromEntries(lists.map((name) => [name, { merge: false }]));

export const cache = new InMemoryCache({
  possibleTypes: { AssignedUpload: ['Photo', 'UploadedFile', 'User'] },
  typePolicies: {
    Query: {
      fields: {
        me: { merge: keepPerson },
        ...replaced('calendarBlocks', 'favoriteSpots'),
        reservations: customOffsetLimitPagination(['status', 'from', 'to', 'spots']),
        reservationsPaged: pageOrFromToPagination(['asHost', 'status', 'from', 'to', 'spots'], ['spots']),
        spotsPagedWithBox: pagePagination,
      },
    },
    User: {
      fields: {
        reviewsFromGuests: customOffsetLimitPagination(),
        reviews: customOffsetLimitPagination(),
        channelsPagedV2: chatsPagePagination,
        memberships: { merge: keepFields },
        ...replaced('blockedUsers', 'cards', 'deviceTokens', 'dogs', 'mentees', 'mentors', 'payoutAccounts'),
        ...replaced('reservations', 'reservationsForReview', 'spots', 'visitAgainSpots', 'newSpotsAround'),
      },
    },
    Spot: {
      fields: {
        // Only a search says from where: the spot's page, over its card, may know of no place or of an old one.
        distanceFrom: {
          merge: (_, incoming, { existingData, variables }) =>
            (variables?.withDistanceFrom ? incoming : (existingData ?? incoming)) ?? null,
        },
        reviews: customOffsetLimitPagination(['sortBy', 'id', 'first'], 'skip'),
        reviewComments: pageOrFromToPagination(['type'], ['spot']),
        dogsAmenities: { merge: keepFields },
        peopleAmenities: { merge: keepFields },
        essentialAmenities: { merge: keepFields },
        venueAmenities: { merge: keepFields },
        ...replaced('accessPhotos', 'contacts', 'discounts', 'extras', 'photos', 'spotPhotos'),
      },
    },
    // Most spots have the same few: those that are equal in everything are kept once for all. Partial ones stay apart.
    Amenity: {
      keyFields: ({ name, icon, hostOrder, spotOrder, component }) =>
        component !== undefined &&
        spotOrder !== undefined &&
        `Amenity:${JSON.stringify([name, icon, hostOrder, spotOrder, component])}`,
    },
    Reservation: { fields: replaced('extras', 'guests', 'reviews') },
    Review: { fields: replaced('photos') },
    Dog: { fields: { photos: { merge: keepFields } } },
    Photo: { fields: { providedBy: { merge: true } } },
    Credits: { merge: keepFields },
    DiscountCode: { merge: keepFields },
    FennockSurvey: { merge: keepFields },
    PageMetadata: { merge: keepFields },
  },
});
