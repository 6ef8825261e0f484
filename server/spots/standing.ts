/*
 * Derives a spot's figures from the marketplace's reviews, reservations and other spots. Nothing
 * is stored: each call filters the lists again and takes the time from the marketplace's clock, so
 * the answers follow changes at once. The lists of visits made here are what guestsOf reduces to
 * different people.
 */
import { isPaidVisit } from '../bookings/states';
import type { Records } from '../records';
import type { ReviewRecord } from '../reviews/records';
import { ratingOf, reviewsOfSpot } from '../reviews/summaries';
import { DAY } from '../time';
import type { SpotRecord } from './records';

type Question =
  'cleanAsExpected' | 'fencingSecureEnough' | 'dogsPresent' | 'peoplePresent' | 'domesticAnimalsPresent';

/** The share of the guests with an opinion who gave one of those answers, in whole percent. */
const percentOf = (reviews: ReviewRecord[], question: Question, wanted: string[]) => {
  // A review without an answer adds nothing, because flatMap dissolves the empty list.
  const opinions = reviews
    .flatMap((review) => review[question] ?? [])
    .filter((answer) => answer !== 'NOT_SURE');
  const agreeing = opinions.filter((answer) => wanted.includes(answer));
  // Answers of YES, YES, NO and NOT_SURE leave three opinions, two of which agree, and give 67.
  // Null means that nobody had an opinion, which differs from 0, where all disagreed.
  return opinions.length ? Math.round((100 * agreeing.length) / opinions.length) : null;
};

const YES = ['YES'];
/**
 * Seeing and hearing count alike as having met someone.
 */
const PRESENT = ['SAW', 'HEARD', 'SAW_AND_HEARD'];

/** What the guests' reviews say of a spot. */
export const standingOf = (marketplace: Records, { id }: SpotRecord) => {
  const reviews = reviewsOfSpot(marketplace, id);
  return {
    rating: ratingOf(reviews),
    reviewsCount: reviews.length,
    reviewsWithFencingCount: reviews.filter(({ fencingSecureEnough }) => fencingSecureEnough).length,
    fencingPercentage: percentOf(reviews, 'fencingSecureEnough', YES),
    cleanlinessPercentage: percentOf(reviews, 'cleanAsExpected', YES),
    dogsPercentage: percentOf(reviews, 'dogsPresent', PRESENT),
    peoplePercentage: percentOf(reviews, 'peoplePresent', PRESENT),
    otherAnimalsPercentage: percentOf(reviews, 'domesticAnimalsPresent', PRESENT),
  };
};

/**
 * Holds for less than 60 days after publication and ends at exactly 60. A draft isn't new.
 */
export const isNew = ({ now }: Records, { publishedAt }: SpotRecord) =>
  publishedAt !== null && now().getTime() - Date.parse(publishedAt) < 60 * DAY;

/** The visits that began in the last days, the latest first. */
export const recentVisits = ({ reservations, now }: Records, { id }: SpotRecord, days: number) =>
  reservations
    .filter(
      (reservation) =>
        reservation.spotId === id &&
        isPaidVisit(reservation) &&
        Date.parse(reservation.date) < now().getTime() &&
        Date.parse(reservation.date) > now().getTime() - days * DAY,
    )
    .sort((one, other) => other.date.localeCompare(one.date));

export const guestsOf = (visits: { userId: string }[]) => new Set(visits.map(({ userId }) => userId));

/** The average price of the others in the spot's state. */
export const recommendedPrice = ({ spots }: Records, { id, state }: SpotRecord) => {
  // The spot itself is left out so that its own price doesn't pull the average towards it, and
  // spots that are turned off don't count.
  const prices = spots
    .filter((spot) => spot.live && spot.state === state && spot.id !== id)
    .map(({ price }) => price);
  // Whole dollars: 12 and 15 average 13.5 and give 14. The first spot of a state has nothing to
  // compare with and gets 10.
  return prices.length ? Math.round(prices.reduce((sum, price) => sum + price, 0) / prices.length) : 10;
};
