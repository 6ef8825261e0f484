/*
 * Offers "Open now", a calendar and the times of day, all read from and written to the sheet's
 * filter. While "Open now" is on, the calendar and the times are passed as disabled. The day the
 * calendar stands on is kept here, apart from the days that are chosen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { today } from '@/data/rules/days';
import { CalendarFrourDays } from '@/ui/calendars/CalendarFrourDays';
import { DayTimePicker } from '@/ui/calendars/DayTimePicker';
import { RegularS2, SemiBoldS1 } from '@/ui/text/variants';
import { SwitchRow } from './filterRows';
import { FilterSection } from './FilterSection';
import type { FilterSheet } from './useFilterSheet';

/**
 * Made once, so the calendar gets the same array at each render.
 */
const NONE: string[] = [];

/** What is greyed by "Open now" can still be pressed, which turns that off. */
export const AvailabilitySection = ({ sheet }: { sheet: FilterSheet }) => {
  const { openNow = false, availableDates = [], availableTimes = [] } = sheet.filter;
  // Worked out on the first render alone: the first chosen date in the list, else today. Later
  // changes to the dates do not move it.
  const [firstDay, setFirstDay] = useState(() => availableDates[0] ?? today());
  return (
    <FilterSection title="Availability">
      <SwitchRow label="Open now" value={openNow} onChange={sheet.toggleOpenNow}>
        <SemiBoldS1>Open now</SemiBoldS1>
        <RegularS2>Spots with availability in the next hour</RegularS2>
      </SwitchRow>
      <CalendarFrourDays
        selectedDay={firstDay}
        onDayPress={setFirstDay}
        availableDays={availableDates}
        onSetAvailableDays={sheet.setDates}
        unavailableDays={NONE}
        disabled={openNow}
      />
      <View>
        <SemiBoldS1 margin={{ bottom: 12 }}>Times of day</SemiBoldS1>
        <DayTimePicker dayTimes={availableTimes} onDayTypePress={sheet.setTimes} disabled={openNow} />
      </View>
    </FilterSection>
  );
};
