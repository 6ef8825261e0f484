import { Picker } from '@react-native-picker/picker';
import type { PickerItem } from './option-picker/types';

interface OptionWheelProps {
  items: readonly PickerItem<unknown>[];
  /** The position of the option that it stands at. */
  index: number;
  onTurn: (index: number) => void;
}

/** The iPhone's wheel. It stands in its place; elsewhere the same control opens a dialog. */
export const OptionWheel = ({ items, index, onTurn }: OptionWheelProps) => (
  <Picker selectedValue={index} onValueChange={(_, position) => onTurn(position)}>
    {items.map(({ label }, position) => (
      <Picker.Item key={position} label={label} value={position} />
    ))}
  </Picker>
);
