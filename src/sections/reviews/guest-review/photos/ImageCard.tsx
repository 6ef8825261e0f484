/*
 * Shows one picture of the review as a card, with a button that reports it for removal.
 */
import { StyleSheet, View } from 'react-native';
import { getCroppedImage } from '@/data/rules/images';
import { Palette } from '@/palette';
import { CloseRoundOutlineButton } from '@/ui/buttons/CloseRoundOutlineButton';
import { LoadableImage } from '@/ui/images/LoadableImage';
import type { ReviewPhoto } from '../reviewDraft';

interface ImageCardProps {
  item: ReviewPhoto;
  /**
   * Gets the whole photo and only reports the wish; the card stays until the list above it is
   * rendered without the photo.
   */
  onRemovePress: (photo: ReviewPhoto) => void;
}

export const ImageCard = ({ item, onRemovePress }: ImageCardProps) => (
  <View style={styles.card}>
    <LoadableImage url={getCroppedImage(item.imageAws ?? '', 400)} style={StyleSheet.absoluteFill} />
    <CloseRoundOutlineButton
      aria-label="Remove picture"
      onPress={() => onRemovePress(item)}
      style={styles.remove}
    />
  </View>
);

/**
 * The image fills the card through absolute positioning, so `overflow` has to be hidden for the
 * rounded corners to cut it.
 */
const styles = StyleSheet.create({
  card: {
    height: 200,
    marginBottom: 24,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Palette.showWhite,
  },
  remove: { top: 8, right: 8 },
});
