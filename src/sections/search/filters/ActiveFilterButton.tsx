/*
 * Draws a pill with a title and a mark that shows what a press would do: a cross while the filter
 * is selected, a plus once it is not. The button keeps no state, so colour, mark and
 * `aria-checked` all follow `selected`, and the parent must change that in answer to `onPress`.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { IconProps } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { RegularS1 } from '@/ui/text/variants';

/**
 * Paths are drawn on a 20 by 20 grid, so `size` scales the shape and its stroke together.
 */
const Mark = ({ path, size, color }: { path: string } & Required<IconProps>) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path d={path} stroke={color} strokeWidth={1.5} strokeLinecap="round" />
  </Svg>
);

const CloseForFilterIcon = ({ size = 20, color = Palette.primaryGreen500 }: IconProps) => (
  <Mark path="m6.5 6.5 7 7m0-7-7 7" size={size} color={color} />
);

const PlusForFilterIcon = () => <Mark path="M10 5v10m5-5H5" size={20} color={Palette.darkGray} />;

interface ActiveFilterButtonProps {
  title: string;
  selected: boolean;
  onPress: () => void;
}

/** A filter that is on, to be kept or taken off. */
export const ActiveFilterButton = ({ title, selected, onPress }: ActiveFilterButtonProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    aria-label={title}
    aria-checked={selected}
    hitSlop={{ top: 4, bottom: 4 }}
    onPress={onPress}
    style={[styles.chip, selected && styles.selected]}
  >
    <RegularS1 color={selected ? 'primaryGreen500' : 'darkGray'}>{title}</RegularS1>
    {selected ? <CloseForFilterIcon /> : <PlusForFilterIcon />}
  </TouchableOpacity>
);

/**
 * The chip is at least 36 high, and its `hitSlop` adds 4 above and below: 44 to press.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 36,
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  selected: { borderColor: Palette.primaryGreen500 },
});
