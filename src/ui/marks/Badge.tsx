/*
 * Renders a short label as a pill placed absolutely in its parent, or nothing when `show` is
 * false. Each word of the text gets a capital, so "new place" reads "New Place".
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { MediumS1 } from '../text/variants';

interface BadgeProps {
  text: string;
  onPress?: () => void;
  show?: boolean;
  narrow?: boolean;
  /**
   * Replaces the default as a whole: `{ right: 8 }` alone leaves the pill without a `top`.
   */
  position?: Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'>;
}

/** A green pill that lies over its parent. */
export const Badge = ({ text, onPress, show = true, narrow, position = { top: 16, left: 8 } }: BadgeProps) =>
  show && (
    <Row onPress={onPress} hitSlop={10} style={[styles.pill, narrow ? styles.narrow : styles.wide, position]}>
      <MediumS1 color="white" style={styles.text}>
        {text}
      </MediumS1>
    </Row>
  );

const styles = StyleSheet.create({
  pill: { position: 'absolute', zIndex: 2, borderRadius: 100, backgroundColor: Palette.primaryGreen500 },
  narrow: { paddingHorizontal: 12 },
  wide: { paddingVertical: 4, paddingHorizontal: 16 },
  text: { textTransform: 'capitalize' },
});
