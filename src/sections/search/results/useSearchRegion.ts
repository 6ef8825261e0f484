import { useCallback, useEffect, useRef, useState } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { parseStored } from '@/data/client/parseStored';
import { SEARCHED_PLACE, SEARCHED_REGION } from '@/data/client/storageKeys';
import { initialLocation, setInitialLocation } from '@/data/device/initialLocation';
import { getIpPosition } from '@/data/device/ipPosition';
import { askTrackingPermission } from '@/data/device/permissions';
import { getCurrentUserPosition } from '@/data/device/position';
import { getAddressFromCoords, updateUserLocation } from '@/data/operations/geocoding';
import { DEFAULT_DELTA } from '@/data/rules/constants';
import type { MapPoint } from '@/platform/maps/types';
import { store } from '@/platform/store';
import type { PlaceFieldHandle } from '@/ui/buttons/InputClearButton';
import { type Boundaries, pointOf, type SearchRegion } from './mapRegions';
import type { UserPosition } from './searchRequest';

const positionAt = ({ latitude, longitude }: MapPoint) => ({ latitude, longitude, ...DEFAULT_DELTA });

/** Of a box its corner is kept. */
const keepRegion = ({ boundaries, place }: SearchRegion) => {
  const point = boundaries && 'ne' in boundaries ? boundaries.sw : boundaries;
  return store.multiSet([
    [SEARCHED_REGION, JSON.stringify(point?.lat && point.lng ? point : '')],
    [SEARCHED_PLACE, place],
  ]);
};

/** The place that a link brings, when there is such a one. Without its point nobody could search there. */
const linkedPlace = (params: object = {}) => {
  const { 'center.lat': lat, 'center.lng': lng, location } = params as Record<string, unknown>;
  const center = { lat: Number(lat), lng: Number(lng) };
  const isThere = lat && lng && Math.abs(center.lat) <= 90 && Math.abs(center.lng) <= 180;
  return isThere ? { boundaries: center, place: typeof location === 'string' ? location : '' } : undefined;
};

/** Of the device, or else the town that its internet address belongs to. */
const findAddress = async (onDevicePosition: (device: MapPoint) => void) => {
  try {
    const device = await getCurrentUserPosition();
    onDevicePosition(device);
    return (await getAddressFromCoords(device)) || undefined;
  } catch {
    const { city = '' } = await getIpPosition();
    return city;
  }
};

/** Where a search screen searches, where its map is, and where the guest is. */
export const useSearchRegion = (params?: object) => {
  const [currentPosition, setPosition] = useState(initialLocation);
  const [userPosition, setUserPosition] = useState<UserPosition>({ latitude: null, longitude: null });
  const [region, setRegion] = useState<SearchRegion>(() => ({
    boundaries: pointOf(currentPosition),
    place: '',
    ...linkedPlace(params),
    fitMarkers: false,
    choices: 0,
  }));
  const choices = useRef(0);

  /** Searches where somebody wants to. */
  const updateBoundaries = useCallback((boundaries: Boundaries, fitMarkers = true, place = '') => {
    choices.current += 1;
    setRegion({ boundaries, fitMarkers, place, choices: choices.current });
  }, []);

  /** Searches where it turns out to be best. */
  const settleBoundaries = useCallback(
    (boundaries: Boundaries) => setRegion((current) => ({ ...current, boundaries, fitMarkers: true })),
    [],
  );

  const getCurrentPosition = useCallback(
    async ({ updateUserPosition = false } = {}) => {
      const choicesBefore = choices.current;
      const searchAt = (point: MapPoint) => {
        const position = positionAt(point);
        setInitialLocation(position);
        // Finding it can take seconds, in which the guest may have gone somewhere else.
        if (choices.current !== choicesBefore) return;
        setPosition(position);
        if (updateUserPosition) settleBoundaries(pointOf(position));
        else updateBoundaries(pointOf(position));
      };
      const searchAtIpPosition = async () => {
        const { latitude, longitude } = await getIpPosition();
        if (latitude && longitude) searchAt({ latitude, longitude });
      };

      const device = await getCurrentUserPosition().catch(() => undefined);
      if (device) {
        searchAt(device);
        setUserPosition(device);
        if (updateUserPosition) updateUserLocation(device);
      } else {
        searchAtIpPosition().catch(() => undefined);
      }
      void askTrackingPermission();
    },
    [updateBoundaries, settleBoundaries],
  );

  useEffect(() => {
    const start = async () => {
      const [[, stored] = [], [, storedPlace] = []] = await store.multiGet([SEARCHED_REGION, SEARCHED_PLACE]);
      // An empty text for a search without a place.
      const last = parseStored<Boundaries | ''>(stored);
      if (last === undefined && !params) return getCurrentPosition({ updateUserPosition: true });
      const linked = linkedPlace(params);
      if (linked) updateBoundaries(linked.boundaries, true, linked.place);
      else if (last !== undefined && !params) updateBoundaries(last || undefined, true, storedPlace ?? '');
      // For the distances only.
      setUserPosition(await getCurrentUserPosition());
    };
    start().catch(() => undefined);
  }, [params, getCurrentPosition, updateBoundaries]);

  useEffect(() => {
    // Whoever signs in over this screen may be somebody else.
    let hasPersonLeft = false;
    const end = graphqlClient.onClearStore(async () => void (hasPersonLeft = true));
    return () => {
      end();
      if (!hasPersonLeft) void keepRegion(region);
    };
  }, [region]);

  /** Makes a place field suggest the places around the guest. */
  const setupCurrentPosition = useCallback(async (field: PlaceFieldHandle) => {
    const address = await findAddress(setUserPosition).catch(() => undefined);
    if (address !== undefined) field.handleChangeText(address);
  }, []);

  return {
    currentPosition,
    setPosition,
    userPosition,
    region,
    updateBoundaries,
    settleBoundaries,
    getCurrentPosition,
    setupCurrentPosition,
  };
};
