/*
 * Types the playmates screens and the separate onboarding list, whose routes can all be opened
 * without parameters.
 */
import type { KnownPlaymate } from '@/data/operations/dogs/playmates';
import type { Params } from './params';

export type PlaymatesParams = {
  PlaymatesStart: Params;
  PlaymatesMatching: Params<{ dog_id?: string; match?: string; playmate_dog_id?: string }>;
  DogProfile: Params<{ dog: KnownPlaymate }>;
  DogsPhotosList: Params<{ images: readonly string[]; dogName?: string | null }>;
};

export type PlaymatesOnboardingParams = {
  AddDogInfo: Params;
  AddDogPhotos: Params<{ dogId?: string }>;
  PlaymatesRules: Params;
};
