/**
 * Builds the blank record of a spot, where each name starts with the blank of its kind: '', [],
 * false or null. Names are split at runs of whitespace, so a list may break over lines, but a
 * space at either end would add an empty name. Names of one call share one value: all the photo
 * and amenity lists are the same array, so replace it and never push to it.
 */
const fill = <Value>(value: Value, names: string) =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, value]));

/** What a host can tell of a spot, before anything is told. */
export const INIT_STATE_SPOT_DATA: Record<string, '' | false | null | readonly never[]> = {
  ...fill(
    '',
    `title description rules instructions fencingDetail hazards describeDogsPresent
    describeDomesticAnimalsPresent describePeoplePresent describePrivateEntry street city state country zip`,
  ),
  ...fill(
    [],
    'photos accessPhotos venueAmenities dogsAmenities peopleAmenities essentialAmenities fencingType',
  ),
  ...fill(false, 'isPrivate live publish dogsAway peopleAway'),
  ...fill(
    null,
    `activeMembership offerRoamcard autoPriceMax autoPriceMin autoPriceOn manualPrice minimumLength
    maximumLength maximumDogsAllowed hostPresencePreference reservationDelayTime enclosureType fenceHeight
    gaps dogsPresent domesticAnimalsPresent peoplePresent privateEntry latitude longitude size timezone
    availabilityWindow confirmAvailability reservationReminders`,
  ),
};
