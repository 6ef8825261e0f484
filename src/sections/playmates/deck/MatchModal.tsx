/*
 * Shows the sheet for a match, with both dogs' pictures and the ways on: the other dog's profile,
 * a chat with its owner, or back to the deck. It holds no state; each press calls back to the
 * parent, which decides when the sheet goes and what opens after it. `onModalHide` passes on that
 * the sheet is gone, and the parent's next step waits for that.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { KnownPlaymate } from '@/data/operations/dogs/playmates';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { MediumS1, RegularS1, SemiBoldM1 } from '@/ui/text/variants';

/**
 * Photos are all that is needed of the user's dog, while the other one also gives its name and
 * owner.
 */
type PicturedDog = Pick<KnownPlaymate, 'photos'>;

interface MatchModalProps extends SheetProps {
  onModalHide: () => void;
  openChat: (ownerId: string | undefined) => void;
  showDogsProfile: () => void;
  dog: KnownPlaymate | undefined;
  yourDog: PicturedDog | undefined;
}

const Picture = ({ dog, isOwn }: { dog: PicturedDog; isOwn?: boolean }) => {
  // The first photo stands for the dog. No list, an empty one or a photo without an image all lead
  // to the placeholder.
  const uri = dog.photos?.[0]?.image;
  return (
    <Image
      accessibilityLabel=""
      source={uri ? { uri } : require('../../../../assets/image/dog-photo-placeholder.png')}
      style={[styles.picture, isOwn ? styles.own : styles.other]}
    />
  );
};

/** Two dogs like each other. */
export const MatchModal = ({
  present,
  onClose,
  onModalHide,
  openChat,
  showDogsProfile,
  dog,
  yourDog,
}: MatchModalProps) => {
  // Both dogs must stay set until the sheet has hidden. If the parent cleared them on closing, the
  // sheet would be gone at once and its hiding never reported.
  if (!dog || !yourDog) return null;
  return (
    <CenteredCard
      title="It’s a match!"
      present={present}
      onClose={onClose}
      onModalHide={onModalHide}
      containerStyle={styles.card}
    >
      <View style={styles.content}>
        <View style={styles.pictures}>
          <Picture dog={dog} />
          <Picture dog={yourDog} isOwn />
          <View style={styles.paw}>
            <Icons.DogPawIcon size={23} />
          </View>
        </View>
        <SemiBoldM1 role="heading" margin={{ top: 16 }}>
          It’s a match!
        </SemiBoldM1>
        <RegularS1 align="center" margin={{ top: 6, bottom: 6 }}>
          Don’t keep them waiting, say hello now!
        </RegularS1>
        <MediumS1 color="primaryGreen500" align="center" margin={{ bottom: 24 }} onPress={showDogsProfile}>
          {`View ${dog.name ?? ''}’s profile`}
        </MediumS1>
        <Button title="Send a message" onPress={() => openChat(dog.owner?.id)} />
        <WideButton title="Keep swiping" onPress={onClose} style={styles.back} />
      </View>
    </CenteredCard>
  );
};

/**
 * Each picture moves 10 towards the other, so they overlap by 20 before they are turned 15 degrees
 * in opposite directions. The paw lies over that overlap.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 24, paddingBottom: 32 },
  content: { alignItems: 'center' },
  // The turned corners reach out of their row.
  pictures: { flexDirection: 'row', marginTop: 24 },
  picture: { flexShrink: 1, width: 146, height: 157, borderRadius: 6, resizeMode: 'cover' },
  other: { transform: [{ translateX: 10 }, { rotate: '-15deg' }] },
  own: { transform: [{ translateX: -10 }, { translateY: -4 }, { rotate: '15deg' }] },
  paw: {
    position: 'absolute',
    left: '46.5%',
    bottom: 80,
    alignItems: 'center',
    justifyContent: 'center',
    width: 43,
    height: 43,
    borderRadius: 22,
    backgroundColor: Palette.white,
  },
  back: { marginTop: 16 },
});
