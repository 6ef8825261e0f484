/*
 * Saves a host's changes to a spot, its photos, or its being switched off. Each hook pairs a
 * function that sends a mutation with a check that recognises the change in a spot record, and
 * `useSpotChange` runs the two. The send function turns a refusal inside an answer into a thrown
 * error; when the answer is lost, the spot is read from the server and the check decides whether
 * the change was made. The result or the error goes to the caller, and `loading` and `error` to
 * the screen.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useCallback, useState } from 'react';
import { graphqlRequestsErrorsParses } from '@/data/client/errors';
import { graphqlClient } from '@/data/client/graphqlClient';
import { answerOrFind, isAsSent } from '@/data/client/lostAnswers';
import { HOST_SPOT_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type VariablesOf } from '@/data/schema/graphql';
import { findDraft, type HostSpot, hostSpot, readHostSpot } from './hostSpots';

/**
 * No variable is required, so a caller sends only what changes; GraphQL treats an argument whose
 * variable is left out as not given. Refusals come back in `errors` beside the spot, not as
 * GraphQL errors, and `sendChanges` has to look for them.
 */
const UPDATE_SPOT = graphql(
  `
    mutation updateSpot(
      $id: ID, $activeMembership: Boolean, $offerRoamcard: Boolean, $autoPriceMax: Float,
      $autoPriceMin: Float, $autoPriceOn: Boolean, $manualPrice: Float, $title: String,
      $description: String, $minimumLength: Float, $maximumLength: Int, $maximumDogsAllowed: Int,
      $hostPresencePreference: String, $reservationDelayTime: Int, $rules: String, $live: Boolean,
      $venueAmenities: [String], $dogsAmenities: [String], $peopleAmenities: [String],
      $essentialAmenities: [String], $enclosureType: String, $fenceHeight: String, $gaps: Boolean,
      $fencingDetail: String, $hazards: String, $dogsPresent: String, $describeDogsPresent: String,
      $domesticAnimalsPresent: String, $describeDomesticAnimalsPresent: String, $peoplePresent: String,
      $describePeoplePresent: String, $privateEntry: String, $describePrivateEntry: String,
      $latitude: Float, $longitude: Float, $instructions: String, $city: String, $state: String,
      $street: String, $country: String, $zip: String, $size: Float, $fencingType: [String],
      $timezone: String, $availabilityWindow: Int, $confirmAvailability: Boolean, $publish: Boolean,
      $reservationReminders: Boolean, $photos: [PhotoInputObject!], $accessPhotos: [PhotoInputObject!]
    ) {
      updateSpot(
        id: $id, activeMembership: $activeMembership, offerRoamcard: $offerRoamcard,
        autoPriceMax: $autoPriceMax, autoPriceMin: $autoPriceMin, autoPriceOn: $autoPriceOn,
        manualPrice: $manualPrice, title: $title, description: $description,
        minimumLength: $minimumLength, maximumLength: $maximumLength,
        maximumDogsAllowed: $maximumDogsAllowed, hostPresencePreference: $hostPresencePreference,
        reservationDelayTime: $reservationDelayTime, rules: $rules, live: $live,
        venueAmenities: $venueAmenities, dogsAmenities: $dogsAmenities,
        peopleAmenities: $peopleAmenities, essentialAmenities: $essentialAmenities,
        enclosureType: $enclosureType, fenceHeight: $fenceHeight, gaps: $gaps,
        fencingDetail: $fencingDetail, hazards: $hazards, dogsPresent: $dogsPresent,
        describeDogsPresent: $describeDogsPresent, domesticAnimalsPresent: $domesticAnimalsPresent,
        describeDomesticAnimalsPresent: $describeDomesticAnimalsPresent, peoplePresent: $peoplePresent,
        describePeoplePresent: $describePeoplePresent, privateEntry: $privateEntry,
        describePrivateEntry: $describePrivateEntry, latitude: $latitude, longitude: $longitude,
        instructions: $instructions, city: $city, state: $state, street: $street, country: $country,
        zip: $zip, size: $size, fencingType: $fencingType, timezone: $timezone,
        availabilityWindow: $availabilityWindow, confirmAvailability: $confirmAvailability,
        publish: $publish, reservationReminders: $reservationReminders, photos: $photos,
        accessPhotos: $accessPhotos
      ) {
        spot { ...HostSpot }
        errors { message path }
      }
    }
  `,
  [HOST_SPOT_FRAGMENT],
);

