import { ENOUGH_PHOTOS } from './spots';

interface ChecklistSpot {
  photos?: readonly unknown[] | null;
  dogsAmenities?: readonly unknown[] | null;
  peopleAmenities?: readonly unknown[] | null;
  essentialAmenities?: readonly unknown[] | null;
}

interface ChecklistUser {
  hostRulesAccepted?: boolean | null;
  phoneNumber?: string | null;
}

export interface ChecklistConditions {
  photosCondition: boolean;
  amenitiesCondition: boolean;
  rulesCondition: boolean;
  numberCondition: boolean;
}

/** What makes a published spot rank higher. Null when all of it holds, and when there is no spot. */
export const checklistConditions = (
  spot?: ChecklistSpot | null,
  user?: ChecklistUser | null,
): ChecklistConditions | null => {
  if (!spot) return null;
  const amenities = [spot.dogsAmenities, spot.peopleAmenities, spot.essentialAmenities];
  const conditions = {
    photosCondition: (spot.photos?.length ?? 0) >= ENOUGH_PHOTOS,
    amenitiesCondition: amenities.some((group) => !!group?.length),
    rulesCondition: !!user?.hostRulesAccepted,
    numberCondition: !!user?.phoneNumber,
  };
  return Object.values(conditions).every(Boolean) ? null : conditions;
};

/** The steps that the progress counts: all but the phone number, so a full bar can stand over an open step. */
export const checklistFilledSteps = (spot?: ChecklistSpot | null, user?: ChecklistUser | null) => {
  if (!spot) return 0;
  const conditions = checklistConditions(spot, user);
  if (!conditions) return 3;
  const { photosCondition, amenitiesCondition, rulesCondition } = conditions;
  return [photosCondition, amenitiesCondition, rulesCondition].filter(Boolean).length;
};
