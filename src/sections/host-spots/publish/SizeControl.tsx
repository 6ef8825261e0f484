import { SPOT_SIZE_FOR_EDIT } from '@/data/rules/spots/spotSizes';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { CustomSizeField } from '../CustomSizeField';
import type { SizeChoice } from './size';

interface SizeControlProps {
  size: SizeChoice;
  setSize: (size: SizeChoice) => void;
  missing: boolean;
  /** Heads the list where a host may leave the size open for now. */
  placeholder?: string;
}

const [SMALLEST] = SPOT_SIZE_FOR_EDIT;

/** A list of sizes, and a field for any other. */
export const SizeControl = ({ size, setSize, missing, placeholder }: SizeControlProps) => {
  const choose = (chosen: number | null) => {
    // An iPhone reports a wheel that closes without a choice, too. A stored 0 is "Custom size" without a size.
    if (chosen === size.listed && chosen !== 0) return;
    setSize(chosen ? { listed: chosen, custom: null } : { listed: null, custom: '' });
  };
  return size.custom === null ? (
    <PickerSelect
      aria-label="Size"
      items={SPOT_SIZE_FOR_EDIT}
      value={size.listed}
      onChange={choose}
      placeholder={placeholder}
    />
  ) : (
    <CustomSizeField
      text={size.custom}
      onChangeText={(custom) => setSize({ listed: null, custom })}
      onClosePress={() => setSize({ listed: SMALLEST!.value, custom: null })}
      missedValue={missing}
    />
  );
};