/**
 * Asks for no `errors`; `sendPhotos` judges by the photos that come back.
 */
const UPDATE_SPOT_PHOTOS = graphql(
  `
    mutation updateSpotPhotos($id: ID, $photos: [PhotoInputObject!]) {
      updateSpot(id: $id, photos: $photos) {
        spot { ...HostSpot }
      }
    }
  `,
  [HOST_SPOT_FRAGMENT],
);

/**
 * Returns the spot itself, without the `spot` and `errors` wrapper of the other two mutations.
 */
const DEACTIVATE_SPOT = graphql(
  `
    mutation deactivateSpot(
      $id: ID!, $turnBackOnAt: ISO8601Date, $turnOffReason: String,
      $turnOffReasonPredefined: SpotReason
    ) {
      turnOffSpot(
        id: $id, turnBackOnAt: $turnBackOnAt, turnOffReason: $turnOffReason,
        turnOffReasonPredefined: $turnOffReasonPredefined
      ) {
        ...HostSpot
      }
    }
  `,
  [HOST_SPOT_FRAGMENT],
);

type SpotChanges = VariablesOf<typeof UPDATE_SPOT>;
type SentPhotos = SpotChanges['photos'];

/** The photos have to be back in the order sent, and the removed ones gone. */
const isArranged = (photos: HostSpot['photos'], sent: SentPhotos) => {
  // Stays undefined when no photos were sent, which counts as arranged below; an empty list is
  // compared like any other.
  const expected = sent?.filter(({ _destroy }) => !_destroy).map(({ id }) => String(id));
  // Includes the photos marked for removal, so one that is still there spoils the match. For b, a
  // (removed), c the expected ids are "b,c"; if a remains, the returned ids might read "b,a,c".
  const known = new Set(sent?.map(({ id }) => String(id)));
  // Photos that the sender didn't mention are left out of the comparison, wherever they stand.
  const returned = photos?.map(({ id }) => id).filter((id) => known.has(id));
  return !expected || returned?.join() === expected.join();
};

/**
 * Adds the captions to the check of order, for a spot that was read back without an answer to go
 * by.
 */
const hasPhotos = (photos: HostSpot['photos'], sent: SentPhotos) =>
  isArranged(photos, sent) &&
  !sent?.some(({ id, _destroy, caption }) => {
    // A caption that wasn't sent is not compared. An empty one matches a photo without a caption,
    // as null is read as ''.
    const photo = photos?.find((one) => one.id === id);
    return !_destroy && caption != null && caption !== (photo?.caption ?? '');
  });

/**
 * A spot holds amenities as objects but is sent their names, so the two can be compared only after
 * this step.
 */
const namesOf = (amenities: HostSpot['dogsAmenities']) => amenities?.map(({ name }) => name);

/** Whether the server has the spot as it was sent. */
const isSaved = (spot: HostSpot, sent: SpotChanges) => {
  const { photos, accessPhotos } = sent;
  // Brings the spot into the shape of the variables. The order counts: the spot's values override
  // those sent, and the later lines override both. The photos are put in as sent, so that they
  // pass here and `hasPhotos` judges them. For `confirmAvailability: true` a spot that still has
  // its warning gives false, and so isn't saved.
  const record = {
    // What can't be read of a spot, its street for example, counts as saved.
    ...sent,
    ...spot,
    photos,
    accessPhotos,
    confirmAvailability: !spot.inactiveWarning,
    manualPrice: spot.price,
    enclosureType: spot.enclosureType?.toLowerCase(),
    venueAmenities: namesOf(spot.venueAmenities),
    dogsAmenities: namesOf(spot.dogsAmenities),
    peopleAmenities: namesOf(spot.peopleAmenities),
    essentialAmenities: namesOf(spot.essentialAmenities),
  };
  return (
    isAsSent(record, sent) && hasPhotos(spot.photos, photos) && hasPhotos(spot.accessPhotos, accessPhotos)
  );
};

