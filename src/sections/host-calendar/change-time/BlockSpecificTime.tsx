/*
 * Offers two radio rows, specific times or the entire day, and shows the start and end fields only
 * for the first. The times, the choice and the error belong to the parent, and each change goes
 * back through its callbacks. The only state here is which field is being picked, and it decides
 * what the one shared time picker shows and which setter gets the result.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { roundEndTime } from '@/data/rules/timesOfDay';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { SelectTimeModal } from '@/ui/calendars/SelectTimeModal';
import { ErrorText } from '@/ui/fields/ErrorText';
import { FieldChevronDown } from '@/ui/fields/FieldChevronDown';
import { FieldLabel } from '@/ui/fields/FieldLabel';

interface BlockSpecificTimeProps {
  start: Dayjs | null;
  end: Dayjs | null;
  entireDay: boolean;
  setStartTime: (time: Dayjs) => void;
  setEndTime: (time: Dayjs) => void;
  blockEntireDay: (entireDay: boolean) => void;
  error: boolean;
  /** Several days are being blocked. */
  range?: boolean;
}

/** A start and an end, or all day long. */
export const BlockSpecificTime = ({
  start,
  end,
  entireDay,
  setStartTime,
  setEndTime,
  blockEntireDay,
  error,
  range = false,
}: BlockSpecificTimeProps) => {
  // Undefined means that no picker is open.
  const [picking, setPicking] = useState<'start' | 'end'>();
  // The end is rounded for the picker only, while the field shows the value as the parent passed
  // it. A null time stays null here and makes the picker begin at midnight.
  const time = picking === 'start' ? start : end && roundEndTime(end);
  // A plain function rather than a component: a component defined in here would be a new type on
  // each render, and React would mount its fields anew.
  const field = (label: string, value: Dayjs | null, type: 'start' | 'end') => (
    <View style={styles.field}>
      <FieldLabel>{label}</FieldLabel>
      <FieldChevronDown
        text={value?.format('h:mm A') ?? '-'}
        error={error}
        onPress={() => setPicking(type)}
      />
    </View>
  );

  return (
    <View role="radiogroup" style={styles.choices}>
      <RadioRow title="Block specific times" selected={!entireDay} onPress={() => blockEntireDay(false)} />
      {!entireDay && (
        <View>
          <View style={styles.fields}>
            {field('Start time', start, 'start')}
            {field('End time', end, 'end')}
          </View>
          <ErrorText show={error} text="End time must be after start time" />
        </View>
      )}
      <RadioRow
        title={`Block entire ${range ? 'days' : 'day'}`}
        selected={entireDay}
        onPress={() => blockEntireDay(true)}
      />
      {picking && (
        <SelectTimeModal
          present
          type={picking}
          time={time ?? dayjs().startOf('day')}
          onApplyPress={picking === 'start' ? setStartTime : setEndTime}
          onClose={() => setPicking(undefined)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  choices: { gap: 16, marginBottom: 24 },
  fields: { flexDirection: 'row', gap: 16 },
  field: { flex: 1 },
});
