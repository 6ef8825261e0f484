/*
 * Draws the bar at the foot of the filter sheet: a line with the number of spots, and below it the
 * buttons to save or cancel. The filter and the counting function go to useSpotsCount, which gives
 * back the count and whether counting is under way. The two presses go straight to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { iosShadowStyle } from '@/ui/styles/shadows';
import { MediumS1 } from '@/ui/text/variants';
import { countTitle } from '../../countTitle';
import type { SearchFilter } from '../../searchFilter';
import { useSpotsCount } from './useSpotsCount';

interface FiltersFooterProps {
  filter: SearchFilter;
  countSpots: (filter: SearchFilter) => Promise<number | undefined>;
  onSavePress: () => void;
  onCancelPress: () => void;
}

/** Says how many spots the filters leave, before the guest goes to see them. */
export const FiltersFooter = ({ filter, countSpots, onSavePress, onCancelPress }: FiltersFooterProps) => {
  // The count is compared with undefined, so a count of 0 is still told. A number that is there
  // during a new count turns light gray beside the spinner.
  const { count, counting } = useSpotsCount(filter, countSpots);
  return (
    <View style={styles.bar}>
      <View aria-live="polite" style={styles.count}>
        {count !== undefined && (
          <MediumS1 color={counting ? 'lightGray' : 'darkGray'}>{countTitle(count)}</MediumS1>
        )}
        <Spinner size="small" show={counting} />
      </View>
      <FooterButton
        title="See results"
        shadow={false}
        onPress={onSavePress}
        onCancelPress={onCancelPress}
        style={styles.buttons}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 1,
    borderTopColor: Palette.fogGray,
    backgroundColor: Palette.white,
    ...iosShadowStyle,
  },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 20,
    marginTop: 12,
  },
  buttons: { paddingTop: 8 },
});
