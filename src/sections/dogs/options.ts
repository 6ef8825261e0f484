/*
 * Holds the choices offered for the details of a dog, as pairs of a label to show and a value to
 * store. The arrays are constants in the order in which they are to be offered. Those for gender
 * and levels take their values from the schema's enumerations, while the activities are plain
 * strings.
 */
import { EnergyLevel, Gender, SocializationLevel, TrainingLevel } from '@/data/schema/enumerations';
import type { PickerItem } from '@/platform/option-picker/types';

/**
 * Read-only, as the same arrays are shared by whoever imports them. The type checks that each
 * value belongs to `Value`, but not that all values are present: a new member of an enumeration
 * must be added to its list by hand.
 */
type Options<Value> = readonly PickerItem<Value>[];

export const GENDER_OPTIONS: Options<Gender> = [
  { label: 'Female', value: Gender.Female },
  { label: 'Male', value: Gender.Male },
];

export const ENERGY_LEVEL_OPTIONS: Options<EnergyLevel> = [
  { label: 'Low', value: EnergyLevel.Low },
  { label: 'Medium', value: EnergyLevel.Medium },
  { label: 'High', value: EnergyLevel.High },
];

/**
 * "None" is a level of its own here, unlike the null of `NOT_SELECTED`, which means that nothing
 * was chosen.
 */
export const TRAINING_LEVEL_OPTIONS: Options<TrainingLevel> = [
  { label: 'None', value: TrainingLevel.None },
  { label: 'Beginner', value: TrainingLevel.Beginner },
  { label: 'Intermediate', value: TrainingLevel.Intermediate },
  { label: 'Advanced', value: TrainingLevel.Advanced },
];

export const SOCIALIZATION_LEVEL_OPTIONS: Options<SocializationLevel> = [
  { label: 'None', value: SocializationLevel.None },
  { label: 'Basic', value: SocializationLevel.Basic },
  { label: 'Intermediate', value: SocializationLevel.Intermediate },
  { label: 'Advanced', value: SocializationLevel.Advanced },
];

/** Heads the lists of which several may be chosen, so that a wheel can stand at nothing. */
export const NOT_SELECTED: PickerItem<null> = { label: 'Not selected', value: null };

/**
 * The values are the labels in lower case. The type admits any string, so a misspelt value would
 * not be caught by the compiler.
 */
export const FAVORITE_ACTIVITIES_OPTIONS: Options<string | null> = [
  NOT_SELECTED,
  { label: 'Chase', value: 'chase' },
  { label: 'Be chased', value: 'be chased' },
  { label: 'Run', value: 'run' },
  { label: 'Wrestle', value: 'wrestle' },
  { label: 'Toy games', value: 'toy games' },
  { label: 'Fetch', value: 'fetch' },
  { label: 'Explore', value: 'explore' },
];
