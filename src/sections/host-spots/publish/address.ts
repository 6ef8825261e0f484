/*
 * Turns the components of a chosen place into the address fields of a spot and tells whether such
 * an address is whole.
 */
import type { AddressComponent } from '@/platform/places';

export interface Address {
  country: string;
  city: string;
  state: string;
  street: string;
  zip: string;
}

/**
 * The street is missing here because it is put together from two components.
 */
const FIELDS = new Map<string, keyof Address>([
  ['country', 'country'],
  ['locality', 'city'],
  ['administrative_area_level_1', 'state'],
  ['postal_code', 'zip'],
]);

/** The address of a chosen place. What the place doesn't tell stays as it was. */
export const withPlace = (address: Address, components: readonly AddressComponent[]): Address => {
  const next = { ...address };
  for (const { types, long_name } of components) {
    for (const type of types) {
      const field = FIELDS.get(type);
      if (field) next[field] = long_name;
    }
  }
  const partOf = (type: string) => components.find(({ types }) => types.includes(type))?.long_name;
  // With '1200' and 'Pine Street' this gives '1200 Pine Street', with the route alone 'Pine
  // Street', and with neither the old street stays.
  next.street = [partOf('street_number'), partOf('route')].filter(Boolean).join(' ') || address.street;
  return next;
};

export const isComplete = (address: Address) => Object.values(address).every(Boolean);
