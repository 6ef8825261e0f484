/*
 * Draws one day as a radio button with its weekday and date, a dot if it is today and an arrow
 * below if it is chosen. `lookOf` turns the two flags for chosen and unavailable into three
 * colours, and the strike-through follows from availability alone.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { dayjs } from '@/data/rules/dayjs';
import type { Day } from '@/data/rules/days';
import { Palette, type PaletteName } from '@/palette';
import { MediumS1, SemiBoldP } from '@/ui/text/variants';

interface WeekDayProps {
  day: Day;
  isSelected: boolean;
  isUnavailable: boolean;
  isToday: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Holds names and not colours: the box is looked up in `Palette` on render, while the text
 * components take the names as they are.
 */
type Look = [box: PaletteName, weekday: PaletteName, date: PaletteName];

/**
 * Availability counts within both cases, so a chosen day without times doesn't get the green box
 * but `showWhite` with `lightGray` text.
 */
const lookOf = (isSelected: boolean, isUnavailable: boolean): Look => {
  if (isSelected)
    return isUnavailable ? ['showWhite', 'lightGray', 'lightGray'] : ['primaryGreen500', 'white', 'white'];
  return isUnavailable ? ['white', 'softGray', 'softGray'] : ['white', 'mediumGray', 'darkGray'];
};

/** Joins the chosen day with what is said of it below the line. */
const ArrowIcon = () => (
  <View style={styles.arrow}>
    <Svg width={16} height={9} viewBox="0 0 16 9">
      <Path d="M0 8.5 8 .5l8 8" fill={Palette.white} stroke={Palette.fogGray} />
      <Path d="M1 9h14" stroke={Palette.white} strokeWidth={2} />
    </Svg>
  </View>
);

/**
 * `isUnavailable` affects the look and `disabled` the press, so a struck day can still be chosen
 * unless the parent disables it too.
 */
export const WeekDay = ({ day, isSelected, isUnavailable, isToday, disabled, onPress }: WeekDayProps) => {
  const [box, weekday, date] = lookOf(isSelected, isUnavailable);
  // Is `false` for a day with times, which React Native accepts as an empty style.
  const strike = isUnavailable && styles.struck;
  return (
    <View style={styles.place}>
      <TouchableOpacity
        accessibilityRole="radio"
        aria-label={dayjs(day).format('dddd, MMMM D')}
        aria-checked={isSelected}
        disabled={disabled}
        onPress={onPress}
        style={[styles.cell, { backgroundColor: Palette[box] }]}
      >
        <MediumS1 color={weekday} style={strike}>
          {dayjs(day).format('dd')}
        </MediumS1>
        <SemiBoldP color={date} style={strike}>
          {dayjs(day).format('D')}
        </SemiBoldP>
        {isToday && (
          <View
            style={[styles.dot, { backgroundColor: isSelected ? Palette.white : Palette.primaryGreen500 }]}
          />
        )}
      </TouchableOpacity>
      {isSelected && <ArrowIcon />}
    </View>
  );
};

/**
 * The padding of 16 under the cell leaves room for the arrow, which is 9 high. Its `bottom` of -1
 * lets it cover the week's border, 1 wide, so these numbers have to change together.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', paddingBottom: 16 },
  cell: { alignSelf: 'stretch', alignItems: 'center', paddingTop: 4, paddingBottom: 10, borderRadius: 4 },
  struck: { textDecorationLine: 'line-through' },
  dot: { position: 'absolute', bottom: 5, width: 4, height: 4 },
  // Over the line under the week.
  arrow: { position: 'absolute', bottom: -1 },
});
