/*
 * Lists the first amenities of a spot and offers a button for the rest; a spot without any gets no
 * section at all.
 */
import { View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { WideButton } from '@/ui/buttons/WideButton';
import { amenitiesInOrder } from '../../amenities';
import { AmenityListItem } from '../../AmenityListItem';
import { SpotSection } from './SpotSection';

const SHOWN = 6;

interface AmenitiesSectionProps {
  spot: Spot;
  /** Gets the number of all amenities. */
  onShowAllPress: (count: number) => void;
}

export const AmenitiesSection = ({ spot, onShowAllPress }: AmenitiesSectionProps) => {
  const amenities = amenitiesInOrder(spot);
  // Counted before the cut, so 9 amenities show 6 rows and "Show all 9 amenities", while exactly 6
  // show no button.
  const count = amenities.length;
  if (!count) return null;
  return (
    <SpotSection title="Amenities">
      <View style={{ gap: 16 }}>
        {amenities.slice(0, SHOWN).map((amenity) => (
          <AmenityListItem key={amenity.name} item={amenity} />
        ))}
        {count > SHOWN && (
          <WideButton title={`Show all ${count} amenities`} onPress={() => onShowAllPress(count)} />
        )}
      </View>
    </SpotSection>
  );
};
