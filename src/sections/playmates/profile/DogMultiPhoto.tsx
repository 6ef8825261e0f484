/*
 * Draws a dog's pictures as one pressable row, or a placeholder image that can't be pressed when
 * there is no first url. The number of urls decides how the row is divided. A press hands the
 * whole list and the dog's name to the DogsPhotosList page, so pictures that found no tile here
 * can still be reached.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { PlaymatesParams } from '@/app/routes/playmates';
import { concernSESize } from '@/data/device/screenSize';
import { NotAvailableLayout } from '@/ui/feedback/NotAvailableLayout';
import { LoadableImage } from '@/ui/images/LoadableImage';

interface DogMultiPhotoProps {
  urls: readonly string[];
  dogName?: string | null;
}

/**
 * The picture fills its tile absolutely, so the tile's size comes from the flex layout and not
 * from the image. The "+n" layer lies over it only when more is above zero.
 */
const Picture = ({ url, more = 0, style }: { url: string; more?: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.picture, style]}>
    <LoadableImage url={url} style={StyleSheet.absoluteFill} />
    <NotAvailableLayout show={more > 0} text={`+${more}`} style={styles.more} />
  </View>
);

/** Up to three of the dog's pictures; a press opens all of them. */
export const DogMultiPhoto = ({ urls, dogName }: DogMultiPhotoProps) => {
  const navigation = useNavigation<StackNavigationProp<PlaymatesParams>>();
  const [first, second, third] = urls;
  if (!first) {
    return (
      <Image
        accessibilityLabel=""
        source={require('../../../../assets/image/dog-photo-placeholder.png')}
        style={styles.placeholder}
      />
    );
  }
  // Two urls give two equal tiles side by side; with three or more, the second and third share a
  // column. Five urls give the third tile more = 5 - 3 = 2, so it reads "+2", while exactly three
  // give 0 and no layer.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`Photos of ${dogName ?? 'this dog'}, ${urls.length}`}
      activeOpacity={0.9}
      onPress={() => navigation.navigate('DogsPhotosList', { images: urls, dogName })}
      style={styles.pictures}
    >
      <Picture url={first} />
      {second && !third && <Picture url={second} />}
      {second && third && (
        <View style={styles.column}>
          <Picture url={second} />
          <Picture url={third} more={urls.length - 3} />
        </View>
      )}
    </TouchableOpacity>
  );
};

// The dog's name has to show above the deck's buttons.
const HEIGHT = concernSESize(280, 180);

/**
 * Built while the module loads, so HEIGHT has to be set above it.
 */
const styles = StyleSheet.create({
  placeholder: { width: '100%', height: HEIGHT, resizeMode: 'cover' },
  pictures: { flexDirection: 'row', gap: 4, height: HEIGHT, marginBottom: 16 },
  column: { flex: 1, gap: 4 },
  // A browser would drag the picture itself.
  picture: { flex: 1, overflow: 'hidden', pointerEvents: 'none' },
  more: { borderRadius: 0 },
});
