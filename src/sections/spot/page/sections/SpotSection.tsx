import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { PageTitle } from '@/ui/text/PageTitle';

interface SpotSectionProps {
  title: string;
  /** Without the thin line that parts it from the next one. */
  open?: boolean;
  children: ReactNode;
}

/** A part of the spot's page under its title. */
export const SpotSection = ({ title, open = false, children }: SpotSectionProps) => (
  <View style={[styles.section, !open && styles.closed]}>
    <PageTitle margin={{ bottom: 24 }}>{title}</PageTitle>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingVertical: 32 },
  closed: { borderBottomWidth: 1, borderColor: Palette.fogGray },
});
