/*
 * Shows a strip of four days that starts at `selectedDay`, with arrows that move it by four days.
 * It holds no state: the first day in sight and the chosen days both belong to the owner, which
 * gets the new first day as a value but a change of the chosen days as a function. Each day is
 * drawn by `DayCell`, which gets its flags worked out here from today, the chosen days and the
 * unavailable ones.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { addDays, type Day, generateFourDays, isDayUnavailable, today } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '../buttons/IconButton';
import { pressedInARow } from '@/platform/early-presses';
import { Row } from '../layout/Row';
import { RegularS1, SemiBoldS1 } from '../text/variants';
import { DayCell } from './DayCell';

interface CalendarFrourDaysProps {
  /** The first of the four days in sight. */
  selectedDay: Day;
  /** Shows the four days from that one on. */
  onDayPress: (firstDay: Day) => void;
  /** The chosen days, in the order chosen. */
  availableDays: readonly Day[];
  /**
   * Gets a function from the old days to the new, so that the owner can apply it to its latest
   * list rather than to the one last drawn. The function returns a new array and leaves the old
   * one alone.
   */
  onSetAvailableDays: (change: (days: readonly Day[]) => Day[]) => void;
  /**
   * Struck through but still open to a tap. Only past days refuse one.
   */
  unavailableDays: readonly Day[];
  /** Greyed, because "Open now" is on. */
  disabled?: boolean;
  /** Turns "Open now" off, before a tap counts as usual. */
  disabledOpenNow?: () => void;
  /** Told that the days were changed last. */
  updateStateRef?: { current?: string | null };
}

/**
 * A day that is chosen again goes to the end: from [4, 5], tapping 4 gives [5], and tapping it
 * once more gives [5, 4].
 */
const toggled = (days: readonly Day[], tapped: Day) =>
  days.includes(tapped) ? days.filter((day) => day !== tapped) : [...days, tapped];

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
  const now = today();
  const days = generateFourDays(selectedDay);
  // No arrow leads back from a strip that starts today, since every earlier day is past.
  const startsToday = selectedDay === now;

  // `disabled` only greys the strip, so a tap still gets here. "Open now" has to go off before the
  // day is toggled, and the owner hears of the two in that order.
  const tap = (day: Day) => {
    if (disabled) disabledOpenNow?.();
    onSetAvailableDays((chosen) => toggled(chosen, day));
    if (updateStateRef) updateStateRef.current = 'dates';
  };

  return (
    <View>
      <Row self="stretch" content="space-between">
        <SemiBoldS1>Dates</SemiBoldS1>
        <Row>
          <IconButton
            ref={pressedInARow}
            aria-label="Earlier days"
            hitSlop={17}
            disabled={startsToday}
            onPress={() => onDayPress(addDays(selectedDay, -4))}
            style={styles.back}
          >
            <Icons.ArrowForwardIcon size={10} color={startsToday ? Palette.softGray : Palette.deepGray} />
          </IconButton>
          <RegularS1 align="center" style={styles.range}>
            {dayjs(selectedDay).format('MMM D')} - {dayjs(days[3]).format('D')}
          </RegularS1>
          <IconButton
            ref={pressedInARow}
            aria-label="Later days"
            hitSlop={17}
            onPress={() => onDayPress(addDays(selectedDay, 4))}
          >
            <Icons.ArrowForwardIcon size={10} color={Palette.deepGray} />
          </IconButton>
        </Row>
      </Row>
      <Row self="stretch" margin={{ top: 12 }} style={styles.days}>
        {days.map((day) => {
          // Days are strings such as "2027-05-02", with the year first and padded with zeros, so
          // comparing them as text compares them as dates.
          const isPast = day < now;
          return (
            <DayCell
              key={day}
              day={day}
              isToday={day === now}
              isPast={isPast}
              isUnavailable={isPast || isDayUnavailable(day, unavailableDays)}
              isChosen={availableDays.includes(day)}
              greyed={disabled}
              onPress={() => tap(day)}
            />
          );
        })}
      </Row>
    </View>
  );
};

/**
 * The back arrow is the forward icon turned by half a circle. The least width of the range keeps
 * the arrows from shifting as its text gets shorter or longer.
 */
const styles = StyleSheet.create({
  back: { transform: [{ rotate: '180deg' }] },
  range: { minWidth: 88 },
  days: { gap: 8 },
});
