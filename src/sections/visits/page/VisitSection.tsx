import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PageTitle } from '@/ui/text/PageTitle';

/** A part of the visit's page under its title. */
export const VisitSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: 16 }}>
    <PageTitle>{title}</PageTitle>
    {children}
  </View>
);
