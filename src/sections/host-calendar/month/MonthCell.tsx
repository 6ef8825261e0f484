/*
 * Draws one date of the month grid with its number, a mark if it is blocked, and the counts of
 * reservations and blocks. Two tests shape it: isBlockedDay decides the background, the icon and
 * the block count, and isWholeDayBlocked decides the color of the number and whether today gets
 * its circle. Dates before today can't be pressed.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isWholeDayBlocked } from '@/data/rules/bookings/calendarBlocks';
import { dayjs } from '@/data/rules/dayjs';
import { type Day, isSameMonth } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { MediumS2 } from '@/ui/text/variants';
import type { CalendarBlock } from '../blockDays';
import { isBlockedDay } from '../dayEvents';
import { EventItem } from './EventItem';

interface MonthCellProps {
  day: Day;
  today: Day;
  /** The first day of the month on show. */
  startDate: Day;
  blocks: readonly CalendarBlock[];
  reservationCount: number;
  onPress: (day: Day) => void;
}

/**
 * The order matters: white is readable only on today's green circle, and a whole blocked day has
 * no circle, so that case has to come before today's. Dates of other months are the palest.
 */
const numberColor = (day: Day, startDate: Day, isToday: boolean, isWholeDay: boolean) => {
  if (isWholeDay) return 'mediumGray';
  if (isToday) return 'white';
  return isSameMonth(day, startDate) ? 'deepGray' : 'lightGray';
};

export const MonthCell = ({ day, today, startDate, blocks, reservationCount, onPress }: MonthCellProps) => {
  const isToday = day === today;
  const isWholeDay = blocks.some(isWholeDayBlocked);
  const isBlocked = isBlockedDay(blocks, day);
  // The icon takes the place of the count on a blocked day, and dates before the month on show
  // count as 0. Neither case holds back the reservations.
  const blockCount = isBlocked || day < startDate ? 0 : blocks.length;
  // Parts that don't apply are false and are filtered out before joining, so a day with two visits
  // and no blocks reads as its date followed by "visits: 2".
  const label = [
    dayjs(day).format('dddd, MMMM D'),
    isBlocked && 'blocked',
    reservationCount > 0 && `visits: ${reservationCount}`,
    blockCount > 0 && `blocks: ${blockCount}`,
  ];

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label.filter(Boolean).join(', ')}
      disabled={day < today}
      onPress={() => onPress(day)}
      style={[styles.cell, isBlocked && styles.blocked]}
    >
      <View style={[styles.number, isToday && !isWholeDay && styles.today]}>
        <MediumS2 color={numberColor(day, startDate, isToday, isWholeDay)}>{Number(day.slice(-2))}</MediumS2>
      </View>
      {isBlocked && <Icons.CalendarBlockIcon size={16} color={Palette.lightGray} />}
      <EventItem type="reservation" count={reservationCount} />
      <EventItem type="block" count={blockCount} />
    </TouchableOpacity>
  );
};

/**
 * The number's box is 20 by 20 with a radius of 10, which makes today's background a circle.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    height: 100,
    padding: 4,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.fogGray,
  },
  blocked: { backgroundColor: Palette.showWhite },
  number: { alignItems: 'center', justifyContent: 'center', width: 20, height: 20, borderRadius: 10 },
  today: { backgroundColor: Palette.primaryGreen500 },
});
