import { Pressable, View } from 'react-native';
import type { OptionPickerComponent } from '@/platform/option-picker/types';

/** Holds its options open, to be pressed. */
export const OptionPicker: OptionPickerComponent = ({ items, value, onChoose, disabled, ...rest }) => (
  <View accessible role="combobox" aria-disabled={disabled} {...rest}>
    {items.map((item) => (
      <Pressable
        key={item.label}
        role="option"
        aria-label={item.label}
        aria-selected={item.value === value}
        disabled={disabled}
        onPress={() => onChoose(item.value)}
      />
    ))}
  </View>
);
