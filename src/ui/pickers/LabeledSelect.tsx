import { Labeled } from '../fields/Labeled';
import { PickerSelect, type PickerSelectProps } from './PickerSelect';

type LabeledSelectProps<Value> = Omit<PickerSelectProps<Value>, 'label'> & { label: string };

/** A picker under its label, which is its name for screen readers too. */
export const LabeledSelect = <Value extends string | number | boolean>({
  label,
  ...picker
}: LabeledSelectProps<Value>) => (
  <Labeled label={label}>
    <PickerSelect aria-label={label} {...picker} />
  </Labeled>
);
