/*
 * Computes the fields of a spot that its record doesn't hold or that not everyone may read. Small
 * factories build most of the resolvers: some look up one figure from the reviews, others wrap a
 * reader so that it answers null to the wrong viewer. There are two circles of access, the host
 * alone, and the host together with guests who have a paid visit. The rest is worked out from
 * reviews, visits and people each time it is asked for.
 */
import { creditBalances } from '../bookings/credits';
import { isGuestOf, isPaidVisit } from '../bookings/states';
import type { Context } from '../context';
import { find } from '../refusal';
import { reviewsOfSpot } from '../reviews/summaries';
import { abbreviationOf } from '../states';
import { amenitiesNamed, amenitiesOf } from './amenities';
import { milesFrom, viewersPosition } from './position';
import type { SpotRecord } from './records';
import { guestsOf, isNew, recentVisits, recommendedPrice, standingOf } from './standing';

type Standing = ReturnType<typeof standingOf>;

/**
 * Makes a resolver for one figure of the standing. Nothing is kept between fields, so each of them
 * goes through the spot's reviews again.
 */
const standing =
  (field: keyof Standing) =>
  (spot: SpotRecord, _: unknown, { marketplace }: Context) =>
    standingOf(marketplace, spot)[field];

/**
 * A viewer who isn't signed in is looked up under an empty id. Reservations that aren't paid
 * visits don't open the address.
 */
const hasVisit = ({ id }: SpotRecord, { marketplace, viewer }: Context) =>
  marketplace.reservations.some(
    (reservation) =>
      reservation.spotId === id && isPaidVisit(reservation) && isGuestOf(viewer?.id ?? '', reservation),
  );

/** The exact place and the way in are for the host and for guests who have booked. */
const knowsTheWay = (spot: SpotRecord, context: Context) =>
  spot.hostId === context.viewer?.id || hasVisit(spot, context);

/**
 * Answers null rather than failing, so that the other fields of the same query still reach a
 * stranger.
 */
const forThoseWhoKnow =
  <Value>(read: (spot: SpotRecord, _: unknown, context: Context) => Value) =>
  (spot: SpotRecord, _: unknown, context: Context) =>
    knowsTheWay(spot, context) ? read(spot, _, context) : null;

/** Codes, contacts and figures that are nobody else's business. */
const forHost =
  <Value>(read: (spot: SpotRecord, _: unknown, context: Context) => Value) =>
  (spot: SpotRecord, _: unknown, context: Context) =>
    spot.hostId === context.viewer?.id ? read(spot, _, context) : null;

/** Blurs the position by up to a hundred yards. */
const coordinate = (field: 'latitude' | 'longitude') => (spot: SpotRecord, _: unknown, context: Context) =>
  knowsTheWay(spot, context) ? spot[field] : spot[field] && Number(spot[field].toFixed(3));

const fresh = (spot: SpotRecord, _: unknown, { marketplace }: Context) => isNew(marketplace, spot);

/**
 * The place in the record's list becomes the ordinal, counted from 0. Photos have no date of
 * change, so the date of creation stands in for it.
 */
const photoList =
  (field: 'photos' | 'accessPhotos') =>
  (spot: SpotRecord, _: unknown, { marketplace }: Context) =>
    spot[field].map((photo, ordinal) => ({
      ...photo,
      ordinal,
      updatedAt: photo.createdAt,
      providedBy: find(marketplace.people, photo.providedById),
    }));

/** Where the guests of the last 90 days first heard of the marketplace. */
const guestSources = (spot: SpotRecord, _: unknown, { marketplace }: Context) => {
  const counts = new Map<string, number>();
  // The guests come as a set, so someone with three visits counts once. Guests who gave no source
  // are left out, and the counts may therefore add up to less than the number of guests.
  for (const guestId of guestsOf(recentVisits(marketplace, spot, 90))) {
    const source = find(marketplace.people, guestId).firstHear;
    if (source) counts.set(source, (counts.get(source) ?? 0) + 1);
  }
  return Array.from(counts, ([source, count]) => ({ source, count }));
};

