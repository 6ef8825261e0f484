/*
 * Takes a guest's review of a visit from its first stars through any number of partial updates to
 * submission. All three mutations address the review by reservation id; the review's own id comes
 * back in the answers and is used to find the cached record. Creating and submitting also name a
 * READ_AGAIN entry, while an update relies on its answer plus one field written by hand. Creation
 * has to come first, since it is what links the review to the cached visit.
 */
import type { Reference } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { cache } from '@/data/client/cache';
import { graphqlErrorString } from '@/data/client/errors';
import { useRefetchingMutation } from '@/data/client/refetch';
import { REVIEW_FRAGMENT, VISIT_REVIEW_FRAGMENT } from '@/data/schema/fragments';
import { type FragmentOf, graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';
import { readVisit } from '../bookings/guestReservations';
import { READ_AGAIN } from '../readAgain';

/**
 * The answer holds only the id and the stars, far less than a visit shows of a review, so
 * `addToVisit` fills in the rest.
 */
const CREATE_REVIEW_BY_GUEST = graphql(`
  mutation createReviewByGuest($reservationId: ID!, $stars: Int, $createdFrom: CreatedFromReview) {
    createReviewByGuest(reservationId: $reservationId, stars: $stars, createdFrom: $createdFrom) {
      id stars
    }
  }
`);

/**
 * Several variables differ from the arguments they feed: `clean` is `cleanAsExpected`, `fence` is
 * `fencingSecureEnough`, `dogs` is `dogsPresent`, `animals` is `domesticAnimalsPresent`, `people`
 * is `peoplePresent` and `note` is `privateComment`. Callers and `ReviewAnswers` use the short
 * names, cached reviews the long ones.
 */
const UPDATE_REVIEW_BY_GUEST = graphql(
  `
    mutation updateReviewByGuest(
      $clean: Recommendation, $fence: Recommendation, $dogs: Recommendation,
      $dogsPresentComment: String, $animals: Recommendation, $domesticAnimalsPresentComment: String,
      $people: Recommendation, $peoplePresentComment: String, $comment: String, $note: String,
      $reservationId: ID!, $stars: Int, $photos: [PhotoInputObject!], $dogsEncounters: Recommendation,
      $dogsEncountersComment: String, $peopleEncounters: Recommendation,
      $peopleEncountersComment: String, $swimmingPool: Recommendation, $lakeOrPond: Recommendation,
      $riverStreamOrCreek: Recommendation, $beach: Recommendation, $agilityEquipment: Recommendation,
      $parkourObstacles: Recommendation, $trail: Recommendation, $indoorPlaySpace: Recommendation,
      $field: Recommendation, $smallDogFriendly: Recommendation
    ) {
      updateReviewByGuest(
        cleanAsExpected: $clean, fencingSecureEnough: $fence, dogsPresent: $dogs,
        dogsPresentComment: $dogsPresentComment, domesticAnimalsPresent: $animals,
        domesticAnimalsPresentComment: $domesticAnimalsPresentComment, peoplePresent: $people,
        peoplePresentComment: $peoplePresentComment, comment: $comment, privateComment: $note,
        reservationId: $reservationId, stars: $stars, photos: $photos, dogsEncounters: $dogsEncounters,
        dogsEncountersComment: $dogsEncountersComment, peopleEncounters: $peopleEncounters,
        peopleEncountersComment: $peopleEncountersComment, swimmingPool: $swimmingPool,
        lakeOrPond: $lakeOrPond, riverStreamOrCreek: $riverStreamOrCreek, beach: $beach,
        agilityEquipment: $agilityEquipment, parkourObstacles: $parkourObstacles, trail: $trail,
        indoorPlaySpace: $indoorPlaySpace, field: $field, smallDogFriendly: $smallDogFriendly
      ) {
        ...Review dogsEncounters peopleEncounters
        photos { imageAws ordinal id }
      }
    }
  `,
  [REVIEW_FRAGMENT],
);

const SUBMIT_REVIEW_BY_GUEST = graphql(
  `
    mutation submitReviewByGuest($reservationId: ID!) {
      submitReviewByGuest(reservationId: $reservationId) { ...Review }
    }
  `,
  [REVIEW_FRAGMENT],
);

/** What a guest can say in a review. */
export type ReviewAnswers = Omit<VariablesOf<typeof UPDATE_REVIEW_BY_GUEST>, 'reservationId'>;

/**
 * The state of a review that has nothing but an id. Its type demands every field of the visit's
 * review fragment, so a field added there fails to compile until it has a value here. Without a
 * full set, a query that reads the visit would find the new review incomplete in the cache.
 */
const UNANSWERED: Omit<FragmentOf<typeof VISIT_REVIEW_FRAGMENT>, 'id'> = {
  stars: null,
  comment: null,
  privateComment: null,
  photos: [],
  createdAt: null,
  submittedAt: null,
  cleanAsExpected: null,
  dogsPresent: null,
  fencingSecureEnough: null,
  peoplePresent: null,
  domesticAnimalsPresent: null,
  swimmingPool: null,
  lakeOrPond: null,
  riverStreamOrCreek: null,
  beach: null,
  agilityEquipment: null,
  parkourObstacles: null,
  trail: null,
  indoorPlaySpace: null,
  field: null,
  smallDogFriendly: null,
};

/** A visit that is on screen would ask for stars again. */
const addToVisit = (
  reservationId: string | undefined,
  review: ResultOf<typeof CREATE_REVIEW_BY_GUEST>['createReviewByGuest'] | undefined,
) => {
  // There is nothing to link when the mutation brought no review, or when the call's variables are
  // unknown.
  if (!review || !reservationId) return;
  // The answer is spread last, so its stars replace the null from `UNANSWERED`: an answer of 5
  // stars is stored as 5 stars with all else unanswered.
  const written = cache.writeFragment({
    id: cache.identify({ __typename: 'Review', id: review.id }),
    fragment: VISIT_REVIEW_FRAGMENT,
    data: { ...UNANSWERED, ...review },
  });
  // Writing the review alone doesn't attach it to anything; the visit's list needs a reference to
  // it. `cache.modify` only changes fields that are already cached, so a visit whose reviews were
  // never read is left alone.
  cache.modify<{ reviews: readonly Reference[] }>({
    id: cache.identify({ __typename: 'Reservation', id: reservationId }),
    fields: {
      // Dropping an equal reference first keeps the review from being listed twice: both an empty
      // list and one that already holds this review end up with exactly one entry for it.
      reviews: (reviews) =>
        written ? [...reviews.filter(({ __ref }) => __ref !== written.__ref), written] : reviews,
    },
  });
};

/** Starts a review with its stars. */
export const useCreateReview = () => {
  const [createReview, { loading, error }] = useRefetchingMutation(
    CREATE_REVIEW_BY_GUEST,
    READ_AGAIN.reviewStart,
    {
      // The answer doesn't say which visit it belongs to, so the reservation id is taken from the
      // variables of the call.
      update: (_, { data }, { variables }) => addToVisit(variables?.reservationId, data?.createReviewByGuest),
    },
  );
  return { createReview, loading, error: graphqlErrorString(error) };
};

/** The viewer's review of a visit as the server has it now. */
export const findReview = async (reservationId: string) => (await readVisit(reservationId)).reviews?.[0];

/** Changes only the answers that a call carries; an answer that is left out stays as it was. */
export const useUpdateReview = () => {
  const [updateReview, { loading, error }] = useMutation(UPDATE_REVIEW_BY_GUEST, {
    // The answer leaves out the note, which the wizard shows when it opens again.
    update: (_, { data }, { variables }) => {
      // The id is only known from the answer, so nothing is written when the update returned no
      // review.
      const id = data?.updateReviewByGuest?.id;
      // Only undefined means that the call had no note. Null or empty text is a change too, and
      // has to replace the cached note.
      const note = variables?.note;
      if (id && note !== undefined)
        cache.modify({
          id: cache.identify({ __typename: 'Review', id }),
          fields: { privateComment: () => note },
        });
    },
  });
  return { updateReview, loading, error: graphqlErrorString(error) };
};

export const useSubmitReview = () => {
  // No cache update is given here: `submittedAt` arrives with the review fragment, and what
  // depends on it is left to the READ_AGAIN entry.
  const [submitReview, { loading, error }] = useRefetchingMutation(
    SUBMIT_REVIEW_BY_GUEST,
    READ_AGAIN.reviewSubmission,
  );
  return { submitReview, loading, error: graphqlErrorString(error) };
};
