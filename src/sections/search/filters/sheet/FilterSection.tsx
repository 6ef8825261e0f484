import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM1 } from '@/ui/text/variants';

interface FilterSectionProps extends PropsWithChildren {
  title?: string;
  /** Stands after the title. */
  info?: ReactNode;
  first?: boolean;
}

/** A part of the filter sheet, with a line between it and the one above. */
export const FilterSection = ({ title, info, first, children }: FilterSectionProps) => (
  <View style={[styles.section, !first && styles.further]}>
    {title && (
      <Row style={styles.title}>
        <SemiBoldM1 role="heading">{title}</SemiBoldM1>
        {info}
      </Row>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 16, paddingBottom: 24 },
  further: { paddingTop: 24, borderTopWidth: 1, borderTopColor: Palette.fogGray },
  title: { gap: 8 },
});
