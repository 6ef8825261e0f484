import { useEffect, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import { useLayer, useTurn } from '../layers';
import { OptionWheel } from '../option-wheel';
import type { OptionPickerComponent } from './types';

/** The time that the panel takes to slide away. */
const SLIDE = 500;

/** A wheel in a panel at the bottom of the screen. */
export const OptionPicker: OptionPickerComponent = ({ items, value, onChoose, disabled, ...rest }) => {
  const { bottom } = useSafeAreaInsets();
  const [turnedTo, setTurnedTo] = useState<number>();
  const [open, setOpen] = useState(false);
  const [onScreen, setOnScreen] = useState(false);
  const hasTurn = useTurn(open || onScreen);
  if (hasTurn && open && !onScreen) setOnScreen(true);
  useEffect(() => {
    const timer = onScreen && !open ? setTimeout(() => setOnScreen(false), SLIDE) : undefined;
    return () => clearTimeout(timer);
  }, [onScreen, open]);
  const index = turnedTo ?? items.findIndex((item) => item.value === value);

  const close = (position = index) => {
    setOpen(false);
    setTurnedTo(undefined);
    const chosen = items[position];
    onChoose(chosen ? chosen.value : value);
  };

  // At once: a sheet that goes from beneath a sliding panel would stay over the app, unseen.
  const [slides, setSlides] = useState(true);
  useLayer(open, () => {
    setSlides(false);
    close();
  });

  return (
    <>
      <Pressable
        role="combobox"
        aria-expanded={open}
        aria-valuetext={items[index]?.label}
        // One that opens again while it slides away would never show, nor let another layer show.
        disabled={disabled || (onScreen && !open)}
        onPress={() => {
          setSlides(true);
          setOpen(true);
        }}
        style={StyleSheet.absoluteFill}
        {...rest}
      />
      <Modal
        transparent
        animationType={slides ? 'slide' : 'none'}
        visible={open && onScreen}
        onRequestClose={() => close()}
      >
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
