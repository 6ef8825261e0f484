import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { generateFourDays, isDayUnavailable } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { RegularS1, SemiBoldS1 } from '../text/variants';
import { DayCell } from './DayCell';

interface CalendarFrourDaysProps {
  /** The first of the four days in sight. */
  selectedDay: Dayjs;
  /** Shows the four days from that one on. */
  onDayPress: (firstDay: Dayjs) => void;
  /** The chosen days, in the order chosen. */
  availableDays: readonly Dayjs[];
  onSetAvailableDays: (change: (days: readonly Dayjs[]) => Dayjs[]) => void;
  /** As "YYYY-MM-DD". */
  unavailableDays: readonly string[];
  /** Greyed, because "Open now" is on. */
  disabled?: boolean;
  /** Turns "Open now" off, before a tap counts as usual. */
  disabledOpenNow?: () => void;
  /** Told that the days were changed last. */
  updateStateRef?: { current?: string | null };
}

const toggled = (days: readonly Dayjs[], tapped: Dayjs) => {
  const others = days.filter((day) => !day.isSame(tapped, 'day'));
  return others.length < days.length ? others : [...days, tapped];
};

/** Any number of days to choose, four of them in sight. */
export const CalendarFrourDays = ({
  selectedDay,
  onDayPress,
  availableDays,
  onSetAvailableDays,
  unavailableDays,
  disabled = false,
  disabledOpenNow,
  updateStateRef,
}: CalendarFrourDaysProps) => {
  const today = dayjs();
  const days = generateFourDays(selectedDay);
  const startsToday = selectedDay.isSame(today, 'day');

  const tap = (day: Dayjs) => {
    if (disabled) disabledOpenNow?.();
    onSetAvailableDays((chosen) => toggled(chosen, day));
    if (updateStateRef) updateStateRef.current = 'dates';
  };

  return (
    <View>
      <Row self="stretch" content="space-between">
        <SemiBoldS1>Dates</SemiBoldS1>
        <Row>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Earlier days"
            hitSlop={17}
            disabled={startsToday}
            onPress={() => onDayPress(selectedDay.subtract(4, 'day'))}
            style={styles.back}
          >
            <Icons.ArrowForwardIcon size={10} color={startsToday ? Palette.softGray : Palette.deepGray} />
          </TouchableOpacity>
          <RegularS1 align="center" style={styles.range}>
            {selectedDay.format('MMM D')} - {days[3]!.format('D')}
          </RegularS1>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Later days"
            hitSlop={17}
            onPress={() => onDayPress(selectedDay.add(4, 'day'))}
          >
            <Icons.ArrowForwardIcon size={10} color={Palette.deepGray} />
          </TouchableOpacity>
        </Row>
      </Row>
      <Row self="stretch" margin={{ top: 12 }} style={styles.days}>
        {days.map((day) => {
          const isPast = day.isBefore(today, 'day');
          return (
            <DayCell
              key={day.format('YYYY-MM-DD')}
              day={day}
              isToday={day.isSame(today, 'day')}
              isPast={isPast}
              isUnavailable={isPast || isDayUnavailable(day, unavailableDays)}
              isChosen={availableDays.some((chosen) => chosen.isSame(day, 'day'))}
              greyed={disabled}
              onPress={() => tap(day)}
            />
          );
        })}
      </Row>
    </View>
  );
};

const styles = StyleSheet.create({
  back: { transform: [{ rotate: '180deg' }] },
  range: { minWidth: 88 },
  days: { gap: 8 },
});
