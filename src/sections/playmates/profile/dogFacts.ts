/*
 * Turns the fields of a dog into the texts its profile shows. Missing values are dropped by
 * yielding an empty list in their place, so the results hold only what can be drawn, in a fixed
 * order. Neutered is the exception to dropping falsy values: false is an answer of its own and
 * reads "Intact".
 */
import type { KnownPlaymate } from '@/data/operations/dogs/playmates';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { spotCityState } from '@/data/rules/spots/spots';
import { capitalizeFirstLetter } from '@/ui/text/capitals';

/**
 * Asking only for the fields in use lets the tests pass small objects instead of a whole dog.
 */
type Fields<Name extends keyof KnownPlaymate> = Pick<KnownPlaymate, Name>;

/** "Seattle, WA • 2.4 mi away", of which each part may be missing. */
export const placeLine = ({ owner, distanceFrom }: Fields<'owner' | 'distanceFrom'>) =>
  (owner?.city ? `${spotCityState(owner)} • ` : '') + (distanceFrom ? `${distanceFrom} mi away` : '');

type Trait = 'socializationLevel' | 'energyLevel' | 'trainingLevel' | 'playstyleComment' | 'reactiveComment';

/**
 * The order here is the order on the page. The titles also serve as React keys there, so they must
 * differ.
 */
const TRAITS: { title: string; field: Trait }[] = [
  { title: 'Socialization', field: 'socializationLevel' },
  { title: 'Energy', field: 'energyLevel' },
  { title: 'Training', field: 'trainingLevel' },
  { title: 'Play style', field: 'playstyleComment' },
  { title: 'Reactvity', field: 'reactiveComment' },
];

/** What is known of the dog's personality. */
export const traitsOf = (dog: Fields<Trait>) =>
  TRAITS.flatMap(({ title, field }) => {
    const value = dog[field];
    // An empty comment is dropped like a missing one.
    return value ? { title, text: capitalizeFirstLetter(value) } : [];
  });

/**
 * Counts full years, so 11 months give 0, which is falsy and becomes "<1". A future day would give
 * a negative number; basicFacts rules that out before calling.
 */
const yearsSince = (day: string, today: Dayjs) => today.diff(dayjs(day), 'year') || '<1';

/** The chips under "Basic info". */
export const basicFacts = (
  {
    breeds,
    weight,
    birthAt,
    gender,
    neutered,
  }: Fields<'breeds' | 'weight' | 'birthAt' | 'gender' | 'neutered'>,
  today = dayjs(),
) => [
  ...(breeds?.length ? [`🐕 ${breeds.join(', ')}`] : []),
  ...(weight ? [`⚖\uFE0F ${weight} lbs`] : []),
  ...(birthAt && today.isAfter(birthAt) ? [`🎂 ${yearsSince(birthAt, today)}yo`] : []),
  ...(gender ? [`🐾 ${capitalizeFirstLetter(gender)}`] : []),
  ...(typeof neutered === 'boolean' ? [`✂\uFE0F ${neutered ? 'Spayed/neutered' : 'Intact'}`] : []),
];
