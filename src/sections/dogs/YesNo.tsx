/*
 * Asks a yes or no question with two radio rows and, if told so, a line saying that an answer is
 * required. The answer is held by the caller and comes back through `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { FieldStatusText } from '@/ui/fields/FieldStatusText';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';

interface YesNoProps {
  question: string;
  /**
   * `null` is an open question: the strict comparison then selects neither row, while `false`
   * selects 'No'.
   */
  value: boolean | null;
  onChange: (value: boolean) => void;
  /** There is no answer yet. */
  error?: boolean;
}

const ANSWERS = [
  { title: 'Yes', answer: true },
  { title: 'No', answer: false },
];

/** A question with its two answers side by side. */
export const YesNo = ({ question, value, onChange, error }: YesNoProps) => (
  <Labeled label={question}>
    <Row aria-label={question} role="radiogroup" style={styles.answers}>
      {ANSWERS.map(({ title, answer }) => (
        <View key={title} style={styles.answer}>
          <RadioRow
            title={title}
            selected={value === answer}
            error={error}
            onPress={() => onChange(answer)}
          />
        </View>
      ))}
    </Row>
    {error && <FieldStatusText text="This field is required" status="error" />}
  </Labeled>
);

/**
 * Both answers get the same width whatever their titles, so several questions below each other
 * line up.
 */
const styles = StyleSheet.create({
  answers: { gap: 24 },
  answer: { width: 80 },
});
