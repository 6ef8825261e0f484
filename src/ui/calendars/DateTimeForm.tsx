/*
 * Stacks a month calendar and two pickers, for the start time and the length, in a scrolling form.
 * It keeps no state: each choice goes straight to the owner, which passes back the day and the
 * options that fit it. Until there is a day, both pickers are disabled and ask for one.
 */
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type Day, today } from '@/data/rules/days';
import type { PickerItem } from '@/platform/option-picker/types';
import { PickerSelect } from '../pickers/PickerSelect';
import { calendarTheme } from '../styles/calendarTheme';
import { SemiBoldP } from '../text/variants';
import { MonthCalendar } from './MonthCalendar';

/**
 * The two value types are independent, so that times may be strings while lengths are numbers.
 */
interface DateTimeFormProps<Time, Length> {
  startDate?: Day | null;
  setDate: (day: Day) => void;
  timeOptions: readonly PickerItem<Time>[];
  startTime?: Time | null;
  setStartTime: (time: Time | null) => void;
  lengthOptions: readonly PickerItem<Length>[];
  lengthVisiting?: Length | null;
  setLengthVisiting: (length: Length | null) => void;
  unavailableDates?: readonly Day[];
  shadowEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The missing day is checked first, because before a day is chosen an empty list says nothing
 * about what is on offer. With a day, no options gives "No options available", and one or more
 * gives "Not selected".
 */
const placeholderOf = (startDate: Day | null | undefined, options: readonly unknown[]) => {
  if (!startDate) return 'Please select date';
  return options.length > 0 ? 'Not selected' : 'No options available';
};

/** Chooses a day, a start time and a length. Its owner works the times and lengths out from the day. */
export const DateTimeForm = <Time extends string | number, Length extends string | number>({
  startDate,
  setDate,
  timeOptions,
  startTime,
  setStartTime,
  lengthOptions,
  lengthVisiting,
  setLengthVisiting,
  unavailableDates = [],
  shadowEnabled = true,
  style,
}: DateTimeFormProps<Time, Length>) => {
  // The unavailable days are spread last and win: if the chosen day is among them, its mark is
  // `disabled` alone, without `selected`. A missing start date adds nothing.
  const marks = {
    ...(startDate && { [startDate]: { selected: true } }),
    ...Object.fromEntries(unavailableDates.map((day) => [day, { disabled: true }])),
  };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.form, style]}>
      <MonthCalendar
        current={startDate ?? today()}
        minDate={today()}
        markedDates={marks}
        onDayPress={({ dateString }) => {
          // The list is checked on the tap as well, so an unavailable day never gets to the owner,
          // however the calendar treats its mark.
          if (!unavailableDates.includes(dateString)) setDate(dateString);
        }}
        theme={calendarTheme({ shadowEnabled })}
      />
      <SemiBoldP style={styles.heading}>Start time</SemiBoldP>
      <PickerSelect
        aria-label="Start time"
        items={timeOptions}
        value={startTime}
        onChange={setStartTime}
        placeholder={placeholderOf(startDate, timeOptions)}
        disabled={!startDate}
      />
      <SemiBoldP style={styles.heading}>Length</SemiBoldP>
      <PickerSelect
        aria-label="Length"
        items={lengthOptions}
        value={lengthVisiting}
        onChange={setLengthVisiting}
        placeholder={placeholderOf(startDate, lengthOptions)}
        disabled={!startDate}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  form: { flexGrow: 1 },
  heading: { marginTop: 24, marginBottom: 16 },
});
