/*
 * Keeps a spot's address text and its coordinates in step while the host searches for another
 * place. beginLookUp marks the search as running, and choosePlace ends it and takes over text and
 * location together. The save in useDetails compares the field's text with this address to tell
 * whether a place was really chosen.
 */
import { useRef, useState } from 'react';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { timeZoneAt } from '@/data/rules/timeZoneAt';
import type { AddressComponent } from '@/platform/places';
import { askForPlaceAgain } from '@/ui/maps/askForPlaceAgain';
import type { ChosenPlace } from '@/ui/maps/LocationAutocomplete';
import type { PlaceField } from '@/ui/maps/usePlaceSearch';

/**
 * Street, zip and country are optional because they are known only once a place is chosen; until
 * then a save doesn't send them.
 */
type Location = Pick<HostSpot, 'latitude' | 'longitude' | 'city' | 'state' | 'timezone'> &
  Partial<Pick<ReturnType<typeof addressOf>, 'street' | 'zip' | 'country'>>;

/** The stored street has its number last. */
const addressOf = (components: readonly AddressComponent[]) => {
  const part = (type: string) => components.find(({ types }) => types.includes(type))?.long_name ?? '';
  // "Pine Street" and "1" give "Pine Street, 1"; without a number the filter drops the blank, and
  // no comma is left over.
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
  /** The text for the location. */
  const [address, setAddress] = useState(spot.fullAddress ?? '');
  const [location, setLocation] = useState<Location>(() => {
    const { latitude, longitude, city, state, timezone } = spot;
    return { latitude, longitude, city, state, timezone };
  });
  const [isLookingUp, setIsLookingUp] = useState(false);

  const choosePlace = ({ text, latitude, longitude, components }: ChosenPlace) => {
    setIsLookingUp(false);
    // Compared with undefined because 0 is a valid coordinate. An incomplete place puts the last
    // accepted text back in the field and leaves the location alone.
    if (latitude === undefined || longitude === undefined || !components) {
      field.current?.setAddressText(address);
      askForPlaceAgain();
      return;
    }
    setAddress(text);
    setLocation({
      latitude,
      longitude,
      timezone: timeZoneAt(latitude, longitude),
      ...addressOf(components),
    });
  };

  return { field, address, location, isLookingUp, beginLookUp: () => setIsLookingUp(true), choosePlace };
};