/** What the schema asks of a spot beyond the fields of its record. */
export const spotFields = {
  host: ({ hostId }: SpotRecord, _: unknown, { marketplace }: Context) => find(marketplace.people, hostId),

  stateShort: ({ state }: SpotRecord) => abbreviationOf(state),
  // Parts that are missing or withheld are dropped before joining, which leaves no stray commas. A
  // stranger reads "Seattle, WA 98199" where a guest with a visit has the street in front.
  fullAddress: (spot: SpotRecord, _: unknown, context: Context) => {
    const { street, city, state, zip } = spot;
    return [
      knowsTheWay(spot, context) && street,
      city,
      [abbreviationOf(state), zip].filter(Boolean).join(' '),
    ]
      .filter(Boolean)
      .join(', ');
  },
  street: forThoseWhoKnow(({ street }) => street),
  latitude: coordinate('latitude'),
  longitude: coordinate('longitude'),
  realLatitude: forThoseWhoKnow(({ latitude }) => latitude),
  realLongitude: forThoseWhoKnow(({ longitude }) => longitude),
  instructions: forThoseWhoKnow(({ instructions }) => instructions),
  // A spot that comes from the search already carries a distance, measured from the point of that
  // search, and it wins even when it is 0. Elsewhere the viewer's last position counts, and
  // without one the answer is undefined.
  distanceFrom: (spot: SpotRecord & { distanceFrom?: number }, _: unknown, context: Context) => {
    const position = viewersPosition(context);
    return spot.distanceFrom ?? (position && milesFrom(position, spot));
  },

  thumbPhoto: ({ photos }: SpotRecord) => photos[0]?.image,
  photos: photoList('photos'),
  spotPhotos: photoList('photos'),
  accessPhotos: forThoseWhoKnow(photoList('accessPhotos')),
  allPhotos: ({ photos }: SpotRecord) => photos.map(({ image }) => image),

  sizeUnits: () => 'ACRES',
  // The name is singular, but the answer is the whole list.
  fencingType: ({ fencingTypes }: SpotRecord) => fencingTypes,
  essentialAmenities: (spot: SpotRecord) => amenitiesNamed(spot.essentialAmenities),
  dogsAmenities: (spot: SpotRecord) => amenitiesNamed(spot.dogsAmenities),
  peopleAmenities: (spot: SpotRecord) => amenitiesNamed(spot.peopleAmenities),
  venueAmenities: (spot: SpotRecord) => amenitiesNamed(spot.venueAmenities),
  allAmenities: (spot: SpotRecord) => amenitiesNamed(amenitiesOf(spot)),

  new: fresh,
  fresh,
  rating: standing('rating'),
  reviewsCount: standing('reviewsCount'),
  reviewsWithFencingCount: standing('reviewsWithFencingCount'),
  fencingPercentage: standing('fencingPercentage'),
  cleanlinessPercentage: standing('cleanlinessPercentage'),
  dogsPercentage: standing('dogsPercentage'),
  peoplePercentage: standing('peoplePercentage'),
  otherAnimalsPercentage: standing('otherAnimalsPercentage'),
  // Five stars alone aren't enough, as the review must also have a text. The first match in the
  // order of reviewsOfSpot is taken.
  topReview: ({ id }: SpotRecord, _: unknown, { marketplace }: Context) =>
    reviewsOfSpot(marketplace, id).find(({ stars, comment }) => stars === 5 && comment),
  notReviewed: ({ id }: SpotRecord, _: unknown, { marketplace }: Context) =>
    reviewsOfSpot(marketplace, id).length === 0,

  // An infinite number of days removes the lower limit, and the list begins with the latest visit.
  // Visits still to come aren't in it.
  lastReservationAt: (spot: SpotRecord, _: unknown, { marketplace }: Context) =>
    recentVisits(marketplace, spot, Infinity)[0]?.date,
  // Different guests in the last year, however often each of them came.
  guestNumber: (spot: SpotRecord, _: unknown, { marketplace }: Context) =>
    guestsOf(recentVisits(marketplace, spot, 365)).size,
  repeatScore: (spot: SpotRecord, _: unknown, { marketplace }: Context) => {
    const visits = recentVisits(marketplace, spot, 60);
    // Visits per guest: 6 visits by 4 guests give 1.5, and 1 means that nobody came back. Without
    // visits there is no score, which also avoids dividing zero by zero.
    return visits.length ? visits.length / guestsOf(visits).size : null;
  },
  guestSources: forHost(guestSources),
  dailyViews: forHost(({ dailyViews }) => dailyViews),
  discounts: forHost(({ discounts }) => discounts),
  promoDiscount: forHost(({ promoDiscount }) => promoDiscount),
  contacts: forHost(({ contacts }) => contacts),

  hasBookedBefore: (spot: SpotRecord, _: unknown, context: Context) => hasVisit(spot, context),
  // Reads the host's list of blocked people. The search looks at the opposite direction, the hosts
  // whom the viewer has blocked.
  guestBanned: ({ hostId }: SpotRecord, _: unknown, { marketplace, viewer }: Context) =>
    find(marketplace.people, hostId).blockedUserIds.includes(viewer?.id ?? ''),
  // These belong to the viewer and are the same on whatever spot they are asked for.
  credits: (_spot: SpotRecord, _: unknown, context: Context) =>
    context.viewer && creditBalances(context.viewer, _, context),

  // Only a suggestion here; publishing a spot without a price stores the same kind of figure.
  autoPrice: (spot: SpotRecord, _: unknown, { marketplace }: Context) => recommendedPrice(marketplace, spot),
};
