/*
 * Shows one spot as a row that can be pressed: picture, title and a line with either the number of
 * visits or the city.
 */
import { StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { spotCityState } from '@/data/rules/spots/spots';
import { SpotImage } from '@/ui/images/SpotImage';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';

/**
 * Generic so that `onPress` gets back the same type of spot that was passed in, with any extra
 * fields it has.
 */
interface SpotItemProps<Item> {
  spot: Item;
  /**
   * Null, undefined and 0 all lead to the city line.
   */
  visitsCount?: number | null;
  onPress: (spot: Item) => void;
}

export const SpotItem = <Item extends Spot>({ spot, visitsCount, onPress }: SpotItemProps<Item>) => (
  <Row self="stretch" onPress={() => onPress(spot)} style={styles.row}>
    <SpotImage spot={spot} style={styles.picture} />
    <View style={styles.texts}>
      <MediumP numberOfLines={2}>{spot.title}</MediumP>
      <RegularP color="deepGray">
        {visitsCount ? `Visited ${visitsCount} times` : spotCityState(spot)}
      </RegularP>
    </View>
  </Row>
);

const styles = StyleSheet.create({
  row: { gap: 16 },
  picture: { width: 72, height: 72, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
});
