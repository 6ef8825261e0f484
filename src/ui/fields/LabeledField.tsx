import { Field, type FieldProps } from './Field';
import { Labeled } from './Labeled';

/** A field under its label, which is its name for screen readers too. */
export const LabeledField = ({ label, ...field }: FieldProps & { label: string }) => (
  <Labeled label={label}>
    <Field aria-label={label} {...field} />
  </Labeled>
);
