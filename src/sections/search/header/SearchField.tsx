/*
 * Draws a rounded bar with two separate press targets: the icon and texts run `onPress`, the
 * slider button runs `onFilterPress`. It has no state and takes no typing. The header and the
 * quick search sheet both show it, so a search for its button can match twice while the sheet is
 * open.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { FilterBadge } from '@/ui/buttons/FilterBadge';
import { MediumS1, RegularS2 } from '@/ui/text/variants';

interface SearchFieldProps {
  /**
   * An empty string shows "Search location" in a lighter grey instead.
   */
  place: string;
  /** Below the place. */
  details?: string;
  /** How many filters are on. */
  filtersApply?: number;
  onPress: () => void;
  onFilterPress: () => void;
}

/** Looks like a field, opens what the search is made of, and holds the button of the filters. */
export const SearchField = ({
  place,
  details,
  filtersApply = 0,
  onPress,
  onFilterPress,
}: SearchFieldProps) => (
  <View style={styles.field}>
    <Pressable role="button" onPress={onPress} style={styles.search}>
      <Icons.SearchIcon size={20} />
      <View style={styles.texts}>
        <MediumS1 numberOfLines={1} color={place ? 'darkGray' : 'mediumGray'} style={styles.place}>
          {place || 'Search location'}
        </MediumS1>
        {details && (
          <RegularS2 numberOfLines={1} color="mediumGray">
            {details}
          </RegularS2>
        )}
      </View>
    </Pressable>
    <IconButton aria-label="Filters" onPress={onFilterPress}>
      <Icons.SettingsSliderIcon size={24} />
      <FilterBadge show={filtersApply > 0} count={filtersApply} />
    </IconButton>
  </View>
);

/**
 * The radius is half the height of 44, which makes the ends round. `minWidth: 0` lets the texts
 * shrink, so a long place is cut to one line and doesn't push the filter button out.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%', marginRight: 12 },
  texts: { flex: 1, minWidth: 0, marginLeft: 8 },
  place: { lineHeight: 18 },
});
