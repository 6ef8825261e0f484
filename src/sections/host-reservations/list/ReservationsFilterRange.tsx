/*
 * Shows the chosen range of days as a chip, or nothing while the range has no start. Pressing the
 * label calls the parent's `onPress`, and pressing the cross hands ANY_DAY to `setRange`. The
 * parent holds the range, and the chip goes away once the cleared range comes back as a prop.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { ANY_DAY, type DayRange } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumS1 } from '@/ui/text/variants';
import { rangeLabel } from './reservationFilter';

interface ReservationsFilterRangeProps {
  /**
   * `from` alone decides whether the chip shows. A range with a start but no end still counts, and
   * rangeLabel words it as a single day.
   */
  range: DayRange;
  setRange: (range: DayRange) => void;
  onPress: () => void;
}

/** The days that the list is narrowed to. */
export const ReservationsFilterRange = ({ range, setRange, onPress }: ReservationsFilterRangeProps) =>
  range.from && (
    <Row style={styles.chip}>
      <Row onPress={onPress} style={styles.label}>
        <Icons.CalendarOutlineIcon size={20} color={Palette.deepGray} />
        <MediumS1 style={styles.text}>{rangeLabel(range)}</MediumS1>
      </Row>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Clear the date range"
        onPress={() => setRange(ANY_DAY)}
        style={styles.clear}
      >
        <Icons.CloseOutlineIcon size={12} color={Palette.deepGray} />
      </TouchableOpacity>
    </Row>
  );

const styles = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    marginHorizontal: 16,
    marginBottom: 8,
    paddingLeft: 16,
    borderRadius: 22,
    backgroundColor: Palette.showWhite,
  },
  label: { flexShrink: 1, gap: 8, minHeight: 44 },
  text: { flexShrink: 1 },
  clear: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
