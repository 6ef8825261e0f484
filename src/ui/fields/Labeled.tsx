import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { FieldLabel } from './FieldLabel';

/** Anything to fill in, under its label. */
export const Labeled = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View>
    <FieldLabel>{label}</FieldLabel>
    {children}
  </View>
);
