/*
 * Builds the month calendar's theme from the app's palette, fonts and shadow. `calendarTheme` puts
 * the few things that may differ between calendars beside the fixed styles below it. Those
 * constants are read when it is called, so it must not be called before this module has loaded.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { Fonts } from '../text/fonts';
import { type ColorName, colorOf } from './colors';
import { shadow } from './shadows';

/**
 * Each part may be left out, but the object itself has no default: a caller without wishes passes
 * `{}`.
 */
interface CalendarLook {
  shadowEnabled?: boolean;
  todayText?: ColorName;
  todayBackground?: ColorName;
}

/** The look of the month calendar, for the `theme` of react-native-calendars. */
export const calendarTheme = ({
  shadowEnabled = true,
  todayText = 'primaryGreen500',
  todayBackground = 'showWhite',
}: CalendarLook) => {
  // Needed twice, as the period sheet's own `todayText` entry takes the place of the library's.
  const todayTextColor = colorOf(todayText);
  return {
    todayTextColor,
    textDisabledColor: Palette.softGray,
    selectedDayTextColor: Palette.white,
    // Each entry of these sheets replaces the library's entry of that name whole.
    'stylesheet.calendar.main': { container: shadowEnabled ? monthCard : { padding: 0 }, week },
    'stylesheet.calendar.header': header,
    'stylesheet.day.basic': {
      base: dayCell,
      text: dayNumber,
      today: { backgroundColor: colorOf(todayBackground), borderRadius: 4 },
      selected: { backgroundColor: Palette.primaryGreen500, borderRadius: 4 },
    },
    'stylesheet.day.period': {
      base: { ...dayCell, borderRadius: 4 },
      // The library adds 5 above marked days. This brings their numbers back in line and the dot into the cell.
      text: { ...dayNumber, marginTop: -4 },
      today: { borderRadius: 4 },
      todayText: { color: todayTextColor },
      fillers: { position: 'absolute', left: 0, right: 0, height: 32 },
      leftFiller: { display: 'none' },
      rightFiller: { display: 'none' },
    },
  };
};

/**
 * Used only with `shadowEnabled`. Without it the background, the rounded corners and the margin go
 * as well.
 */
const monthCard: ViewStyle = {
  backgroundColor: Palette.white,
  paddingHorizontal: 12,
  paddingBottom: 16,
  borderRadius: 4,
  margin: 5,
  zIndex: 1,
  ...shadow(0.15, 5, 5),
};

const week: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-around',
  alignItems: 'center',
  marginVertical: 8,
  borderRadius: 4,
};

/**
 * The `fillers` of the period sheet have the same height, so that the band behind a marked range
 * is as high as its days. Change both together.
 */
const dayCell: ViewStyle = { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' };

/**
 * Both day sheets build on this, but the period one sets its own `marginTop`, so a change to that
 * value here reaches only the basic days.
 */
const dayNumber: TextStyle = {
  fontFamily: Fonts.Medium,
  color: Palette.deepGray,
  fontSize: 14,
  lineHeight: 24,
  marginTop: 2,
};

/**
 * The `week` in here is the row of weekday names, not the constant above, which lays out a row of
 * days. `flex: 1` gives each name an equal share of it.
 */
const header: Record<string, TextStyle> = {
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: 24,
    marginBottom: 21,
  },
  monthText: { fontFamily: Fonts.Medium, fontSize: 16, lineHeight: 24, color: Palette.deepGray },
  arrow: { paddingHorizontal: 12 },
  week: { flexDirection: 'row', justifyContent: 'space-around', alignItems: 'center', marginBottom: 5 },
  dayHeader: {
    flex: 1,
    textAlign: 'center',
    fontFamily: Fonts.SemiBold,
    fontSize: 12,
    lineHeight: 16,
    color: Palette.mediumGray,
  },
};
