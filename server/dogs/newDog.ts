import type { DogRecord } from './records';

/** A dog as it begins, with what is already known of it. */
export const newDog = (
  known: Pick<DogRecord, 'id' | 'ownerId' | 'name'> & Partial<DogRecord>,
): DogRecord => ({
  about: null,
  birthAt: null,
  weight: null,
  neutered: null,
  gender: null,
  breeds: [],
  favoriteActivities: [],
  hideFromPlaymates: false,
  currentlyFleaPreventative: null,
  bordatellaNextDueAt: null,
  dhppNextDueAt: null,
  leptospirosisNextDueAt: null,
  rabiesNextDueAt: null,
  dominancePreference: null,
  energyLevel: null,
  socializationLevel: null,
  trainingLevel: null,
  playstyleComment: null,
  reactiveComment: null,
  photos: [],
  files: [],
  deck: [],
  swipes: {},
  ...known,
});
