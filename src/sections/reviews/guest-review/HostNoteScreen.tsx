/*
 * Takes a private note for the host in a step of the review wizard and saves it through the draft.
 * The field is locked while `isSubmitting`, so the note can't be edited during that time.
 */
import { StyleSheet } from 'react-native';
import { useStepperState } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Field } from '@/ui/fields/Field';
import { RegularP } from '@/ui/text/variants';
import type { ReviewState } from './reviewState';
import type { ReviewStepProps } from './reviewStep';
import { SaveButton } from './SaveButton';

/**
 * Compared with the length as typed, blanks included: 4 characters hide the button, 5 show it.
 */
const SHORTEST = 5;

interface HostNoteScreenProps extends ReviewStepProps {
  isSubmitting: boolean;
}

export const HostNoteScreen = ({ draft, isSubmitting }: HostNoteScreenProps) => {
  const [note, setNote] = useStepState('note', '');
  const { note: before } = useStepperState<ReviewState>();
  // An emptied field is below `SHORTEST`, yet it must be possible to save it when the stepper
  // holds a note, or the guest couldn't take that note back.
  const isErased = !note && !!before;
  return (
    <KeyboardScrollView keyboardShouldPersistTaps="always" contentContainerStyle={styles.page}>
      <RegularP align="center">Only the host will be able to read your private note.</RegularP>
      <Field
        multiline
        aria-label="Private note"
        autoFocus={!note}
        editable={!isSubmitting}
        value={note}
        onChangeText={setNote}
        placeholder="Tell your host what you liked or disliked about your experience. Any feedback you have will help them improve their service."
        style={styles.field}
      />
      <SaveButton show={note.length >= SHORTEST || isErased} onPress={() => draft.saveTexts({ note })} />
    </KeyboardScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  field: { height: 140 },
});
