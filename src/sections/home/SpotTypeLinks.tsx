/*
 * Draws one pressable line for each entry of `SPOT_TYPES`, with its icon and name, and hands the
 * entry's filter to the parent, which opens the search. The names serve as React keys, so they
 * must differ. A new kind of spot needs only a new entry there.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { SearchFilter } from '@/sections/search/searchFilter';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';
import { SPOT_TYPES } from './spotTypes';

/** Searches for one kind of spot each. */
export const SpotTypeLinks = ({ onPress }: { onPress: (filter: SearchFilter) => void }) => (
  <View style={styles.block}>
    <SemiBoldM1 role="heading">Explore more spot types:</SemiBoldM1>
    {SPOT_TYPES.map(({ name, icon: Icon, filter }) => (
      <TouchableOpacity
        key={name}
        accessibilityRole="link"
        onPress={() => onPress(filter)}
        style={styles.line}
      >
        <Icon size={20} color={Palette.deepGray} />
        <RegularP flex={1}>{name}</RegularP>
        <Icons.ChevronRightIcon color={Palette.lightGray} />
      </TouchableOpacity>
    ))}
  </View>
);

/**
 * `minHeight` lets a line grow when a long name wraps.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    borderBottomWidth: 1,
    borderBottomColor: Palette.fogGray,
  },
});
