import { View } from 'react-native';
import { Field, type FieldProps } from './Field';
import { FieldLabel } from './FieldLabel';

/** A field under its label, which is its name for screen readers too. */
export const LabeledField = ({ label, ...field }: FieldProps & { label: string }) => (
  <View>
    <FieldLabel>{label}</FieldLabel>
    <Field aria-label={label} {...field} />
  </View>
);
