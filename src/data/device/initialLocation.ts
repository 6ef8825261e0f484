import { store } from '@/platform/store';
import { parseStored } from '../client/parseStored';
import { SEATTLE } from '../rules/constants';
import type { MapRegion } from '../rules/mapRegion';

const LAST_LOCATION = 'LAST_LOCATION';

let location: MapRegion = SEATTLE;

/** Where maps begin in this run of the app: the last position known before it. */
export const initialLocation = () => location;

export const readInitialLocation = async () => {
  const region = parseStored<Partial<MapRegion>>(await store.getItem(LAST_LOCATION));
  if (region?.latitude && region.longitude) location = { ...SEATTLE, ...region };
};

/** Remembers where the person is for the next start. */
export const setInitialLocation = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) => {
  const region = { latitude, longitude, latitudeDelta, longitudeDelta };
  void store.setItem(LAST_LOCATION, JSON.stringify(region));
};
