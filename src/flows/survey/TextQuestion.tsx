/*
 * Shows a survey question above a multiline field, whose text the caller keeps: a change goes out
 * through `onAnswer` and comes back as `answer`.
 */
import { View } from 'react-native';
import { Field } from '@/ui/fields/Field';
import { MediumP } from '@/ui/text/variants';

interface TextQuestionProps {
  question: string;
  answer: string | null;
  onAnswer: (answer: string) => void;
}

export const TextQuestion = ({ question, answer, onAnswer }: TextQuestionProps) => (
  <View>
    <MediumP margin={{ bottom: 8 }}>{question}</MediumP>
    <Field
      multiline
      aria-label={question}
      placeholder="Type your answer here..."
      value={answer}
      onChangeText={onAnswer}
    />
  </View>
);
