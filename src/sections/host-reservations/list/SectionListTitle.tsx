/*
 * Draws the heading of one section: its title and, depending on the section's flags, a line about
 * earnings. Sections that stand for a day carry neither `past` nor `period`, so they show the
 * title alone.
 */
import { StyleSheet, View } from 'react-native';
import { currencyFormat } from '@/data/rules/money';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumM2, RegularP, SemiBoldP } from '@/ui/text/variants';
import type { ReservationSection } from './reservationSections';

/** Over a part of a host's reservations. */
export const SectionListTitle = ({ section }: { section: Omit<ReservationSection<unknown>, 'data'> }) => {
  // `noEarnings` hides the line of a `past` section but has no bearing on a `period` one. A total
  // of null isn't taken for unknown: it goes to currencyFormat as a number would.
  const { title, past, period, noEarnings, totalEarnings } = section;
  // Not known yet, which isn't nothing.
  const earned = totalEarnings === undefined ? '…' : currencyFormat(totalEarnings);
  return (
    <View style={styles.heading}>
      <MediumM2 role="heading">{title}</MediumM2>
      {past && !noEarnings && (
        <Row self="stretch" content="space-between" style={styles.earnings}>
          <RegularP flex={1}>Your total Fennock earnings</RegularP>
          <SemiBoldP>{earned}</SemiBoldP>
        </Row>
      )}
      {period && (
        <RegularP>
          You earned <SemiBoldP>{earned}</SemiBoldP> in that period
        </RegularP>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { gap: 8, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: Palette.white },
  earnings: { gap: 16 },
});
