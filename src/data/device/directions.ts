import { openOutside } from './openOutside';

interface Address {
  fullAddress?: string | null;
  street?: string | null;
  city?: string | null;
  state?: string | null;
  country?: string | null;
}

const DIRECTIONS = 'https://www.google.com/maps/dir/?api=1&destination=';

/** Stands in a link as it is; anything else ("Apt #4", "5th & Pine") would cut the address short. */
const ORDINARY_TEXT = /^[\w ,./'-]*$/;

/** Opens the way to the spot in Google Maps. */
export const openDirectionToSpot = ({ fullAddress, street, city, state, country }: Address) => {
  const parts = fullAddress ? [fullAddress] : [street, city, state, country].map((part) => part ?? '');
  const isOrdinary = parts.every((part) => ORDINARY_TEXT.test(part));
  const destination = (isOrdinary ? parts : parts.map(encodeURIComponent)).join('+');
  openOutside(`${DIRECTIONS}${destination}`);
};
