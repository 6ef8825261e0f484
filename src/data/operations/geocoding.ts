/*
 * Turns a position into an address, or into the town that is stored for the signed-in user. Both
 * ways check the coordinates first and then ask the server's geocoder, from whose places they pick
 * the first that suits. Failures of the geocoder end in the crash log and do not reach the caller.
 */
import { crashlyticsLog } from '../analytics/crashReports';
import { graphqlClient } from '../client/graphqlClient';
import { handled } from '../client/handled';
import { readSession } from '../client/session/storedSession';
import { GET_USER, UPDATE_USER_LOCATION } from './people/currentUser';
import { REVERSE_GEOCODE_QUERY } from './spots/spotLinks';

interface Position {
  latitude?: number | null;
  longitude?: number | null;
}

interface Place {
  formatted_address?: string;
  types?: string[];
  address_components?: { short_name: string; types: string[] }[];
}

/**
 * Also renames the fields to those the query takes: `{ latitude: 47.6, longitude: -122.3 }`
 * becomes `{ lat: 47.6, lon: -122.3 }`.
 */
const coordinatesOf = ({ latitude, longitude }: Position) => {
  if (!latitude || !longitude) throw new Error('Wrong coordinates');
  return { lat: latitude, lon: longitude };
};

/** What the server's geocoder knows of a position, the most exact first. */
const findPlaces = async (variables: ReturnType<typeof coordinatesOf>) => {
  const { data } = await graphqlClient.query({ query: REVERSE_GEOCODE_QUERY, variables });
  // Each result wraps its place in `data`. Without an answer the list is empty, so callers can
  // search it unchecked.
  return ((data?.geocode ?? []) as { data: Place }[]).map((result) => result.data);
};

const logFailure = (error: unknown) =>
  crashlyticsLog(error instanceof Error ? error.message : undefined, { api: 'geocoding' });

/** The address of a position; nothing when the geocoder fails. */
export const getAddressFromCoords = async (position: Position) => {
  // Stands outside the `try`: a position without coordinates rejects the promise, while a failing
  // geocoder resolves it to undefined.
  const coordinates = coordinatesOf(position);
  try {
    const places = await findPlaces(coordinates);
    // An empty string means that the geocoder answered but had no address, which differs from the
    // undefined of a failure.
    return places.find((place) => place.formatted_address)?.formatted_address ?? '';
  } catch (error) {
    logFailure(error);
  }
};

const sendUserLocation = async (position: Position) => {
  // Comes before the requests, so that nothing is sent when nobody is signed in.
  if (!(await readSession()).userToken) throw new Error('Nobody is signed in');
  const { data } = await graphqlClient.query({ query: GET_USER });
  if (!data?.me) throw new Error('No user');
  const coordinates = coordinatesOf(position);
  // Without a locality `town` is undefined, and so are both names below; the position is still
  // sent.
  const town = (await findPlaces(coordinates)).find(({ types }) => types?.includes('locality'));
  // A component can have several types: one with `['locality', 'political']` gives its short name
  // to `city`.
  const nameOf = (type: string) =>
    town?.address_components?.find(({ types }) => types.includes(type))?.short_name;
  const variables = {
    id: data.me.id,
    latitude: coordinates.lat,
    longitude: coordinates.lon,
    city: nameOf('locality'),
    state: nameOf('administrative_area_level_1'),
  };
  // Not awaited, so a refusal by the server does not arrive at the `catch` of
  // `updateUserLocation`.
  void handled(graphqlClient.mutate({ mutation: UPDATE_USER_LOCATION, variables }));
};

/** Tells the server in which town a signed-in person is. */
export const updateUserLocation = (position: Position) => {
  // Returns at once; the caller learns neither of success nor of failure.
  sendUserLocation(position).catch(logFailure);
};
