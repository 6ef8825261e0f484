/*
 * Draws one spot as a small white pill on the map, with its acres and an icon for a top spot. The
 * acres are rounded to two decimals, so 12.3456 shows as 12.35, and a size that is missing or 0
 * shows no text. The marker compares spots by id alone: neither a new `onPress` nor other changed
 * fields of the same spot draw it again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { MapPoint } from '@/platform/maps/types';
import { Marker } from '@/ui/maps/Marker';
import { MediumS2 } from '@/ui/text/variants';
import type { FoundSpot } from '../documents';

interface SpotMarkerProps {
  /**
   * Its own latitude and longitude serve as the marker's coordinate.
   */
  spot: FoundSpot & MapPoint;
  /** Must stay good for the life of the marker. */
  onPress: (spot: FoundSpot) => void;
}

/** A result on the map. It is drawn once: hundreds of them may show. */
export const SpotMarker = memo(
  ({ spot, onPress }: SpotMarkerProps) => (
    <Marker coordinate={spot} label={spot.title ?? undefined} onPress={() => onPress(spot)}>
      <View style={styles.pill}>
        {!!spot.size && <MediumS2 numberOfLines={1}>{Math.round(spot.size * 100) / 100} acres</MediumS2>}
        {spot.top && <Icons.TopSpotIcon size={16} color={Palette.primaryGreen500} />}
      </View>
    </Marker>
  ),
  (before, after) => before.spot.id === after.spot.id,
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 32,
    height: 24,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
});