/**
 * Uses the class in which Apollo reports errors that a server answers with, so a refusal found
 * inside an answer looks to callers like any other GraphQL error.
 */
const refused = (message: string) => new CombinedGraphQLErrors({ errors: [{ message }] });

const sendChanges = async (variables: SpotChanges) => {
  const { data } = await graphqlClient.mutate({ mutation: UPDATE_SPOT, variables });
  const reason = graphqlRequestsErrorsParses(data?.updateSpot?.errors);
  // Thrown before the spot is looked at, so a reason counts even if a spot comes along with it.
  if (reason) throw refused(reason);
  return data?.updateSpot?.spot;
};

const sendPhotos = async (variables: VariablesOf<typeof UPDATE_SPOT_PHOTOS>) => {
  const { data } = await graphqlClient.mutate({ mutation: UPDATE_SPOT_PHOTOS, variables });
  const spot = data?.updateSpot?.spot;
  // Compares only order and removals, not captions. An answer without a spot isn't refused here;
  // it goes back as undefined for `answerOrFind` to deal with.
  if (spot && !isArranged(spot.photos, variables.photos)) throw refused('The photos were not saved.');
  return spot;
};

const sendEnd = async (variables: VariablesOf<typeof DEACTIVATE_SPOT>) => {
  const { data } = await graphqlClient.mutate({ mutation: DEACTIVATE_SPOT, variables });
  return data?.turnOffSpot;
};

/** A change of the spot that `isMade` finds in its record when the answer gets lost. Without an `id` it makes a draft. */
const useSpotChange = <Variables extends { id?: string | null }>(
  send: (variables: Variables) => Promise<{ id: string } | null | undefined>,
  isMade: (spot: HostSpot, variables: Variables) => boolean,
) => {
  // One state for both values, so that a render can't see a new `loading` beside an old `error`.
  const [{ loading, error }, setState] = useState<{ loading: boolean; error?: Error }>({ loading: false });
  // `change` keeps its identity as long as `send` and `isMade` do. The hooks below pass functions
  // of the module; inline ones would make a new callback on each render.
  const change = useCallback(
    async ({ variables }: { variables: Variables }) => {
      const { id } = variables;
      const look = async () => {
        // A new draft has no earlier record to compare with, so `isMade` isn't asked and the
        // host's first unpublished spot is taken.
        if (!id) return findDraft();
        const spot = await readHostSpot(id);
        // Gives false when the server's spot lacks the change, which keeps an unchanged spot from
        // passing for a saved one.
        return isMade(spot, variables) && spot;
      };
      // Replaces the whole state, which also clears the error of an earlier attempt.
      setState({ loading: true });
      try {
        const spot = await answerOrFind(send(variables), { look, readAgain: id ? [hostSpot(id)] : [] });
        setState({ loading: false });
        return spot;
      } catch (failure) {
        setState({ loading: false, error: failure as Error });
        // Thrown on as well as kept in the state: a caller that awaits the change must not go on
        // as if it had been made.
        throw failure;
      }
    },
    [send, isMade],
  );
  return { change, loading, error };
};

/** Creates a draft without an `id`, changes the spot otherwise. */
export const useUpdateSpot = () => {
  const { change: updateSpot, loading, error } = useSpotChange(sendChanges, isSaved);
  return { updateSpot, loading, error };
};

/** Takes the whole list of photos in its new order. */
export const useUpdateSpotPhotos = () => {
  // The variables hold just the `id` and `photos`, so after a lost answer `isSaved` comes down to
  // the photos, this time with their captions.
  const { change: updateSpot, loading, error } = useSpotChange(sendPhotos, isSaved);
  return { updateSpot, loading, error };
};

/**
 * Looks at `live` alone; the day and the reason that were sent are not compared.
 */
const isOff = ({ live }: HostSpot) => !live;

/** Turns a spot off until a day, or until its host turns it on again. */
export const useDeactivateSpot = () => {
  const { change: deactivateSpot, loading, error } = useSpotChange(sendEnd, isOff);
  return { deactivateSpot, loading, error };
};
