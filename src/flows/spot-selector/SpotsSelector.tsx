/*
 * Draws a pressable card with the picture and title of the current spot, and opens the spot picker
 * when it is pressed. The choice lives in the parent: the picker receives `setCurrentSpot` as its
 * `onPress`, and the card changes only once the parent passes a new `currentSpot`.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SpotImage } from '@/ui/images/SpotImage';
import { Row } from '@/ui/layout/Row';
import { RegularS1 } from '@/ui/text/variants';
import { ModalsName } from '../named-modals/ModalsName';
import { useShowModal } from '../named-modals/useShowModal';
import type { PickableSpot } from '../picker-modals/PickerSpotsModal';

interface SpotsSelectorProps<Spot> {
  spots: readonly Spot[];
  currentSpot?: Spot;
  setCurrentSpot: (spot: Spot) => void;
}

/** Chooses which of a host's spots a screen shows. */
export const SpotsSelector = <Spot extends PickableSpot>({
  spots,
  currentSpot,
  setCurrentSpot,
}: SpotsSelectorProps<Spot>) => {
  const { showModal } = useShowModal();
  // With one spot or none there is nothing to choose. The return comes after the hook, so the
  // order of hooks stays the same when the number of spots changes.
  if (spots.length < 2) return null;

  const choose = () =>
    showModal({ name: ModalsName.PickerSpots, params: { spots, onPress: setCurrentSpot } });
  return (
    <Row self="stretch" onPress={choose} style={styles.card}>
      <SpotImage spot={currentSpot} style={styles.picture} />
      <RegularS1 flex={1} numberOfLines={1} margin={{ horizontal: 8 }}>
        {currentSpot?.title}
      </RegularS1>
      <Icons.ChevronDownIcon color={Palette.lightGray} />
    </Row>
  );
};

const styles = StyleSheet.create({
  card: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: Palette.fogGray },
  picture: { width: 24, height: 24, borderRadius: 4, overflow: 'hidden' },
});
