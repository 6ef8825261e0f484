/*
 * Works with positions in the list rather than with the values, which may be of any type. A choice
 * is turned back into its item's value before onChoose gets it.
 */
import { Picker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';
import type { OptionPickerComponent } from './types';

/** Android's own control, which opens a dialog. */
export const OptionPicker: OptionPickerComponent = ({ items, value, onChoose, disabled, ...rest }) => (
  <Picker
    accessibilityLabel={rest['aria-label']}
    enabled={!disabled}
    selectedValue={items.findIndex((item) => item.value === value)}
    onValueChange={(_, index) => {
      const chosen = items[index];
      // A position without an item is dropped, so onChoose hears only of offered values.
      if (chosen) onChoose(chosen.value);
    }}
    style={styles.picker}
  >
    {items.map(({ label }, index) => (
      <Picker.Item key={index} label={label} value={index} />
    ))}
  </Picker>
);

const styles = StyleSheet.create({
  picker: { ...StyleSheet.absoluteFill, height: '100%', opacity: 0 },
});
