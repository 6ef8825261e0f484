/*
 * Shows a grid of one large and two small photos as a single button, with the number of remaining
 * photos over the last one. Pressing it opens the full list at the first photo.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { getCroppedImage } from '@/data/rules/images';
import { Palette } from '@/palette';
import { NotAvailableLayout } from '@/ui/feedback/NotAvailableLayout';
import { usePhotosList } from './usePhotosList';

interface MultiPhotoComponentProps {
  spot: Spot;
  onBookPress: () => void;
}

/** The first three photos; a press anywhere opens all of them. */
export const MultiPhotoComponent = ({ spot, onBookPress }: MultiPhotoComponentProps) => {
  const openPhotos = usePhotosList(spot, { onBookPress, isTest: true });
  const photos = spot.spotPhotos ?? [];
  // Expects more than three photos, which the page checks before it picks this grid. With 5 photos
  // the overlay reads "+2"; with fewer than three, some sources would be undefined.
  const [first, second, third] = photos.map(({ image }) => getCroppedImage(image));

  // The images have empty labels because the button around them speaks for all of them, for
  // example "All 5 photos".
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`All ${photos.length} photos`}
      onPress={() => openPhotos(0)}
      style={styles.grid}
    >
      <Image accessibilityLabel="" source={first} contentFit="cover" style={styles.large} />
      <View style={styles.column}>
        <Image accessibilityLabel="" source={second} contentFit="cover" style={styles.small} />
        <View>
          <Image accessibilityLabel="" source={third} contentFit="cover" style={styles.small} />
          <NotAvailableLayout show text={`+${photos.length - 3}`} style={styles.overlay} />
        </View>
      </View>
    </TouchableOpacity>
  );
};

/**
 * The heights belong together: two small photos and the gap, 138 + 4 + 138, make the 280 of the
 * large one.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 4 },
  large: { flex: 1, height: 280, backgroundColor: Palette.showWhite },
  column: { flex: 0.53, gap: 4 },
  small: { height: 138, backgroundColor: Palette.showWhite },
  overlay: { borderRadius: 0 },
});
