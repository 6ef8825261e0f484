/*
 * Shows a pin with the spot's city and state, followed by the distance when there is one.
 */
import { StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { spotCityState } from '@/data/rules/spots/spots';
import { Icons } from '@/icons/Icons';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';

interface PlaceLineProps {
  spot: Spot;
  /** In miles, as it is shown. */
  distance: string | null;
}

/**
 * A distance of "12" adds "• 12 mi from you"; null adds nothing. Long text wraps beside the pin,
 * which stays at the top.
 */
export const PlaceLine = ({ spot, distance }: PlaceLineProps) => (
  <Row items="flex-start" self="stretch">
    <View style={styles.icon}>
      <Icons.PinIcon size={16} />
    </View>
    <RegularP flex={1}>
      {spotCityState(spot)} {distance && `• ${distance} mi from you`}
    </RegularP>
  </Row>
);

const styles = StyleSheet.create({
  // Level with the first line of the text.
  icon: { marginTop: 4, marginRight: 8 },
});
