import { View } from 'react-native';
import Calendar, { type CalendarProps } from 'react-native-calendars/src/calendar';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import './dayNames';

const renderArrow: CalendarProps['renderArrow'] = (direction) => (
  <View role="img" aria-label={direction === 'left' ? 'Previous month' : 'Next month'}>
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
