/*
 * Lays out one price line, label left and amount right, in the text variant that the caller
 * chooses.
 */
import { StyleSheet } from 'react-native';
import { Row } from '@/ui/layout/Row';
import type { RegularP } from '@/ui/text/variants';
import type { PriceLine } from './breakdowns';

export const PriceRow = ({ label, amount, Text }: PriceLine & { Text: typeof RegularP }) => (
  <Row self="stretch" items="flex-start" content="space-between" style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text align="right" style={styles.amount}>
      {amount}
    </Text>
  </Row>
);

/**
 * A long label gives way and wraps, while the amount keeps its full width.
 */
const styles = StyleSheet.create({
  row: { gap: 16 },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
});
