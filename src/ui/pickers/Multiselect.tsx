/*
 * Lets the user pick several values from a list, or type one of their own. The caller owns the
 * value: each pick, removal or typed letter sends a complete new array to `onChange` and shows
 * only once it comes back as `value`. The component itself remembers just whether an own entry is
 * being typed, and then shows a text field in place of the picker and chips.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PickerItem } from '@/platform/option-picker/types';
import type { FieldProps } from '../fields/Field';
import { RegularP } from '../text/variants';
import { MultiselectPicker } from './MultiselectPicker';
import { OtherEntry } from './OtherEntry';
import { cn } from './pickerStyles';
import { SelectedChip } from './SelectedChip';

/**
 * Its value is a signal to open the text field and is not passed to `onChange`.
 */
const OTHER: PickerItem<string> = { value: 'OTHER_KEY', label: 'Other' };

interface MultiselectProps {
  items: readonly PickerItem<string>[];
  value?: readonly string[] | null;
  onChange: (value: string[]) => void;
  /** Offers "Other", which a person fills in. */
  withOther?: boolean;
  placeholder?: string;
  disabled?: boolean;
  inputProps?: FieldProps;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** Chooses several values of a list, shown as chips. */
export const Multiselect = ({
  items,
  value,
  onChange,
  withOther,
  placeholder,
  disabled,
  inputProps,
  wrapperStyle,
}: MultiselectProps) => {
  /** What was chosen before the value that is being typed. */
  const [others, setOthers] = useState<readonly string[]>();
  const chosen = value ?? [];

  // The typed entry sits right behind the earlier ones. With `others` as `['a', 'b']`, typing
  // "cat" sends `['a', 'b', 'cat']`, and the field reads index 2 back. Blank text sends only the
  // earlier values, so no empty chip is left.
  if (others) {
    return (
      <OtherEntry
        text={chosen[others.length] ?? ''}
        onType={(text) => onChange(text.trim() ? [...others, text] : [...others])}
        onClose={() => setOthers(undefined)}
        inputProps={inputProps}
        style={wrapperStyle}
      />
    );
  }

  // Chosen values leave the list, so none can be picked twice from it. A value that isn't in
  // `items`, such as a typed one, appears as its own text in its chip.
  const offered = items.filter((item) => !chosen.includes(item.value));
  return (
    <View style={wrapperStyle}>
      <MultiselectPicker
        items={withOther ? [...offered, OTHER] : offered}
        onSelect={(choice) => (choice === OTHER.value ? setOthers(chosen) : onChange([...chosen, choice]))}
        placeholder={placeholder}
        disabled={disabled}
      >
        {chosen.map((choice, index) => (
          <SelectedChip
            key={index}
            disabled={disabled}
            onRemove={() => onChange(chosen.filter((other) => other !== choice))}
          >
            {items.find((item) => item.value === choice)?.label ?? choice}
          </SelectedChip>
        ))}
        {chosen.length === 0 && (
          <View style={styles.placeholder}>
            <RegularP style={cn('selectText', disabled ? 'disabledText' : 'placeholderText')}>
              {placeholder ?? 'Select'}
            </RegularP>
          </View>
        )}
      </MultiselectPicker>
    </View>
  );
};

const styles = StyleSheet.create({
  // A press on it is for the picker beneath.
  placeholder: { flex: 1, pointerEvents: 'none' },
});
