/*
 * Draws one suggested place as a pressable row: a pin, then the main text on up to two lines above
 * the secondary text on one. It holds no state; a press goes straight to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { PlaceSuggestion } from '@/platform/places';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { MediumP, MediumS2 } from '@/ui/text/variants';

/** A place that the typed text may mean. */
export const SearchRow = ({
  place: { structured_formatting: name },
  onPress,
}: {
  place: PlaceSuggestion;
  onPress: () => void;
}) => (
  <Row self="stretch" onPress={onPress} style={styles.row}>
    <Icons.PinIcon size={20} />
    <Column flex={1} margin={{ left: 14 }}>
      <MediumP numberOfLines={2}>{name.main_text}</MediumP>
      <MediumS2 numberOfLines={1} color="mediumGray" margin={{ top: 4 }}>
        {name.secondary_text}
      </MediumS2>
    </Column>
  </Row>
);

/**
 * A minimum and not a fixed height, so a name on two lines can make its row taller.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, paddingLeft: 10, paddingVertical: 6, marginBottom: 4 },
});
