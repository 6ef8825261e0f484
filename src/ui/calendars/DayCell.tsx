/*
 * Draws one day of the strip as a checkbox: a dot for today, the weekday, the date and a check
 * mark. It decides nothing about the day itself, but turns the flags it is given into colours, a
 * strike and whether it can be pressed.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import type { Day } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette, type PaletteName } from '@/palette';
import { MediumS1, SemiBoldP } from '../text/variants';

interface DayCellProps {
  day: Day;
  isToday: boolean;
  isPast: boolean;
  /**
   * Strikes the texts through and changes their colours, but doesn't stop a tap; `isPast` alone
   * does that.
   */
  isUnavailable: boolean;
  isChosen: boolean;
  /**
   * Overrides the colours of the two texts only. Background, border and check mark still show
   * whether the day is chosen.
   */
  greyed: boolean;
  onPress: () => void;
}

interface Look {
  weekday: PaletteName;
  date: PaletteName;
  background: PaletteName;
  border: PaletteName;
}

/**
 * A chosen day keeps its green border even when it is unavailable, so the choice stays visible and
 * can be found and taken back; only its texts and background fade.
 */
const lookOf = (isChosen: boolean, isUnavailable: boolean): Look => {
  if (isChosen)
    return isUnavailable
      ? { weekday: 'lightGray', date: 'lightGray', background: 'showWhite', border: 'primaryGreen500' }
      : {
          weekday: 'primaryGreen700',
          date: 'primaryGreen700',
          background: 'honeyDew',
          border: 'primaryGreen500',
        };
  return {
    weekday: isUnavailable ? 'darkGray' : 'mediumGray',
    date: 'darkGray',
    background: 'white',
    border: 'fogGray',
  };
};

/** A day of the strip, which may be chosen. */
export const DayCell = ({ day, isToday, isPast, isUnavailable, isChosen, greyed, onPress }: DayCellProps) => {
  const look = lookOf(isChosen, isUnavailable);
  const strike = isUnavailable && styles.struck;
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-label={dayjs(day).format('dddd, MMMM D')}
      aria-checked={isChosen}
      disabled={isPast}
      onPress={onPress}
      style={[styles.cell, { backgroundColor: Palette[look.background], borderColor: Palette[look.border] }]}
    >
      <View
        style={[
          styles.dot,
          isToday && { backgroundColor: isChosen ? Palette.white : Palette.primaryGreen500 },
        ]}
      />
      <MediumS1 color={greyed ? 'softGray' : look.weekday} style={strike}>
        {dayjs(day).format('dd')}
      </MediumS1>
      <SemiBoldP color={greyed ? 'softGray' : look.date} style={strike}>
        {dayjs(day).format('D')}
      </SemiBoldP>
      <View style={styles.check}>
        {isChosen && <Icons.CheckIcon size={16} color={Palette.primaryGreen500} />}
      </View>
    </TouchableOpacity>
  );
};

/**
 * The dot and the check mark's box take up their room even when nothing shows in them, so the
 * texts of neighbouring cells stay level and a cell doesn't grow when it is chosen.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', paddingVertical: 6, borderWidth: 1, borderRadius: 8 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  struck: { textDecorationLine: 'line-through' },
  check: { height: 16 },
});
