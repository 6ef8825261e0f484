import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { PickerItem } from '@/platform/option-picker/types';
import { OptionWheelSheet } from '@/ui/sheet/OptionWheelSheet';
import { RegularP } from '@/ui/text/variants';
import { SelectedItem } from './SelectedItem';

interface PickerWithTagsProps {
  items: readonly PickerItem<string | null>[];
  value: readonly string[];
  /** Gets the change to make to the list as it is by then. */
  onChange: (change: (chosen: readonly string[]) => string[]) => void;
  disabled?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  'aria-label': string;
}

/** Chooses several values of a list, one at each opening of its sheet, and shows them as tags. */
export const PickerWithTags = ({
  items,
  value,
  onChange,
  disabled,
  wrapperStyle,
  'aria-label': label,
}: PickerWithTagsProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const isOffered = (choice: string) => items.some((item) => item.value === choice);
  const add = (choice: string | null) => {
    if (choice) onChange((chosen) => [...chosen, choice]);
  };

  return (
    <View style={wrapperStyle}>
      <View style={[styles.field, disabled && styles.disabled]}>
        {/* Beneath the tags: one button can't stand in another. */}
        <Pressable
          role="button"
          aria-label={label}
          onPress={() => setIsOpen(true)}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.tags}>
          {value.map((choice) => (
            <SelectedItem
              key={choice}
              breed={choice}
              // What the list doesn't offer couldn't be chosen again.
              deleteItem={
                isOffered(choice)
                  ? () => onChange((chosen) => chosen.filter((other) => other !== choice))
                  : undefined
              }
            />
          ))}
          {!value.length && (
            <View style={styles.placeholder}>
              <RegularP color="lightGray">Not selected</RegularP>
            </View>
          )}
        </View>
        <View style={styles.chevron}>
          <Icons.ChevronDownIcon />
        </View>
      </View>
      <OptionWheelSheet
        present={isOpen}
        onClose={() => setIsOpen(false)}
        items={items.filter((item) => item.value === null || !value.includes(item.value))}
        onChoose={add}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Palette.softGray,
    borderRadius: 4,
  },
  disabled: { backgroundColor: Palette.showWhite },
  // A press beside the tags is for the button beneath.
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8, pointerEvents: 'box-none' },
  placeholder: { pointerEvents: 'none' },
  chevron: { pointerEvents: 'none' },
});
