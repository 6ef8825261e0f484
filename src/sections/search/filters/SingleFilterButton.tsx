/*
 * Draws one pill for several uses: a plain button, a filter that can be ticked, or a larger choice
 * in a sheet. Whether `selected` is given decides the role it has for screen readers, and the
 * flags pick the size and the direction of its content. It keeps no state of its own.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { Text } from '@/ui/text/Text';

interface SingleFilterButtonProps {
  /**
   * May be empty, which leaves the icon alone. The spoken label falls back to this title, so such
   * a button needs an `aria-label`.
   */
  title: string;
  /** Undefined for a button that isn't a filter. */
  selected?: boolean;
  onPress: () => void;
  Icon?: IconToDraw;
  /** The larger look of the filter sheet. */
  filterButton?: boolean;
  /** The icon stands above the title, with more room around them. */
  withOutMargin?: boolean;
  /** How much of the free space in its row it takes. */
  flex?: number;
  /** Only greyed: a press counts. */
  disabled?: boolean;
  'aria-label'?: string;
}

export const SingleFilterButton = ({
  title,
  selected,
  onPress,
  Icon,
  filterButton = false,
  withOutMargin = false,
  flex = 1,
  disabled = false,
  'aria-label': label = title,
}: SingleFilterButtonProps) => {
  // Disabled is tested first and wins over selected: a button that is both has grey text and a
  // grey border, yet is still announced as checked.
  const color = disabled ? 'softGray' : selected ? 'primaryGreen500' : 'darkGray';
  // `selected` false gives an unticked checkbox, and undefined gives a button. `disabled` is not
  // handed to the touchable, which is why presses still arrive.
  return (
    <TouchableOpacity
      accessibilityRole={selected === undefined ? 'button' : 'checkbox'}
      aria-label={label}
      aria-checked={selected}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[
        styles.pill,
        filterButton && styles.filterButton,
        withOutMargin && styles.withOutMargin,
        { flexGrow: flex, borderColor: selected && !disabled ? Palette.primaryGreen500 : Palette.softGray },
      ]}
    >
      {Icon && <Icon size={filterButton ? 20 : 16} color={Palette[color]} />}
      {!!title && (
        <Text
          family={filterButton ? 'Regular' : 'Medium'}
          size="s1"
          align="center"
          color={color}
          style={disabled && styles.disabled}
        >
          {title}
        </Text>
      )}
    </TouchableOpacity>
  );
};

/**
 * A pill of 32 with a `hitSlop` of 6 above and below is 44 to press, as high as `filterButton` is
 * by itself.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 16,
    backgroundColor: Palette.white,
  },
  filterButton: { minHeight: 44, paddingHorizontal: 12, borderRadius: 22 },
  withOutMargin: { flexDirection: 'column', gap: 4, paddingHorizontal: 16, paddingVertical: 7 },
  disabled: { opacity: 0.6 },
});
