/*
 * Offers a reminder before the trial ends, with the state held by the caller. A press on the line
 * flips the value, while the box reports its own new one.
 */
import { StyleSheet } from 'react-native';
import { CheckBox } from '@/ui/fields/CheckBox';
import { CheckLine } from '@/ui/fields/CheckLine';
import { RegularP } from '@/ui/text/variants';

interface ReminderBoxProps {
  reminderOn: boolean;
  setReminderOn: (reminderOn: boolean) => void;
}

/**
 * Shared by the visible text and the box's aria-label, so both read the same.
 */
const LABEL = 'Remind me before my trial ends';

export const ReminderBox = ({ reminderOn, setReminderOn }: ReminderBoxProps) => (
  <CheckLine onPress={() => setReminderOn(!reminderOn)} style={styles.row}>
    <CheckBox aria-label={LABEL} checked={reminderOn} onChecked={setReminderOn} />
    <RegularP flex={1}>{LABEL}</RegularP>
  </CheckLine>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', gap: 12 },
});
