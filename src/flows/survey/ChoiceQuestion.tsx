/*
 * Draws a question with one radio button for each option, and reports the value of the option that
 * is tapped. It keeps no state: the selected button is the one whose value equals `answer`, so the
 * parent must pass the new answer back for the mark to move.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { RadioButton } from '@/ui/buttons/RadioButton';
import { RegularP } from '@/ui/text/variants';

interface ChoiceQuestionProps<Value> {
  question: ReactNode;
  /**
   * Values also serve as React keys, so they must differ within one question.
   */
  options: readonly { label: string; value: Value }[];
  /**
   * Null while unanswered, which leaves all the buttons unselected.
   */
  answer: Value | null;
  onAnswer: (answer: Value) => void;
}

export const ChoiceQuestion = <Value extends string>({
  question,
  options,
  answer,
  onAnswer,
}: ChoiceQuestionProps<Value>) => (
  <View role="radiogroup" style={styles.question}>
    {question}
    {options.map(({ label, value }) => (
      // The row is only a larger place to tap; its radio button is what the keyboard and screen readers use.
      <Pressable
        key={value}
        accessible={false}
        focusable={false}
        onPress={() => onAnswer(value)}
        style={styles.option}
      >
        <RadioButton
          size={24}
          noOpacity
          aria-label={label}
          selected={value === answer}
          onPress={() => onAnswer(value)}
        />
        <RegularP flex={1}>{label}</RegularP>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  question: { gap: 8 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Palette.transparentGreen500,
  },
});
