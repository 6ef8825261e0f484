import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { Field } from '@/ui/fields/Field';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { addTitle } from './categories';

interface AddAmenityModalProps {
  present: boolean;
  onClose: () => void;
  save: (name: string) => void;
  /** The category's. */
  title: string;
}

/** Names an amenity that the catalogue lacks. */
export const AddAmenityModal = ({ present, onClose, save, title }: AddAmenityModalProps) => {
  const [name, setName] = useState('');
  const close = () => {
    setName('');
    onClose();
  };
  const add = () => {
    save(name);
    close();
  };
  return (
    <CommonModal title={addTitle(title)} present={present} onClose={close}>
      <ModalBody>
        <View style={styles.body}>
          <View>
            <FieldLabel>Amenity name</FieldLabel>
            <Field aria-label="Amenity name" autoFocus value={name} onChangeText={setName} />
          </View>
          <Button title="Add amenity" disabled={!name.trim()} onPress={add} />
          <WideButton borderless title="Cancel" onPress={close} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({ body: { gap: 16 } });
