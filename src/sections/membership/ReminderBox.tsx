import { StyleSheet } from 'react-native';
import { CheckBox } from '@/ui/marks/CheckBox';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';

interface ReminderBoxProps {
  reminderOn: boolean;
  setReminderOn: (reminderOn: boolean) => void;
}

const LABEL = 'Remind me before my trial ends';

export const ReminderBox = ({ reminderOn, setReminderOn }: ReminderBoxProps) => (
  <Row self="stretch" style={styles.row}>
    <CheckBox aria-label={LABEL} checked={reminderOn} onChecked={setReminderOn} />
    <RegularP flex={1}>{LABEL}</RegularP>
  </Row>
);

const styles = StyleSheet.create({
  row: { gap: 12 },
});
