/*
 * Holds the lookups that the amenity screens share. A category's name leads to the spot's list and
 * an icon, an amenity's component leads to its warning, and addTitle words the heading of
 * AddAmenityModal. Both tables are read with strings from the data, so their keys have to match
 * exactly, capitals and spaces included.
 */
import type { ReactNode } from 'react';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';

/**
 * These are property names of the spot, which lets `spot[category.field]` read a list directly.
 */
export type AmenityField = 'essentialAmenities' | 'dogsAmenities' | 'peopleAmenities' | 'venueAmenities';

interface Category {
  /** The spot's own list. */
  field: AmenityField;
  /**
   * A finished element, created once when the module loads and reused by each render.
   */
  icon: ReactNode;
}

const look = { size: 20, color: Palette.deepGray };

/**
 * The `undefined` in the value type makes callers deal with a name that has no entry;
 * SpotEditAmenitiesScreen skips such a category.
 */
export const CATEGORY_MAPPING: Record<string, Category | undefined> = {
  Essential: { field: 'essentialAmenities', icon: <Icons.StarOutlineIcon {...look} /> },
  'For dogs': { field: 'dogsAmenities', icon: <AmenityIcons.AnimalPrint {...look} /> },
  'For people': { field: 'peopleAmenities', icon: <Icons.PersonOutlineIcon {...look} /> },
  Venue: { field: 'venueAmenities', icon: <Icons.PinIcon {...look} /> },
};

/** Shown under a chosen amenity, by its component. All but the last go on with a link to the safety tips. */
export const AMENITIES_CALLOUT_TEXT: Record<string, string | undefined> = {
  Beach:
    'Inside the boundaries of your spot there is a sandy or pebbly shore alongside a body of water, typically an ocean or sea. Make sure to include photos and review our ',
  LakePond:
    'Your spot includes or directly adjoins an inland body of freshwater big enough for a large dog to swim. Make sure to include photos and review our ',
  RiverStreamCreek:
    'Your spot includes or directly adjoins a flowing body of water. Make sure to include photos and review our ',
  SwimmingPool:
    'A swimming pool is a man-made water feature designed big enough for multiple large dogs to swim in. Make sure to add photos and review our ',
  KiddiePool:
    'A kiddie pool is a man-made water feature too small for large dogs to swim in. Make sure to add photos and review our ',
  DockForDogDiving:
    'A sturdy waterfront platform with non-stick surface that has room for dogs to run and jump safely into water. Make sure to include photos and review our ',
  Indoor:
    'Your spot includes an area where dogs can play that is completely inside a building. Make sure to include photos!',
};

/**
 * "For dogs" gives "Add amenity for dogs", and "Venue" gives "Add venue amenity". The test is
 * case-sensitive and looks anywhere in the name, so a category with "For" further on takes the
 * first form too.
 */
export const addTitle = (category: string) =>
  category.includes('For')
    ? `Add amenity ${category.toLowerCase()}`
    : `Add ${category.toLowerCase()} amenity`;
