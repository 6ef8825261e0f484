/*
 * Offers three parts of the day as cards, any number of which can be chosen. The chosen parts live
 * with the owner as pairs of hours; a card counts as selected when its own pair is among them. A
 * tap sends the owner a function that toggles that pair, after "Open now" has been ended if it was
 * on.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { MediumS1 } from '../text/variants';

/** A part of the day: the hours from and to which it lasts. */
type DayTime = [from: number, to: number];

interface DayTimePickerProps {
  /** The chosen parts, in the order chosen. */
  dayTimes: readonly DayTime[];
  /**
   * Gets a function to apply to the owner's latest list, not a finished list.
   */
  onDayTypePress: (change: (dayTimes: readonly DayTime[]) => DayTime[]) => void;
  withoutIcon?: boolean;
  /** Greyed, because "Open now" is on. */
  disabled?: boolean;
  /** Turns "Open now" off, before a tap counts as usual. */
  disabledOpenNow?: () => void;
  /** Told that the times were changed last. */
  updateStateRef?: { current?: string | null };
}

/**
 * Together the cards cover the day from 0 to 24 without a gap, each starting at the hour where the
 * last one ends. Only an exact pair selects a card: [0, 17] would select none, though it spans two
 * of them.
 */
const cards: { name: string; Icon: IconToDraw; time: DayTime }[] = [
  { name: 'Before 12pm', Icon: Icons.DaySunriseIcon, time: [0, 12] },
  { name: '12pm - 5pm', Icon: Icons.SunnyIcon, time: [12, 17] },
  { name: 'After 5pm', Icon: Icons.MoonIcon, time: [17, 24] },
];

/**
 * Two arrays with the same hours aren't equal by `===`, so the pairs are compared as text: [0, 12]
 * becomes "0,12". This also matches pairs that the owner made itself.
 */
const isSame = (one: DayTime, other: DayTime) => String(one) === String(other);

/**
 * A shorter list after filtering means the part was chosen, so it stays out, along with any
 * duplicates. From [[0, 12], [17, 24]], tapping [0, 12] leaves [[17, 24]]; tapping it again puts
 * it at the end.
 */
const toggled = (times: readonly DayTime[], tapped: DayTime) => {
  const others = times.filter((time) => !isSame(time, tapped));
  return others.length < times.length ? others : [...times, tapped];
};

/** Parts of the day to choose. */
export const DayTimePicker = ({
  dayTimes,
  onDayTypePress,
  withoutIcon = false,
  disabled = false,
  disabledOpenNow,
  updateStateRef,
}: DayTimePickerProps) => {
  const tap = (tapped: DayTime) => {
    if (disabled) disabledOpenNow?.();
    onDayTypePress((times) => toggled(times, tapped));
    if (updateStateRef) updateStateRef.current = 'times';
  };
  return (
    <Row self="stretch" style={styles.cards}>
      {cards.map(({ name, Icon, time }) => {
        const selected = dayTimes.some((chosen) => isSame(chosen, time));
        // Grey wins over green here, while the border and background of a selected card stay
        // green.
        const color = disabled ? 'softGray' : selected ? 'primaryGreen500' : 'deepGray';
        return (
          <TouchableOpacity
            key={name}
            accessibilityRole="checkbox"
            aria-label={name}
            aria-checked={selected}
            onPress={() => tap(time)}
            style={[styles.card, withoutIcon ? styles.low : styles.high, selected && styles.selected]}
          >
            {!withoutIcon && <Icon size={24} color={Palette[color]} />}
            <MediumS1 align="center" color={color}>
              {name}
            </MediumS1>
            {!withoutIcon && selected && (
              <View style={styles.check}>
                <Icons.CheckIcon size={16} color={Palette[color]} />
              </View>
            )}
          </TouchableOpacity>
        );
      })}
    </Row>
  );
};

/**
 * A card without its icon is half as high: 44 instead of 88.
 */
const styles = StyleSheet.create({
  cards: { gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.grey,
    backgroundColor: Palette.white,
  },
  high: { height: 88 },
  low: { height: 44 },
  selected: { borderColor: Palette.primaryGreen500, backgroundColor: Palette.honeyDew },
  check: { position: 'absolute', top: 6, right: 6 },
});
