/*
 * Turns raw fields of a spot into the short texts of the dashboard. The functions keep no state
 * and take null or absent fields, for which each has a wording or an empty string.
 */
import { dayjs } from '@/data/rules/dayjs';
import { ENCLOSURE_TYPE } from '@/data/rules/spots/spotOptions';

type List = readonly unknown[] | null;

interface SpotAmenities {
  venueAmenities?: List;
  dogsAmenities?: List;
  essentialAmenities?: List;
  peopleAmenities?: List;
}

export const amenitiesText = ({
  venueAmenities,
  dogsAmenities,
  essentialAmenities,
  peopleAmenities,
}: SpotAmenities) => {
  const groups = [venueAmenities, dogsAmenities, essentialAmenities, peopleAmenities];
  // A null or absent group adds 0, so groups of 3 and 2 with two absent give 5.
  const count = groups.reduce((sum, group) => sum + (group?.length ?? 0), 0);
  return count ? `${count} added` : 'No amenities added';
};

interface SpotGround {
  size?: number | null;
  sizeUnits?: string | null;
  enclosureType?: string | null;
}

/** "2 acres, fully fenced"; nothing of a spot without a size. */
export const groundText = ({ size, sizeUnits, enclosureType }: SpotGround) => {
  // A size of 0 counts as no size, and the fence is then left out too.
  if (!size) return '';
  // A type that the table does not list gives undefined, which the filter below drops together
  // with its comma.
  const enclosure = enclosureType && ENCLOSURE_TYPE[enclosureType];
  return [[size, sizeUnits].filter(Boolean).join(' '), enclosure].filter(Boolean).join(', ').toLowerCase();
};

/** A day without a time is that day wherever the device is. */
export const inactiveTitle = (turnBackOnAt?: string | null) =>
  `Inactive ${turnBackOnAt ? `until ${dayjs(turnBackOnAt).format('MMMM D, YYYY')}` : 'indefinitely'}`;
