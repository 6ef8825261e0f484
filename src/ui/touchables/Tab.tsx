/*
 * Draws a row of tabs and marks the one whose name equals `current`. No selection is kept here: a
 * press hands the tab's name to `onPress`, and the mark moves only once the owner passes another
 * `current`.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { capitalizeFirstLetter } from '../text/capitals';
import { MediumP } from '../text/variants';

interface TabProps<Name extends string> {
  selected: boolean;
  name: Name;
  onPress: (name: Name) => void;
}

/** Stands in a row with the role "tablist". */
export const Tab = <Name extends string>({ selected, name, onPress }: TabProps<Name>) => (
  <TouchableOpacity
    accessibilityRole="tab"
    aria-selected={selected}
    hitSlop={{ top: 12 }}
    onPress={() => onPress(name)}
    style={[styles.tab, selected && styles.selected]}
  >
    <MediumP color={selected ? 'primaryGreen500' : 'mediumGray'}>{capitalizeFirstLetter(name)}</MediumP>
  </TouchableOpacity>
);

interface TabsProps<Name extends string> {
  /**
   * Names serve as React keys, so none may come twice; each is also the tab's label, with its
   * first letter made a capital.
   */
  names: readonly Name[];
  current: Name;
  onPress: (name: Name) => void;
  style?: StyleProp<ViewStyle>;
}

export const Tabs = <Name extends string>({ names, current, onPress, style }: TabsProps<Name>) => (
  <Row role="tablist" style={style}>
    {names.map((name) => (
      <Tab key={name} name={name} selected={name === current} onPress={onPress} />
    ))}
  </Row>
);

/**
 * The selected tab gives up one unit of padding for its border, 7 + 1 = 8, so its height stays the
 * same when the selection moves.
 */
const styles = StyleSheet.create({
  tab: { marginRight: 24, paddingBottom: 8 },
  selected: { paddingBottom: 7, borderBottomWidth: 1, borderColor: Palette.primaryGreen500 },
});
