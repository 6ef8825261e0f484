import { StyleSheet, View } from 'react-native';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { Row } from '@/ui/layout/Row';

interface YesNoProps {
  /** The question, which stands above. */
  'aria-label': string;
  value: boolean | null;
  onChange: (value: boolean) => void;
  error?: boolean;
}

const ANSWERS = [
  { title: 'Yes', answer: true },
  { title: 'No', answer: false },
];

/** Two answers side by side. */
export const YesNo = ({ value, onChange, error, ...question }: YesNoProps) => (
  <Row {...question} role="radiogroup" style={styles.answers}>
    {ANSWERS.map(({ title, answer }) => (
      <View key={title} style={styles.answer}>
        <RadioRow title={title} selected={value === answer} error={error} onPress={() => onChange(answer)} />
      </View>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  answers: { gap: 24 },
  answer: { width: 80 },
});
