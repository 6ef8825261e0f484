/*
 * Takes a guest's review through its steps: it is started with stars, filled in with answers and
 * then submitted. Each step finds the review by the reservation's id, so callers need not keep an
 * id of the review. Starting and submitting each have their own list of queries to read again,
 * while filling in relies on its answer alone.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '../client/errors';
import { useRefetchingMutation } from '../client/refetch';
import { REVIEW_FRAGMENT } from '../schema/fragments';
import { graphql } from '../schema/graphql';
import { READ_AGAIN } from './readAgain';

/**
 * Only the reservation is required here; the answer holds just the id and the stars, not the whole
 * review.
 */
const CREATE_REVIEW_BY_GUEST = graphql(`
  mutation createReviewByGuest($reservationId: ID!, $stars: Int, $createdFrom: CreatedFromReview) {
    createReviewByGuest(reservationId: $reservationId, stars: $stars, createdFrom: $createdFrom) {
      id stars
    }
  }
`);

/**
 * Some variables are shorter than the server's arguments: `clean` is `cleanAsExpected`, `fence` is
 * `fencingSecureEnough`, `dogs`, `animals` and `people` are the three `...Present` answers, and
 * `note` is `privateComment`. Everything but the reservation is optional. A call with
 * `reservationId` and `fence` alone sends no other answer, whereas a variable set to null is sent
 * as null.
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

/**
 * Carries no answers, so whatever the guest has filled in must have been saved by an update
 * before.
 */
const SUBMIT_REVIEW_BY_GUEST = graphql(
  `
    mutation submitReviewByGuest($reservationId: ID!) {
      submitReviewByGuest(reservationId: $reservationId) { ...Review }
    }
  `,
  [REVIEW_FRAGMENT],
);

/** Starts a review with its stars. */
export const useCreateReview = () => {
  // The short answer cannot fill the screens that show reviews or reservations, hence the list of
  // queries.
  const [createReview, { loading, error }] = useRefetchingMutation(
    CREATE_REVIEW_BY_GUEST,
    READ_AGAIN.reviewStart,
  );
  return { createReview, loading, error: graphqlErrorString(error) };
};

/** Changes only the answers that a call carries; an answer that is left out stays as it was. */
export const useUpdateReview = () => {
  // Names no queries to read again, so saving an answer costs one request; the returned review
  // brings the new values.
  const [updateReview, { loading, error }] = useMutation(UPDATE_REVIEW_BY_GUEST);
  return { updateReview, loading, error: graphqlErrorString(error) };
};

export const useSubmitReview = () => {
  // Has a list of its own, apart from the one for starting a review.
  const [submitReview, { loading, error }] = useRefetchingMutation(
    SUBMIT_REVIEW_BY_GUEST,
    READ_AGAIN.reviewSubmission,
  );
  return { submitReview, loading, error: graphqlErrorString(error) };
};
