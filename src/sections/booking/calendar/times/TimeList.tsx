/*
 * Lists the start times of one part of the day as buttons with the start and end of the visit, and
 * hands the pressed start to `onTimePress`. The flags for early and late times are never set back
 * in here, so they last as long as the component stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { timeListFormatter } from '@/data/rules/timesOfDay';
import { WideButton } from '@/ui/buttons/WideButton';
import { Loader } from '@/ui/feedback/Loader';
import { RegularP } from '@/ui/text/variants';
import type { DayTimes, DayType } from './dayTimes';

interface TimeListProps {
  dayType: DayType;
  times: DayTimes;
  /** Of the visit, in hours. */
  length: number;
  onTimePress: (startTime: number) => void;
  loading: boolean;
}

/** Few visits begin before 7 am or after 8 pm: those times wait behind a button, for each day anew. */
export const TimeList = ({ dayType, times, length, onTimePress, loading }: TimeListProps) => {
  const [showsEarly, setShowsEarly] = useState(false);
  const [showsLate, setShowsLate] = useState(false);
  if (loading) return <Loader />;

  const ofType = times[dayType];
  // Both bounds belong to the shown times. Of 17, 20 and 20.5 the last one waits, so the evening
  // is cut and gets its button.
  const shown = ofType.filter((time) => (showsEarly || time >= 7) && (showsLate || time <= 20));
  // If 6 is the only morning time, nothing is shown yet, but the button is, and the text about no
  // times isn't.
  const isCut = shown.length < ofType.length;

  return (
    <View style={styles.list}>
      {isCut && dayType === 'morning' && (
        <WideButton title="See times before 7am" onPress={() => setShowsEarly(true)} />
      )}
      {shown.map((time) => (
        <WideButton
          key={time}
          title={`${timeListFormatter(time)} - ${timeListFormatter(time + length)}`}
          onPress={() => onTimePress(time)}
        />
      ))}
      {isCut && dayType === 'evening' && (
        <WideButton title="See times after 8pm" onPress={() => setShowsLate(true)} />
      )}
      {!ofType.length && (
        <RegularP align="center">There are no available times with the selected preferences.</RegularP>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 16 },
});
