/*
 * Lays the chips and a chevron together with an option picker in one field, and reports each pick
 * through `onSelect`. It holds no selection: the picker's value stays null, and the caller passes
 * the chosen values in as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { OptionPicker } from '@/platform/option-picker';
import type { PickerItem } from '@/platform/option-picker/types';
import { cn } from './pickerStyles';

interface MultiselectPickerProps {
  items: readonly PickerItem<string>[];
  onSelect: (value: string) => void;
  placeholder?: string;
  disabled?: boolean;
  children: ReactNode;
}

/** The field of a multiple choice: a press on a chip reaches the chip, any other press opens the list. */
export const MultiselectPicker = ({
  items,
  onSelect,
  placeholder,
  disabled,
  children,
}: MultiselectPickerProps) => {
  // The placeholder doubles as a row of the list, with the null that the picker has as its value.
  const heading: PickerItem<string | null>[] = placeholder ? [{ label: placeholder, value: null }] : [];
  return (
    <View style={cn('selectDropdown', { disabled })}>
      <OptionPicker
        aria-label={placeholder ?? 'Select'}
        items={[...heading, ...items]}
        value={null}
        onChoose={(choice) => {
          // Picking the heading row chooses nothing, so `onSelect` gets real values only.
          if (choice !== null) onSelect(choice);
        }}
        disabled={disabled}
      />
      <View style={styles.chips}>{children}</View>
      <View style={styles.chevron}>
        <Icons.ChevronDownIcon color={Palette.mediumGray} />
      </View>
    </View>
  );
};

/**
 * `box-none` lets the chips take presses but not the gaps between them, and the chevron takes
 * none, so neither keeps the list from opening.
 */
const styles = StyleSheet.create({
  chips: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingVertical: 4,
    pointerEvents: 'box-none',
  },
  chevron: { pointerEvents: 'none' },
});
