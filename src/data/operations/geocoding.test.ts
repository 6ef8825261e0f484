/*
 * Follows `updateUserLocation` by its traces, since it returns nothing that could be awaited: the
 * line it logs when it gives up, or the request it sends at the end.
 */
import { waitFor } from '@testing-library/react-native';
import { crashReports } from '@/platform/crash-reports';
import { openMarketplace } from '../../../tests/marketplace';
import { storeSession } from '../client/session/storedSession';
import { updateUserLocation } from './geocoding';

/**
 * Any token that is not empty counts as signed in, because the code looks only at whether there is
 * one.
 */
const GUEST = { userToken: 'token', userUuid: 'uuid' };

// The second case has a session, so it gets past the first check and stops at the coordinates.
test.each([
  ['nobody is signed in', {}, { latitude: 47.6, longitude: -122.3 }, 'Nobody is signed in'],
  ['the position has no latitude', GUEST, { latitude: 0, longitude: -122.3 }, 'Wrong coordinates'],
])('tells the server nothing when %s', async (_, session, position, logged) => {
  const { requests } = await openMarketplace('guest@fennock.example');
  await storeSession(session);
  updateUserLocation(position);
  await waitFor(() => expect(crashReports.log).toHaveBeenCalledWith(logged));
  expect(crashReports.setAttributes).toHaveBeenCalledWith({ api: 'geocoding' });
  expect(requests.map(({ name }) => name)).not.toContain('updateUserLocation');
});

test('a position far from any town goes without one', async () => {
  const { requests } = await openMarketplace('guest@fennock.example');
  await storeSession(GUEST);
  updateUserLocation({ latitude: 10, longitude: 10 });
  // The update is the last step, so the geocoder has already been asked when it shows up here.
  await waitFor(() => expect(requests.at(-1)?.name).toBe('updateUserLocation'));
  // `toEqual` treats an undefined `city` or `state` like an absent one.
  expect(requests.at(-1)?.variables).toEqual({ id: expect.anything(), latitude: 10, longitude: 10 });
});
