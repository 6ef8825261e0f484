/*
 * Shows a range calendar and a form for day, time and length, both controlled by this page: they
 * get their values from its state and hand changes back through the setters. The two samples share
 * no state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { today } from '@/data/rules/days';
import { DateRangeCalendar } from '@/ui/calendars/DateRangeCalendar';
import { DateTimeForm } from '@/ui/calendars/DateTimeForm';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

/**
 * The value writes the hour as a decimal number in text, so half past nine is 9.5.
 */
const TIMES = [
  { label: '9:00 AM', value: '9' },
  { label: '9:30 AM', value: '9.5' },
];

/** The calendars of the kit. */
export const Page = () => {
  // Both ends start as null, which React renders as nothing, so the line below the calendar first
  // reads just "to".
  const [from, setFrom] = useState<string | null>(null);
  const [to, setTo] = useState<string | null>(null);
  const [day, setDay] = useState<string>();
  const [time, setTime] = useState<string | null>(null);
  const [length, setLength] = useState<number | null>(null);
  // The blocked day is the 28th of the current month, a day that every month has. This relies on
  // today() giving year, month and day in that order: from 2027-03-10 the first eight characters
  // are 2027-03-, which makes 2027-03-28.
  return (
    <View style={styles.page}>
      <SemiBoldM2>DateRangeCalendar</SemiBoldM2>
      <DateRangeCalendar startDate={from} endDate={to} setStartDate={setFrom} setEndDate={setTo} />
      <RegularP>
        {from} to {to}
      </RegularP>
      <SemiBoldM2>DateTimeForm</SemiBoldM2>
      <DateTimeForm
        startDate={day}
        setDate={setDay}
        timeOptions={TIMES}
        startTime={time}
        setStartTime={setTime}
        lengthOptions={[]}
        lengthVisiting={length}
        setLengthVisiting={setLength}
        unavailableDates={[`${today().slice(0, 8)}28`]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
});
