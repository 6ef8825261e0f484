import { useRef, useState } from 'react';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { timeZoneAt } from '@/data/rules/timeZoneAt';
import type { AddressComponent } from '@/platform/places';
import { showAlert } from '@/platform/alert';
import type { ChosenPlace } from '@/ui/maps/LocationAutocomplete';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';

/** The stored street has its number last. */
const addressOf = (components: readonly AddressComponent[]) => {
  const part = (type: string) => components.find(({ types }) => types.includes(type))?.long_name ?? '';
  return {
    city: part('locality'),
    country: part('country'),
    state: part('administrative_area_level_1'),
    zip: part('postal_code'),
    street: [part('route'), part('street_number')].filter(Boolean).join(', '),
  };
};

/** Where the spot is. Only a chosen place changes it; a text that was merely typed doesn't. */
export const useLocation = (spot: HostSpot) => {
  const field = useRef<PlaceField>(null);
  const { latitude, longitude, city, state, timezone } = spot;
  const [stored] = useState({ latitude, longitude, city, state, timezone });
  const [location, setLocation] = useState<
    typeof stored & { street?: string; zip?: string; country?: string }
  >(stored);
  const [isLookingUp, setIsLookingUp] = useState(false);

  const choosePlace = ({ latitude: lat, longitude: lng, components }: ChosenPlace) => {
    setIsLookingUp(false);
    if (lat === undefined || lng === undefined || !components) {
      setLocation(stored);
      field.current?.setAddressText(spot.fullAddress ?? '');
      showAlert('Error', 'The address could not be looked up. Please choose it again.');
      return;
    }
    const zone = timeZoneAt(lat, lng);
    setLocation({ latitude: lat, longitude: lng, timezone: zone, ...addressOf(components) });
  };

  return { field, location, isLookingUp, beginLookUp: () => setIsLookingUp(true), choosePlace };
};
