import { isPaidVisit } from '../bookings/states';
import type { Marketplace } from '../marketplace';
import { ratingOf, reviewsOfSpot } from '../reviews/summaries';
import type { SpotRecord } from './records';

export const DAY = 24 * 60 * 60 * 1000;

type Answers = (string | null | undefined)[];

const PRESENT = ['SAW', 'HEARD', 'SAW_AND_HEARD'];

/** The share of the guests with an opinion who gave one of those answers, in whole percent. */
const percentOf = (answers: Answers, wanted: string[]) => {
  const opinions = answers.filter((answer) => answer && answer !== 'NOT_SURE');
  const agreeing = opinions.filter((answer) => answer && wanted.includes(answer));
  return opinions.length ? Math.round((100 * agreeing.length) / opinions.length) : null;
};

/** What the guests' reviews say of a spot. */
export const standingOf = (marketplace: Marketplace, { id }: SpotRecord) => {
  const reviews = reviewsOfSpot(marketplace, id);
  const fencing = reviews.map(({ fencingSecureEnough }) => fencingSecureEnough);
  return {
    rating: ratingOf(reviews),
    reviewsCount: reviews.length,
    reviewsWithFencingCount: fencing.filter(Boolean).length,
    fencingPercentage: percentOf(fencing, ['YES']),
    cleanlinessPercentage: percentOf(
      reviews.map(({ cleanAsExpected }) => cleanAsExpected),
      ['YES'],
    ),
    dogsPercentage: percentOf(
      reviews.map(({ dogsPresent }) => dogsPresent),
      PRESENT,
    ),
    peoplePercentage: percentOf(
      reviews.map(({ peoplePresent }) => peoplePresent),
      PRESENT,
    ),
    otherAnimalsPercentage: percentOf(
      reviews.map(({ domesticAnimalsPresent }) => domesticAnimalsPresent),
      PRESENT,
    ),
  };
};

export const isNew = ({ now }: Marketplace, { publishedAt }: SpotRecord) =>
  publishedAt !== null && now().getTime() - Date.parse(publishedAt) < 60 * DAY;

/** The visits that began in the last days, the latest first. */
export const recentVisits = ({ reservations, now }: Marketplace, { id }: SpotRecord, days: number) =>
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

/** The average price in the spot's state. */
export const recommendedPrice = ({ spots }: Marketplace, { state }: SpotRecord) => {
  const prices = spots.filter((spot) => spot.live && spot.state === state).map(({ price }) => price);
  return prices.length ? Math.round(prices.reduce((sum, price) => sum + price, 0) / prices.length) : 10;
};
