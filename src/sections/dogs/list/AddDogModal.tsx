/*
 * Shows a sheet with one text field and a save button, and keeps no state of its own. The name,
 * the error flag and the busy flag come from the owner, and typing goes straight back through
 * `setDogsName`. The keyboard's submit key and the button both call `onSubmit`, so the check for
 * an empty name belongs to the owner.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';

interface AddDogModalProps extends SheetProps {
  dogsName: string;
  setDogsName: (name: string) => void;
  showError: boolean;
  onSubmit: () => void;
  loading: boolean;
}

/** Asks for the name of a new dog; all else is told later. */
export const AddDogModal = ({
  present,
  onClose,
  dogsName,
  setDogsName,
  showError,
  onSubmit,
  loading,
}: AddDogModalProps) => {
  // The error needs both a refused submit and an empty name, so it goes away at the first typed
  // letter although `showError` is still true.
  const isMissed = showError && !dogsName;
  return (
    <CommonModal title="Add a dog" busy={loading} present={present} onClose={onClose}>
      <ModalBody>
        <FieldLabel>Dog’s name</FieldLabel>
        <Field
          autoFocus
          aria-label="Dog’s name"
          placeholder="Input name"
          value={dogsName}
          onChangeText={setDogsName}
          onSubmitEditing={onSubmit}
          status={isMissed ? 'error' : undefined}
          statusText={isMissed ? 'This filed is required' : undefined}
        />
        <View style={styles.button}>
          <Button title="Save and continue" loading={loading} onPress={onSubmit} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  button: { marginTop: 24 },
});
