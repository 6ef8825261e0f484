/*
 * Lists the start times of one part of the day as buttons that show start and end, and reports the
 * pressed start. The two flags that reveal early and late times live as long as the mounted
 * component, so the parent has to remount it, by a key, for another day.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Loader } from '@/ui/feedback/Loader';
import { RegularP } from '@/ui/text/variants';
import type { DayTimes, DayType } from './dayTimes';
import { timeListFormatter } from './timeListFormatter';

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
  // Stands after the hooks, which React needs in the same order on each render.
  if (loading) return <Loader />;

  const ofType = times[dayType];
  // Both bounds are included: 7 and 20 show at once, while 6.5 and 20.5 wait for their flag.
  const shown = ofType.filter((time) => (showsEarly || time >= 7) && (showsLate || time <= 20));
  // Tells that something is hidden. With 6 as the only morning time, `shown` is empty but the
  // button appears, and the message about no times doesn't, as it goes by `ofType`.
  const isCut = shown.length < ofType.length;

  return (
    <View style={styles.list}>
      {isCut && dayType === 'morning' && (
        <SecondaryButton
          size="large"
          title="See times before 7am"
          onPress={() => setShowsEarly(true)}
          style={styles.wide}
        />
      )}
      {shown.map((time) => (
        <SecondaryButton
          key={time}
          size="large"
          title={`${timeListFormatter(time)} - ${timeListFormatter(time + length)}`}
          onPress={() => onTimePress(time)}
          style={styles.wide}
        />
      ))}
      {isCut && dayType === 'evening' && (
        <SecondaryButton
          size="large"
          title="See times after 8pm"
          onPress={() => setShowsLate(true)}
          style={styles.wide}
        />
      )}
      {!ofType.length && (
        <RegularP align="center">There are no available times with the selected preferences.</RegularP>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 16 },
  wide: { width: '100%' },
});
