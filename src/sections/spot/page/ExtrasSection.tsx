/*
 * Previews a spot's extras, with a button to the full list when some are left out. A spot without
 * extras gets no section.
 */
import { View } from 'react-native';
import type { Spot } from '@/app/routes';
import { WideButton } from '@/ui/buttons/WideButton';
import { SpotSection } from '../SpotSection';
import { ExtraItem } from './ExtraItem';

/**
 * With 3 extras there is no button; with 4 it reads “Show all 4 extras”.
 */
const SHOWN = 3;

export const ExtrasSection = ({ spot, onShowAllPress }: { spot: Spot; onShowAllPress: () => void }) => {
  const extras = spot.extras ?? [];
  if (!extras.length) return null;
  return (
    <SpotSection title="Extras">
      <View style={{ gap: 16 }}>
        {extras.slice(0, SHOWN).map((extra) => (
          <ExtraItem key={extra.id} extra={extra} />
        ))}
        {extras.length > SHOWN && (
          <WideButton title={`Show all ${extras.length} extras`} onPress={onShowAllPress} />
        )}
      </View>
    </SpotSection>
  );
};
