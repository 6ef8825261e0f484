/*
 * Shows the day of a visit as a small pill.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumS2 } from '@/ui/text/variants';
import { chatDateFormatter, chatReservationDateTimeFormatter } from '../chatDates';
import type { ChatReservation } from '../header/conversationOptions';

/** When the two will meet; today's visit with its time. */
export const VisitBadge = ({ reservation }: { reservation: ChatReservation }) => {
  // Counted in the spot's time zone: 05:00 UTC on March 11 is still March 10 in Los Angeles.
  const day = chatDateFormatter(reservation.date, reservation.spot?.timezone, true);
  // The formatter's word itself is compared. If its wording changes, this has to change with it,
  // or today's visits lose their time and their green.
  const isToday = day === 'Today';
  return (
    <Row margin={{ top: 8 }} style={[styles.pill, isToday && styles.today]}>
      <Icons.CalendarClockIcon size={12} color={isToday ? Palette.primaryGreen700 : Palette.deepGray} />
      <MediumS2 color={isToday ? 'primaryGreen700' : 'deepGray'} margin={{ left: 4 }}>
        {isToday ? chatReservationDateTimeFormatter(reservation) : day}
      </MediumS2>
    </Row>
  );
};

const styles = StyleSheet.create({
  pill: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 12, backgroundColor: Palette.showWhite },
  today: { backgroundColor: Palette.honeyDew },
});
