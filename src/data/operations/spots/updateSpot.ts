import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { graphqlRequestsErrorsParses } from '@/data/client/errors';
import { HOST_SPOT_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf, type VariablesOf } from '@/data/schema/graphql';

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

/** A mutation that can answer without having made the change; its call then fails with the reason. */
const useRefusableMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  refusalIn: (data: Data | undefined, variables: Partial<Variables> | undefined) => string,
) => {
  const [mutate, { loading, error }] = useMutation(mutation);
  const [refusal, setRefusal] = useState<Error>();
  const run = useCallback(
    async (...args: Parameters<typeof mutate>) => {
      setRefusal(undefined);
      const answer = await mutate(...args);
      const reason = refusalIn(answer.data as Data | undefined, args[0]?.variables);
      if (!reason) return answer;
      const refused = new Error(reason);
      setRefusal(refused);
      throw refused;
    },
    [mutate, refusalIn],
  ) as typeof mutate;
  return [run, { loading, error: error ?? refusal }] as const;
};

const refusedChange = (data?: ResultOf<typeof UPDATE_SPOT>) =>
  graphqlRequestsErrorsParses(data?.updateSpot?.errors);

/** The photos have to be back in the order sent, and the removed ones gone. */
const refusedOrder = (
  data?: ResultOf<typeof UPDATE_SPOT_PHOTOS>,
  variables?: Partial<VariablesOf<typeof UPDATE_SPOT_PHOTOS>>,
) => {
  const sent = variables?.photos ?? [];
  const expected = sent.filter(({ _destroy }) => !_destroy).map(({ id }) => String(id));
  const known = new Set(sent.map(({ id }) => String(id)));
  const photos = data?.updateSpot?.spot?.photos ?? [];
  const returned = photos.map(({ id }) => id).filter((id) => known.has(id));
  return returned.join() === expected.join() ? '' : 'The photos were not saved.';
};

/** Creates a draft without an `id`, changes the spot otherwise. */
export const useUpdateSpot = () => {
  const [updateSpot, { loading, error }] = useRefusableMutation(UPDATE_SPOT, refusedChange);
  return { updateSpot, loading, error };
};

/** Takes the whole list of photos in its new order. */
export const useUpdateSpotPhotos = () => {
  const [updateSpot, { loading, error }] = useRefusableMutation(UPDATE_SPOT_PHOTOS, refusedOrder);
  return { updateSpot, loading, error };
};

/** Turns a spot off until a day, or until its host turns it on again. */
export const useDeactivateSpot = () => {
  const [deactivateSpot, { loading, error }] = useMutation(DEACTIVATE_SPOT);
  return { deactivateSpot, loading, error };
};
