/*
 * Offers the options of one filter in a modal and hands the chosen value to the caller. Without a
 * type the title is empty and the body has no list.
 */
import { StyleSheet, View } from 'react-native';
import { PickerModalListItem } from '@/ui/pickers/PickerModalListItem';
import { CommonModal, ModalBody, type SheetProps } from '@/ui/sheet/CommonModal';
import { getListOptions, getModalTitle } from '../filterOptions';

interface SearchFilterPickerModalProps<Type extends string> extends SheetProps {
  /** The filter whose options are offered. */
  type?: Type;
  /**
   * Compared strictly with the option's value, so the number 5 doesn't mark an option "5".
   */
  selectedValue?: number | string;
  onChange: (type: Type, value: number | string) => void;
}

export const SearchFilterPickerModal = <Type extends string>({
  type,
  present,
  onClose,
  selectedValue,
  onChange,
}: SearchFilterPickerModalProps<Type>) => (
  <CommonModal present={present} onClose={onClose} title={type ? getModalTitle(type) : ''}>
    <ModalBody>
      {type && (
        <View style={styles.body}>
          {getListOptions(type).map(({ value, label }) => (
            <PickerModalListItem
              key={value}
              text={label}
              selected={selectedValue === value}
              onPress={() => {
                // The choice is reported first, then the modal is asked to close, also when the
                // chosen option is pressed again.
                onChange(type, value);
                onClose();
              }}
            />
          ))}
        </View>
      )}
    </ModalBody>
  </CommonModal>
);

const styles = StyleSheet.create({
  body: { paddingVertical: 16, paddingHorizontal: 8 },
});
