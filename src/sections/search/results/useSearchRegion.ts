import { useCallback, useEffect, useState } from 'react';
import { SEARCHED_REGION } from '@/data/client/storageKeys';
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
const keepRegion = (boundaries: Boundaries) => {
  const point = boundaries && 'ne' in boundaries ? boundaries.sw : boundaries;
  return store.setItem(SEARCHED_REGION, JSON.stringify(point?.lat && point.lng ? point : ''));
};

/** The centre that a link names, when there is such a place. */
const centerOf = (params: object = {}) => {
  const { 'center.lat': lat, 'center.lng': lng } = params as Record<string, unknown>;
  if (!lat || !lng) return undefined;
  const center = { lat: Number(lat), lng: Number(lng) };
  return Math.abs(center.lat) <= 90 && Math.abs(center.lng) <= 180 ? center : undefined;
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
    boundaries: centerOf(params) ?? pointOf(currentPosition),
    fitMarkers: false,
  }));

  const updateBoundaries = useCallback(
    (boundaries: Boundaries, fitMarkers = true) => setRegion({ boundaries, fitMarkers }),
    [],
  );

  const getCurrentPosition = useCallback(
    async ({ updateUserPosition = false } = {}) => {
      const searchAt = (point: MapPoint) => {
        const position = positionAt(point);
        setInitialLocation(position);
        setPosition(position);
        updateBoundaries(pointOf(position));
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
    [updateBoundaries],
  );

  useEffect(() => {
    const start = async () => {
      const stored = await store.getItem(SEARCHED_REGION);
      if (!stored && !params) return getCurrentPosition({ updateUserPosition: true });
      const center = centerOf(params);
      if (center) updateBoundaries(center);
      else if (stored && !params) updateBoundaries(JSON.parse(stored) || undefined);
      // For the distances only.
      setUserPosition(await getCurrentUserPosition());
    };
    start().catch(() => undefined);
  }, [params, getCurrentPosition, updateBoundaries]);

  useEffect(() => () => void keepRegion(region.boundaries), [region]);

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
    getCurrentPosition,
    setupCurrentPosition,
  };
};
