import { useRef, useState } from 'react';
import { setInitialLocation } from '@/data/device/initialLocation';
import { getCurrentUserPosition, unavailablePositionAlert } from '@/data/device/position';
import { getAddressFromCoords, updateUserLocation } from '@/data/operations/geocoding';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { DEFAULT_DELTA } from '@/data/rules/constants';
import { timeZoneAt } from '@/data/rules/timeZoneAt';
import type { MapPoint } from '@/platform/maps/types';
import { askForPlaceAgain } from '@/ui/maps/askForPlaceAgain';
import type { ChosenPlace } from '@/ui/maps/LocationAutocomplete';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';
import { type Address, isComplete, withPlace } from './address';

/** Where the new spot lies: a place that was searched for, and a pin that corrects its point. */
export const useAddress = (record: HostSpot | undefined) => {
  const field = useRef<PlaceField>(null);
  const [address, setAddress] = useState<Address>(() => ({
    country: '',
    city: record?.city ?? '',
    state: record?.state ?? '',
    street: '',
    zip: '',
  }));
  const [point, setPoint] = useState<MapPoint>();
  const [isLookingUp, setIsLookingUp] = useState(false);
  /** Counts the moves: the name of a point that comes late must not replace a newer one. */
  const moves = useRef(0);

  /** The address itself stays: the pin only says more exactly where it is. */
  const movePin = async ({ latitude, longitude }: MapPoint) => {
    const move = (moves.current += 1);
    setInitialLocation({ latitude, longitude, ...DEFAULT_DELTA });
    setPoint({ latitude, longitude });
    const name = await getAddressFromCoords({ latitude, longitude }).catch(() => undefined);
    if (move === moves.current) field.current?.handleChangeText(name ?? '');
  };

  return {
    field,
    startText: record?.fullAddress ?? '',
    point,
    /** The details of a chosen place are on their way. */
    isLookingUp,
    /** Another address is typed over it. Until that one is chosen, the spot would go live at the old one. */
    forget: () => {
      moves.current += 1;
      setPoint(undefined);
    },
    beginLookUp: () => {
      moves.current += 1;
      setIsLookingUp(true);
    },
    choosePlace: ({ text, latitude, longitude, components }: ChosenPlace) => {
      setIsLookingUp(false);
      if (field.current?.getAddressText() !== text) return;
      if (!latitude || !longitude || !components) {
        setPoint(undefined);
        field.current?.setAddressText('');
        askForPlaceAgain();
        return;
      }
      setPoint({ latitude, longitude });
      setAddress((current) => withPlace(current, components));
    },
    findMe: () => void getCurrentUserPosition().then(movePin, unavailablePositionAlert),
    dropPin: (position: MapPoint) => {
      void movePin(position);
      updateUserLocation(position);
    },
    /** What the server is sent of a complete address. */
    sent:
      point?.latitude && point.longitude && isComplete(address)
        ? { ...address, ...point, timezone: timeZoneAt(point.latitude, point.longitude) }
        : undefined,
  };
};

export type SpotAddress = ReturnType<typeof useAddress>;
