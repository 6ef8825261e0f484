import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { OptionPicker } from '@/platform/option-picker';
import type { PickerItem } from '@/platform/option-picker/types';
import { os } from '@/platform/os';
import { FieldStatusText } from '../fields/FieldStatusText';
import { RegularP } from '../text/variants';
import { cn, getPickerStyles } from './pickerStyles';

export interface PickerSelectProps<Value> {
  items: readonly PickerItem<Value>[];
  value?: Value | null;
  /** Gets null for the placeholder. iOS reports when its wheel closes, also without a change. */
  onChange: (value: Value | null) => void;
  /** Shows while there is no value, and heads the list as the entry that clears it. */
  placeholder?: string;
  /** Shows in place of the chosen item's own label. */
  label?: string;
  disabled?: boolean;
  error?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

/** Chooses one value of a list. */
export const PickerSelect = <Value extends string | number | boolean>({
  items,
  value = null,
  onChange,
  placeholder,
  label,
  disabled,
  error,
  wrapperStyle,
  'aria-label': name,
}: PickerSelectProps<Value>) => {
  const reported = useRef(value);
  const choose = (choice: Value | null) => {
    reported.current = choice;
    onChange(choice);
  };

  // On Android an owner also hears of the values that it sets itself.
  const followOwner = useEffectEvent(() => {
    if (value !== reported.current && os === 'android') onChange(value);
    reported.current = value;
  });
  useEffect(() => followOwner(), [value]);

  const look = getPickerStyles(value, disabled, error);
  const text =
    value === null
      ? placeholder
      : label || (items.find((item) => item.value === value)?.label ?? String(value));
  const clear: PickerItem<Value | null>[] = placeholder ? [{ label: placeholder, value: null }] : [];

  return (
    <View style={wrapperStyle}>
      <View style={cn('selectDropdown', look.field)}>
        <RegularP numberOfLines={2} style={cn('selectText', look.text)}>
          {text}
        </RegularP>
        <Icons.ChevronDownIcon color={look.chevronColor} />
        <OptionPicker
          aria-label={name ?? text}
          items={[...clear, ...items]}
          value={value}
          onChoose={choose}
          disabled={disabled}
        />
      </View>
      {error && <FieldStatusText text="This field is required" status="error" />}
    </View>
  );
};
