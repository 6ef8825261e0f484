/*
 * Draws the row above the deck, with the title on the left and a button with the current dog's
 * picture on the right. The button only asks the parent to open the picker; which dog is current
 * is decided there and comes back as a prop. Without a current dog the title stands alone.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { DogImage } from '@/ui/images/DogImage';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM1 } from '@/ui/text/variants';
import type { OwnDog } from './useDeck';

interface HeaderWithDogSelectorProps {
  dogs: readonly OwnDog[];
  currentDog: OwnDog | undefined;
  openDogsModal: () => void;
}

/** The deck's title, and for which of the user's dogs it is. */
export const HeaderWithDogSelector = ({ dogs, currentDog, openDogsModal }: HeaderWithDogSelectorProps) => {
  // With a single dog the picture stays, but the button is disabled and loses its arrow.
  const hasChoice = dogs.length > 1;
  return (
    <Row self="stretch" content="space-between" style={styles.row}>
      <SemiBoldM1 role="heading">Nearby playmates</SemiBoldM1>
      {currentDog && (
        <IconButton
          aria-label={`Playmates for ${currentDog.name ?? 'your dog'}`}
          disabled={!hasChoice}
          onPress={openDogsModal}
          style={styles.dog}
        >
          <DogImage dog={currentDog} style={styles.picture} />
          {hasChoice && <Icons.ChevronDownIcon size={12} color={Palette.deepGray} />}
        </IconButton>
      )}
    </Row>
  );
};

/**
 * `zIndex` and the white ground keep the row above the cards, which come later in the screen and
 * would otherwise be drawn over it.
 */
const styles = StyleSheet.create({
  row: { zIndex: 1, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24, backgroundColor: Palette.white },
  dog: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 24, height: 24, borderRadius: 4 },
});
