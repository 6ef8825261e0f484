import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { Margin } from '../styles/margins';
import { MediumS2 } from '../text/variants';

interface FieldErrorStatusProps {
  text?: string | null;
  margin?: Margin;
  style?: StyleProp<TextStyle>;
}

/** A small red line, for errors that belong to more than one field. */
export const FieldErrorStatus = ({ text, margin, style }: FieldErrorStatusProps) =>
  text ? (
    <MediumS2 color="alertError500" margin={margin} style={[styles.line, style]}>
      {text}
    </MediumS2>
  ) : null;

const styles = StyleSheet.create({
  line: { flexShrink: 1 },
});
