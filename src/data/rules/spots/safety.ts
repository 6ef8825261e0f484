import { Enclosure } from '@/data/schema/enumerations';

/** What tells whether a first visit may disappoint; a score may be missing, and 0 is a score. */
interface SafetySigns {
  /** No visits for a while. */
  inactiveWarning?: boolean | null;
  rating?: number | null;
  fencingPercentage?: number | null;
  enclosureType?: string | null;
  cleanlinessPercentage?: number | null;
  spotPhotos?: readonly unknown[] | null;
}

export const LOW_RATING_THRESHOLD = 4;
export const MINIMUM_FENCE_PERCENTAGE = 90;
export const MINIMUM_CLEANLINESS_PERCENTAGE = 80;
export const MINIMUM_SPOT_PHOTOS = 4;
/** No rule here reads it: the server itself says which spots are inactive. */
export const INACTIVE_SPOT_THRESHOLD = 30;

const isBelow = (value: number | null | undefined, threshold: number) => value != null && value < threshold;

export const isLowActivity = ({ inactiveWarning }: SafetySigns) => !!inactiveWarning;

export const isLowRating = ({ rating }: SafetySigns) => isBelow(rating, LOW_RATING_THRESHOLD);

export const isUnsecureFence = ({ fencingPercentage, enclosureType }: SafetySigns) =>
  enclosureType === Enclosure.FullyFenced && isBelow(fencingPercentage, MINIMUM_FENCE_PERCENTAGE);

export const isUncleanSpot = ({ cleanlinessPercentage }: SafetySigns) =>
  isBelow(cleanlinessPercentage, MINIMUM_CLEANLINESS_PERCENTAGE);

export const isShortInPhotos = ({ spotPhotos }: SafetySigns) =>
  isBelow(spotPhotos?.length, MINIMUM_SPOT_PHOTOS);

/** Whether "Before you book" comes before a booking; never for a guest who knows the spot. */
export const isShowSafetyModal = (spot: SafetySigns, hasBookedBefore?: boolean | null) =>
  !hasBookedBefore &&
  [isLowActivity, isLowRating, isUnsecureFence, isUncleanSpot, isShortInPhotos].some((holds) => holds(spot));
