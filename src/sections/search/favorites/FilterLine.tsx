/*
 * Shows the chosen availability as a single line, cut off if it is too long, and passes presses on
 * to the screen, which opens the form.
 */
import { StyleSheet } from 'react-native';
import type { AvailableTime } from '@/data/operations/records';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularS1 } from '@/ui/text/variants';
import { filterText } from './favoritesFilter';

interface FilterLineProps {
  filter: Partial<AvailableTime>;
  onPress: () => void;
}

/** When the favourites should be free; opens the form to change it. */
export const FilterLine = ({ filter, onPress }: FilterLineProps) => {
  // The date decides the colours as it decides the text: without one, filterText gives only its
  // prompt, and the line turns pale to match. The const assertion keeps the colour names as
  // literal types.
  const [borderColor, iconColor, color] = filter.startDate
    ? ([Palette.softGray, Palette.mediumGray, 'darkGray'] as const)
    : ([Palette.fogGray, Palette.lightGray, 'lightGray'] as const);
  return (
    <Row self="stretch" onPress={onPress} style={[styles.line, { borderColor }]}>
      <Icons.FunnelOutlineIcon color={iconColor} />
      <RegularS1 flex={1} numberOfLines={1} color={color}>
        {filterText(filter)}
      </RegularS1>
      <Icons.ChevronDownIcon color={iconColor} />
    </Row>
  );
};

const styles = StyleSheet.create({
  line: { gap: 12, height: 48, marginTop: 16, paddingHorizontal: 12, borderWidth: 1, borderRadius: 4 },
});
