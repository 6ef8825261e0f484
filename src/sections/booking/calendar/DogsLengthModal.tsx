/*
 * Lets a guest change the number of dogs and the visit length in a draft that the caller gets on
 * "Apply settings". `DogsLengthModal` keeps `present` for the sheet and passes the rest to
 * `Preferences`, which seeds its state from the current values. "Cancel" and closing the sheet
 * call `onClose` alone, so the draft never reaches `onSave` that way.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dogsListOptions } from '@/data/rules/dogs/dogCounts';
import { fillAvailableTimeLength, visitLengthTextFormat } from '@/data/rules/timesOfDay';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';

interface PreferencesProps {
  spot: {
    maximumDogsAllowed?: number | null;
    minimumLength?: number | null;
    maximumLength?: number | null;
  };
  dogs: number;
  /** In hours. */
  length: number;
  onSave: (dogs: number, length: number) => void;
  onClose: () => void;
  /** Of a booked visit that is being changed. Its new length is one of the server's `lengths`. */
  reservationLength?: number | null;
  lengths: readonly number[];
}

/**
 * `...current` gathers `dogs` and `length` under another name, as the state below uses those names
 * for the draft.
 */
const Preferences = ({ spot, onSave, onClose, reservationLength, lengths, ...current }: PreferencesProps) => {
  // The prop seeds the state on mount; a later change of it doesn't reach a draft that is already
  // open. When a picker reports null or undefined, `??` keeps the number chosen before.
  const [dogs, setDogs] = useState(current.dogs);
  const [length, setLength] = useState(current.length);
  // For a booked visit, say of 2 hours, the options are exactly the `lengths` passed in, in their
  // order, whatever the spot's minimum and maximum. A missing, null or zero `reservationLength`
  // leads to the spot's own range, where `||` turns a minimum of null or 0 into undefined.
  const lengthOptions = reservationLength
    ? lengths.map((value) => ({ value, label: visitLengthTextFormat(value) }))
    : fillAvailableTimeLength(spot.minimumLength || undefined, spot.maximumLength);

  const apply = () => {
    onSave(dogs, length);
    onClose();
  };

  return (
    <>
      <FieldLabel>How many dogs are you bringing?</FieldLabel>
      <PickerSelect
        aria-label="Dogs"
        items={dogsListOptions(spot.maximumDogsAllowed)}
        value={dogs}
        onChange={(value) => setDogs(value ?? dogs)}
        wrapperStyle={styles.field}
      />
      <FieldLabel>How long will you stay?</FieldLabel>
      <PickerSelect
        aria-label="Length"
        items={lengthOptions}
        value={length}
        onChange={(value) => setLength(value ?? length)}
        wrapperStyle={styles.field}
      />
      <Button title="Apply settings" onPress={apply} />
      <WideButton borderless title="Cancel" onPress={onClose} style={styles.cancel} />
    </>
  );
};

/** What the times are looked for. The choices start afresh each time the sheet opens. */
export const DogsLengthModal = ({ present, ...preferences }: PreferencesProps & { present: boolean }) => (
  <CommonModal title="Change preferences" present={present} onClose={preferences.onClose}>
    <ModalBody>
      <Preferences {...preferences} />
    </ModalBody>
  </CommonModal>
);

const styles = StyleSheet.create({
  field: { marginBottom: 24 },
  cancel: { marginTop: 8 },
});
