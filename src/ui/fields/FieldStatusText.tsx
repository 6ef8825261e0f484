/*
 * Shows a line only when there is text: a status alone brings nothing, and a text without a status
 * keeps the default colour.
 */
import { StyleSheet } from 'react-native';
import { RegularS1 } from '../text/variants';

export type FieldStatus = 'success' | 'warning' | 'error';

/**
 * Needs a colour for each `FieldStatus`, or the lookup below no longer compiles.
 */
const STATUS_COLORS = {
  success: 'alertSuccess500',
  warning: 'alertWarning500',
  error: 'alertError500',
} as const;

interface FieldStatusTextProps {
  text?: string | null;
  status?: FieldStatus | null;
}

/** The line under a field, in the colour of the field's status. */
export const FieldStatusText = ({ text, status }: FieldStatusTextProps) =>
  text ? (
    <RegularS1 color={status ? STATUS_COLORS[status] : undefined} style={styles.line}>
      {text}
    </RegularS1>
  ) : null;

const styles = StyleSheet.create({
  line: { flexShrink: 1, marginTop: 4 },
});
