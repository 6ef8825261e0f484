/*
 * Asks for an amenity's name and passes it to `save`. Only the draft lives here; the parent shows
 * and hides the modal through `present`. Adding and cancelling both end in `close`, which clears
 * the draft and then calls onClose.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { LabeledField } from '@/ui/fields/LabeledField';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { addTitle } from './categories';

interface AddAmenityModalProps extends SheetProps {
  save: (name: string) => void;
  /** The category's. */
  title: string;
}

/** Names an amenity that the catalogue lacks. */
export const AddAmenityModal = ({ present, onClose, save, title }: AddAmenityModalProps) => {
  const [name, setName] = useState('');
  // The modal stays mounted while it is hidden, so without the reset the next opening would start
  // with the previous name.
  const close = () => {
    setName('');
    onClose();
  };
  // The button is disabled for an empty or blank name, so `save` gets at least one visible
  // character.
  const add = () => {
    save(name);
    close();
  };
  return (
    <CommonModal title={addTitle(title)} present={present} onClose={close}>
      <ModalBody>
        <View style={styles.body}>
          <LabeledField label="Amenity name" autoFocus value={name} onChangeText={setName} />
          <Button title="Add amenity" disabled={!name.trim()} onPress={add} />
          <WideButton borderless title="Cancel" onPress={close} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({ body: { gap: 16 } });
