import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import { OptionWheel } from '../option-wheel';
import type { OptionPickerComponent } from './types';

/** A wheel in a panel at the bottom of the screen. */
export const OptionPicker: OptionPickerComponent = ({ items, value, onChoose, disabled, ...rest }) => {
  const { bottom } = useSafeAreaInsets();
  const [turnedTo, setTurnedTo] = useState<number>();
  const [open, setOpen] = useState(false);
  const index = turnedTo ?? items.findIndex((item) => item.value === value);

  const close = (position = index) => {
    setOpen(false);
    setTurnedTo(undefined);
    const chosen = items[position];
    onChoose(chosen ? chosen.value : value);
  };

  return (
    <>
      <Pressable
        role="combobox"
        aria-expanded={open}
        aria-valuetext={items[index]?.label}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={StyleSheet.absoluteFill}
        {...rest}
      />
      <Modal transparent animationType="slide" visible={open} onRequestClose={() => close()}>
        <Pressable aria-label="Close" onPress={() => close()} style={styles.outside} />
        <View style={[styles.panel, { paddingBottom: bottom }]}>
          <Pressable
            role="button"
            hitSlop={8}
            // Without a choice the wheel stands at its first option, which "Done" then takes.
            onPress={() => close(Math.max(0, index))}
            style={styles.done}
          >
            <Text allowFontScaling={false} style={styles.doneText}>
              Done
            </Text>
          </Pressable>
          <OptionWheel items={items} index={index} onTurn={setTurnedTo} />
        </View>
      </Modal>
    </>
  );
};

const styles = StyleSheet.create({
  outside: { flex: 1 },
  panel: { backgroundColor: Palette.white },
  done: {
    alignItems: 'flex-end',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: Palette.showWhite,
  },
  doneText: { color: Palette.secondaryBlue600, fontSize: 17, fontWeight: '600' },
});
