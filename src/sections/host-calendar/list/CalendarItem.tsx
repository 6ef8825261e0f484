/*
 * Lays out one event as a pressable row of picture, name and time, with the line of the current
 * time drawn over it. Row and line share a wrapper, so the line's offset counts from the top of
 * the item.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ColorName } from '@/ui/styles/colors';
import { MediumP, RegularP } from '@/ui/text/variants';
import { CurrentTimeLine } from './CurrentTimeLine';

interface CalendarItemProps {
  picture: ReactNode;
  name: string;
  time: string;
  color: ColorName;
  backgroundColor: string;
  /**
   * Has to use the same scale as `offset`, or the line would cross the item at the wrong place.
   */
  height: number;
  /** Where the current time crosses it. */
  offset: number;
  onPress: () => void;
}

/** One event of a day. The longer it lasts, the higher it is. */
export const CalendarItem = ({
  picture,
  name,
  time,
  color,
  backgroundColor,
  height,
  offset,
  onPress,
}: CalendarItemProps) => (
  <View>
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={2}
      onPress={onPress}
      style={[styles.item, { height, backgroundColor }]}
    >
      {picture}
      <MediumP flex={1} numberOfLines={1} color={color}>
        {name}
      </MediumP>
      <RegularP color={color}>{time}</RegularP>
    </TouchableOpacity>
    <CurrentTimeLine offset={offset} />
  </View>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderRadius: 8 },
});
