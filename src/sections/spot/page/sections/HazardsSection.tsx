/*
 * Warns of dangers at a spot from two independent sources, the host's note and the presence of
 * water, and shows either or both.
 */
import { View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { RegularP, SemiBoldS1 } from '@/ui/text/variants';
import { hasWater } from '../../amenities';
import { WaterSafetyReminder } from '../../WaterSafetyReminder';
import { SpotSection } from './SpotSection';

/** What can harm a dog there, by the host's note and by the kind of place. */
export const HazardsSection = ({ spot }: { spot: Spot }) => {
  const { hazards } = spot;
  const water = hasWater(spot);
  // An empty note counts as none. A spot with water but no note still gets the section, with only
  // the water reminder in it.
  if (!hazards && !water) return null;
  return (
    <SpotSection title="Hazards">
      <View style={{ gap: 24 }}>
        {!!hazards && (
          <View>
            <SemiBoldS1 color="mediumGray">HOST NOTE</SemiBoldS1>
            <RegularP>{hazards}</RegularP>
          </View>
        )}
        {water && <WaterSafetyReminder showTitle />}
      </View>
    </SpotSection>
  );
};
