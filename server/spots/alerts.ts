import { type Context, signedIn } from '../context';
import type { SpotAlertRecord } from '../people/records';

/** A guest has one alert for new spots. What isn't sent stays as it is. */
export const updateSpotAlert = (_: unknown, changes: Partial<SpotAlertRecord>, context: Context) => {
  const viewer = signedIn(context);
  viewer.spotAlert ??= {
    id: context.marketplace.newId(),
    active: true,
    dogsAllowed: true,
    enclosureType: null,
    latitude: null,
    longitude: null,
    minimumSize: null,
    radius: null,
    from: null,
  };
  const { latitude, longitude } = viewer.spotAlert;
  // Alerts that are turned off come without a place. The one that they had keeps its point.
  return Object.assign(viewer.spotAlert, changes, changes.from === undefined && { latitude, longitude });
};
