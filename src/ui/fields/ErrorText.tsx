/*
 * Renders its text only while `show` is true, and falls back to the message for a missing value
 * when no `text` is given.
 */
import { StyleSheet } from 'react-native';
import { RegularS1 } from '../text/variants';

interface ErrorTextProps {
  show?: boolean;
  text?: string;
}

/** The red line under a field. */
export const ErrorText = ({ show, text = 'This field is required.' }: ErrorTextProps) =>
  show && (
    <RegularS1 color="alertError500" style={styles.line}>
      {text}
    </RegularS1>
  );

const styles = StyleSheet.create({
  line: { flexShrink: 1, marginTop: 4 },
});
