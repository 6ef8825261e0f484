/*
 * Collects dates, times and the open now switch in local state, and hands all three to
 * `onSearchPress` at once. Open now and chosen days or times exclude each other: the switch
 * empties both lists, and greys both pickers while it is on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { today } from '@/data/rules/days';
import { Button } from '@/ui/buttons/Button';
import { CalendarFrourDays } from '@/ui/calendars/CalendarFrourDays';
import { DayTimePicker } from '@/ui/calendars/DayTimePicker';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Row } from '@/ui/layout/Row';
import { RegularS2, SemiBoldS1 } from '@/ui/text/variants';
import type { SearchFilter } from '../searchFilter';

export type Availability = Required<Pick<SearchFilter, 'availableDates' | 'availableTimes' | 'openNow'>>;

interface QuickSearchFormProps {
  searchFilter: SearchFilter;
  onSearchPress: (availability: Availability) => void;
}

/** When the guest wants to visit. It works on copies, which reach the search only with the button. */
export const QuickSearchForm = ({ searchFilter, onSearchPress }: QuickSearchFormProps) => {
  // The filter is read at mount only. A later `searchFilter` doesn't change these copies, so the
  // parent has to remount the form with another key to start it afresh.
  const [dates, setDates] = useState(searchFilter.availableDates ?? []);
  const [times, setTimes] = useState(searchFilter.availableTimes ?? []);
  const [openNow, setOpenNow] = useState(searchFilter.openNow ?? false);
  // The first chosen date, else today. Moving to another day later leaves the chosen dates alone.
  const [firstDay, setFirstDay] = useState(() => dates[0] ?? today());

  // Switching off returns early and brings nothing back: dates and times chosen before open now
  // stay empty.
  const switchOpenNow = (on: boolean) => {
    setOpenNow(on);
    if (!on) return;
    setDates([]);
    setTimes([]);
  };
  // Spread into both pickers, so either can switch open now off through the callback.
  const greyed = { disabled: openNow, disabledOpenNow: () => setOpenNow(false) };

  return (
    <View style={styles.form}>
      <Row self="stretch" content="space-between">
        <View style={styles.openNow}>
          <SemiBoldS1>Open now</SemiBoldS1>
          <RegularS2 color="mediumGray">Spots with availability in the next hour</RegularS2>
        </View>
        <ColoredSwitch aria-label="Open now" value={openNow} onChange={switchOpenNow} />
      </Row>
      <CalendarFrourDays
        selectedDay={firstDay}
        onDayPress={setFirstDay}
        availableDays={dates}
        onSetAvailableDays={setDates}
        unavailableDays={NONE}
        {...greyed}
      />
      <View>
        <SemiBoldS1 margin={{ bottom: 12 }}>Times of day</SemiBoldS1>
        <DayTimePicker withoutIcon dayTimes={times} onDayTypePress={setTimes} {...greyed} />
      </View>
      <Button
        title="Search"
        onPress={() => onSearchPress({ availableDates: dates, availableTimes: times, openNow })}
      />
    </View>
  );
};

/**
 * One array for all renders, so the calendar gets the same reference each time.
 */
const NONE: string[] = [];

const styles = StyleSheet.create({
  form: { gap: 24, paddingTop: 24 },
  openNow: { flex: 1, marginRight: 16 },
});
