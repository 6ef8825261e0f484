/*
 * Sends the guest's alert settings to the server and then links the returned alert to the guest in
 * the Apollo cache, so that readers of the guest see it.
 */
import { useMutation } from '@apollo/client/react';
import { graphqlErrorString } from '@/data/client/errors';
import { currentGuest } from '@/data/operations/people/currentGuest';
import { graphql } from '@/data/schema/graphql';

/**
 * With id in the answer the cache can recognise an alert it already holds and merge the new values
 * into it.
 */
const UPDATE_SPOT_ALERT = graphql(`
  mutation updateSpotAlert(
    $active: Boolean, $dogsAllowed: Boolean, $enclosureType: AlertEnclosure, $latitude: Float,
    $longitude: Float, $minimumSize: Float, $radius: Int, $from: String
  ) {
    updateSpotAlert(
      active: $active, dogsAllowed: $dogsAllowed, enclosureType: $enclosureType, latitude: $latitude,
      longitude: $longitude, minimumSize: $minimumSize, radius: $radius, from: $from
    ) {
      active dogsAllowed enclosureType id latitude longitude minimumSize radius from
    }
  }
`);

export const useUpdateSpotAlert = () => {
  const [updateSpotAlert, { loading, error }] = useMutation(UPDATE_SPOT_ALERT, {
    // A guest's first alert is new to the cached guest.
    update: (cache, { data }) => {
      const alert = data?.updateSpotAlert;
      // The guest is read when the answer arrives, not when the form opened. Without an answer or
      // a cached guest there is nothing to link, and the cache stays as it is.
      const guest = currentGuest();
      if (alert && guest)
        cache.modify({
          id: cache.identify({ ...guest }),
          fields: { spotAlert: (_, { toReference }) => toReference({ ...alert }) },
        });
    },
  });
  return { updateSpotAlert, loading, error: graphqlErrorString(error) };
};
