/*
 * Fills the marketplace with reviews of its past visits, so reservations and spots must be there
 * before it runs. Words, stars and photos are chosen by a visit's place among the past ones and
 * not by chance: the same reservations and clock give the same reviews. A visit's age decides
 * whether it gets none, a draft or a review from each side.
 */
import { endOf, stateOf } from '../bookings/states';
import type { Records } from '../records';
import { picture } from '../spots/pictures';
import { DAY, HOUR } from '../time';
import { newReview } from './newReview';
import type { ReviewAnswers } from './records';

/**
 * Taken in turn, so the eighth visit (index 7) gets the first one again. What an entry names
 * replaces the ordinary answers set further down; the entry with nothing but stars leaves them all
 * standing.
 */
const REMARKS: ReviewAnswers[] = [
  { stars: 5, comment: 'So much room! He ran until he could run no more.' },
  { stars: 5, comment: 'Clean, quiet and easy to find. The gate closes by itself.', smallDogFriendly: 'YES' },
  {
    stars: 4,
    comment: 'Lovely place. We heard the neighbour’s terrier now and then.',
    dogsPresent: 'HEARD',
    dogsPresentComment: 'A terrier next door barked twice, always behind its fence.',
  },
  { stars: 5 },
  {
    stars: 5,
    comment: 'Our second home by now.',
    peoplePresent: 'SAW',
    peoplePresentComment: 'The host waved from the porch.',
  },
  {
    stars: 3,
    comment: 'Nice, but muddy after the rain. Bring boots.',
    cleanAsExpected: 'NO',
    domesticAnimalsPresent: 'SAW',
    domesticAnimalsPresentComment: 'Two goats behind the second fence.',
  },
  {
    stars: 5,
    comment: 'The best hour of our week.',
    dogsPresent: 'SAW',
    dogsPresentComment: 'A spaniel was leaving as we arrived. We waited in the car.',
  },
];

/** How many photos came with each of them. */
const PHOTOS = [3, 0, 5, 0, 1, 0, 2];

/**
 * The review's id keeps photo ids apart between reviews. The second photo of review 12 is
 * `review-12-2`, a `wood` picture with the number 13.
 */
const photosOf = (reviewId: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: `review-${reviewId}-${index + 1}`,
    image: picture(index % 2 ? 'wood' : 'meadow', Number(reviewId) + index),
  }));

/**
 * Picked by `index % 3`, though there are two: every third visit finds none, and its review has
 * stars but no comment.
 */
const PRAISE = ['A pleasure to host. On time, and left no trace.', 'Kind people, lively dogs. Welcome back!'];

/** Visits of more than nine days ago are reviewed from both sides; of the others a few have a draft. */
export const sampleReviews = ({ reservations, reviews, spots, now }: Records) => {
  const past = reservations.filter((reservation) => stateOf(reservation, now()) === 'past');

  for (const [index, reservation] of past.entries()) {
    const { id: reservationId, spotId, userId } = reservation;
    const end = endOf(reservation);
    const hoursAfter = (hours: number) => new Date(end.getTime() + hours * HOUR).toISOString();
    const daysAgo = (now().getTime() - end.getTime()) / DAY;
    const visit = { reservationId, createdAt: hoursAfter(2) };
    // Counts the reviews that are there already, so it has to be called anew after each push; two
    // calls in a row would give the same id.
    const nextId = () => String(reviews.length + 1);

    // A visit that ended 5 days ago gets nothing, one of 8 days a draft with 4 stars, one of 12
    // days a submitted review from guest and host.
    if (daysAgo <= 6) continue;
    if (daysAgo <= 9) {
      reviews.push(newReview({ ...visit, id: nextId(), providedById: userId, spotId, stars: 4 }));
      continue;
    }
    // Kept in a constant because the photos and the reply use it as well.
    const id = nextId();
    // The order of the spreads matters, as later ones win: the remark over the plain answers, and
    // the warning about spot 113 over the remark. For other spots `false` is spread, which adds
    // nothing.
    reviews.push(
      newReview({
        ...visit,
        id,
        providedById: userId,
        spotId,
        submittedAt: hoursAfter(3),
        photos: photosOf(id, PHOTOS[index % PHOTOS.length] ?? 0),
        received: daysAgo > 20,
        cleanAsExpected: 'YES',
        fencingSecureEnough: 'YES',
        dogsPresent: 'NO',
        peoplePresent: 'NO',
        domesticAnimalsPresent: 'NO',
        ...REMARKS[index % REMARKS.length],
        // The one spot that guests are warned of before they book.
        ...(spotId === '113' && {
          stars: 2,
          comment: 'Glass on the ground, and a loose board in the fence.',
          cleanAsExpected: 'NO',
          fencingSecureEnough: 'NO',
        }),
        reply:
          index % 4 === 0 ? { id, text: 'Thank you! See you both soon.', createdAt: hoursAfter(20) } : null,
      }),
    );
    // The host's side names a guest and leaves `spotId` null, so it isn't taken for a review of
    // the spot. Index 5, 11 and so on give 4 stars, the rest 5.
    reviews.push(
      newReview({
        ...visit,
        id: nextId(),
        providedById: spots.find(({ id }) => id === spotId)?.hostId ?? '',
        guestId: userId,
        submittedAt: hoursAfter(5),
        stars: index % 6 === 5 ? 4 : 5,
        comment: PRAISE[index % 3],
      }),
    );
  }
};
