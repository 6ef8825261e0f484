/*
 * Turns a stored spot into form state and form state back into what an update sends, with the
 * rules for required answers in between. detailsForm replaces absent values by blanks or nulls
 * that fields can show, missingDetails names the gaps, openSection picks where to scroll for them,
 * and sentDetails undoes the form's own notation.
 */
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { Enclosure } from '@/data/schema/enumerations';
import { acresOf, sizeChoiceOf } from '../publish/size';

const textOf = (text?: string | null) => text ?? '';

/** What the host has told of the place so far. */
export const detailsForm = (spot: HostSpot) => ({
  size: spot.size == null ? { listed: null, custom: '' } : sizeChoiceOf(spot.size),
  enclosureType: spot.enclosureType?.toUpperCase() ?? null,
  fenceHeight: spot.fenceHeight ?? null,
  gaps: (spot.gaps ? '1' : '0') as string | null,
  fencingType: spot.fencingType ?? [],
  fencingDetail: textOf(spot.fencingDetail),
  hazards: textOf(spot.hazards),
  dogsPresent: spot.dogsPresent ?? null,
  domesticAnimalsPresent: spot.domesticAnimalsPresent ?? null,
  peoplePresent: spot.peoplePresent ?? null,
  describeDogsPresent: textOf(spot.describeDogsPresent),
  describeDomesticAnimalsPresent: textOf(spot.describeDomesticAnimalsPresent),
  describePeoplePresent: textOf(spot.describePeoplePresent),
  privateEntry: spot.privateEntry ?? null,
  describePrivateEntry: textOf(spot.describePrivateEntry),
  instructions: textOf(spot.instructions),
});

export type DetailsForm = ReturnType<typeof detailsForm>;

/**
 * The comparison relies on detailsForm having put the type in upper case.
 */
export const isFullyFenced = ({ enclosureType }: Pick<DetailsForm, 'enclosureType'>) =>
  enclosureType === Enclosure.FullyFenced;

/** Texts that guests rely on. */
export const REQUIRED_TEXTS = [
  'describeDogsPresent',
  'describeDomesticAnimalsPresent',
  'describePeoplePresent',
  'instructions',
] as const;

export type Missing = (typeof REQUIRED_TEXTS)[number] | 'size' | 'address' | 'fenceHeight';

export const missingDetails = (form: DetailsForm, address: string): ReadonlySet<Missing> => {
  // A text of nothing but spaces or line breaks counts as missing.
  const missing = new Set<Missing>(REQUIRED_TEXTS.filter((field) => !form[field].trim()));
  // Both no size and a size of 0 fail this test.
  if (!acresOf(form.size)) missing.add('size');
  if (!address.trim()) missing.add('address');
  // A partly fenced spot may go without a height.
  if (isFullyFenced(form) && !form.fenceHeight) missing.add('fenceHeight');
  return missing;
};

/** The first section of the form that lacks an answer. */
export const openSection = (missing: ReadonlySet<Missing>) => {
  if (missing.has('size') || missing.has('fenceHeight')) return 'space';
  // Size and fence height were dealt with above, so what is left besides address and instructions
  // are the three descriptions of dogs, animals and people. An empty set would give "access", so
  // ask only when something is missing.
  const isOther = [...missing].some((field) => field !== 'address' && field !== 'instructions');
  return isOther ? 'others' : 'access';
};

/**
 * Gaps of "1" become true and anything else, null included, false. Without an enclosure type its
 * key is left out altogether instead of being sent as null.
 */
export const sentDetails = ({ size, enclosureType, gaps, ...answers }: DetailsForm) => ({
  ...answers,
  size: acresOf(size),
  gaps: gaps === '1',
  ...(enclosureType && { enclosureType: enclosureType.toLowerCase() }),
});
