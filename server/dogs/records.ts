/** What its owner changes through `updateDog`. Enumerated answers hold the schema's values, dates are days. */
export interface DogProfile {
  name: string;
  about: string | null;
  birthAt: string | null;
  /** Pounds. */
  weight: number | null;
  neutered: boolean | null;
  gender: string | null;
  breeds: string[];
  favoriteActivities: string[];
  hideFromPlaymates: boolean;
  currentlyFleaPreventative: boolean | null;
  bordatellaNextDueAt: string | null;
  dhppNextDueAt: string | null;
  leptospirosisNextDueAt: string | null;
  rabiesNextDueAt: string | null;
  dominancePreference: string | null;
  energyLevel: string | null;
  socializationLevel: string | null;
  trainingLevel: string | null;
  playstyleComment: string | null;
  reactiveComment: string | null;
}

export interface DogRecord extends DogProfile {
  id: string;
  ownerId: string;
  /** In their order. */
  photos: { id: string; image: string; createdAt: string }[];
  /** Vaccination papers and the like, in their order. */
  files: { id: string; uploadedFile: string; createdAt: string }[];
  /** The candidates in the order in which the first page dealt them; the other pages are cut from it. */
  deck: string[];
  /** The dogs that it was shown, by their ids: true for a like. */
  swipes: Record<string, boolean>;
}
