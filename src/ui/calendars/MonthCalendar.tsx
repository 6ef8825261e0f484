import { View } from 'react-native';
import Calendar, { type CalendarProps } from 'react-native-calendars/src/calendar';
import { locales } from 'xdate';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { pressedInARow } from '@/platform/early-presses';

/** The month calendar has its names of the days from this library. The week starts on Sunday. */
locales['']!.dayNamesShort = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

const renderArrow: CalendarProps['renderArrow'] = (direction) => (
  <View ref={pressedInARow} role="img" aria-label={direction === 'left' ? 'Previous month' : 'Next month'}>
    {direction === 'left' ? (
      <Icons.ChevronLeftIcon color={Palette.deepGray} />
    ) : (
      <Icons.ChevronRightIcon color={Palette.deepGray} />
    )}
  </View>
);

/** The month calendar as the app draws it: its months change by swiping and by arrows. */
export const MonthCalendar = (props: CalendarProps) => (
  <Calendar enableSwipeMonths renderArrow={renderArrow} {...props} />
);
