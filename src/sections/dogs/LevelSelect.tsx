/*
 * One select for any of a dog's three levels. `level` picks the label, the options and the value
 * to show from `form`; the choice goes back to the caller, who holds the form.
 */
import type { EnergyLevel, SocializationLevel, TrainingLevel } from '@/data/schema/enumerations';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { ENERGY_LEVEL_OPTIONS, SOCIALIZATION_LEVEL_OPTIONS, TRAINING_LEVEL_OPTIONS } from './options';

/**
 * Has the same keys as `DogLevels`, so a new level needs an entry in both.
 */
const LEVELS = {
  energyLevel: { label: 'Energy level', items: ENERGY_LEVEL_OPTIONS },
  trainingLevel: { label: 'Training level', items: TRAINING_LEVEL_OPTIONS },
  socializationLevel: { label: 'Socialization level', items: SOCIALIZATION_LEVEL_OPTIONS },
};

export interface DogLevels {
  energyLevel: EnergyLevel | null;
  trainingLevel: TrainingLevel | null;
  socializationLevel: SocializationLevel | null;
}

interface LevelSelectProps {
  level: keyof DogLevels;
  form: DogLevels;
  /**
   * Gets only the changed key, such as `{ trainingLevel: value }`, to be merged into the form.
   */
  change: (level: Partial<DogLevels>) => void;
  error?: boolean;
}

export const LevelSelect = ({ level, form, change, error }: LevelSelectProps) => (
  <LabeledSelect<string>
    {...LEVELS[level]}
    placeholder="Not selected"
    value={form[level]}
    onChange={(value) => change({ [level]: value })}
    error={error}
  />
);
