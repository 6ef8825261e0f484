/*
 * Takes the guest's public comment in a step of the review wizard, below the stars from the
 * stepper's state. The text is step state under `comment`, and the button hands it to the draft
 * without waiting for the result.
 */
import { StyleSheet } from 'react-native';
import { handled } from '@/data/client/handled';
import { useStepperState } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { KeyboardScrollView } from '@/platform/keyboard';
import { StarLine } from '@/ui/badges/StarLine';
import { Field } from '@/ui/fields/Field';
import { RegularP } from '@/ui/text/variants';
import type { ReviewState } from './reviewState';
import { SaveButton } from './SaveButton';
import type { ReviewStepProps } from './reviewStep';

/**
 * Compared with the trimmed length: " ok " counts as 2 and hides the button, "great" counts as 5
 * and shows it.
 */
const SHORTEST = 5;

export const CommentScreen = ({ draft }: ReviewStepProps) => {
  const { rating } = useStepperState<ReviewState>();
  // A comment that is already there keeps the field from taking the focus at the opening.
  const [comment, setComment] = useStepState('comment', '');
  // The next step doesn't wait for it: what fails here goes out before the review does.
  const save = () => void handled(draft.saveTexts({ comment }));

  return (
    <KeyboardScrollView contentContainerStyle={styles.page}>
      <StarLine size={20} rating={rating} />
      <RegularP align="center">Please leave a public comment</RegularP>
      <Field
        multiline
        aria-label="Public comment"
        autoFocus={!comment}
        value={comment}
        onChangeText={setComment}
        placeholder="Remember to include information that would be relevant to a guest considering visiting the spot for the first time."
        style={styles.field}
      />
      <SaveButton show={comment.trim().length >= SHORTEST} onPress={save} />
    </KeyboardScrollView>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  field: { height: 140 },
});
