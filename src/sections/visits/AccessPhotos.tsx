/*
 * Arranges up to four pictures in one or two columns, all within a single button. The number of
 * pictures picks an entry of `COLUMNS`, whose numbers are places in `urls`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { NotAvailableLayout } from '@/ui/feedback/NotAvailableLayout';
import { LoadableImage } from '@/ui/images/LoadableImage';

interface AccessPhotosProps {
  urls?: readonly string[];
  onPress: () => void;
}

/** By the number of pictures: which of them stand in each column. */
const COLUMNS = [
  [],
  [[0]],
  [[0], [1]],
  [[0], [1, 2]],
  [
    [0, 2],
    [1, 3],
  ],
];
/**
 * Has to match the last entry of `COLUMNS`: a greater number would find no arrangement and leave
 * the grid empty.
 */
const MOST_SHOWN = 4;

/** The first pictures side by side, as one thing to press. */
export const AccessPhotos = ({ urls = [], onPress }: AccessPhotosProps) => {
  // Six pictures give 2, and the fourth one is covered with "2+". For four or fewer it is 0 or
  // negative, and the cover isn't shown.
  const hidden = urls.length - MOST_SHOWN;
  if (!urls.length) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Access photos"
      onPress={onPress}
      style={styles.grid}
    >
      {COLUMNS[Math.min(urls.length, MOST_SHOWN)]?.map((pictures) => (
        <View key={pictures.join()} style={styles.column}>
          {pictures.map((index) => (
            <View key={index} style={styles.picture}>
              <LoadableImage url={urls[index] ?? ''} style={StyleSheet.absoluteFill} />
              <NotAvailableLayout
                show={hidden > 0 && index === MOST_SHOWN - 1}
                text={`${hidden}+`}
                style={styles.rest}
              />
            </View>
          ))}
        </View>
      ))}
    </TouchableOpacity>
  );
};

/**
 * The height is fixed and the pictures share it: two in a column get (198 - 4) / 2 = 97 each.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 4, height: 198, borderRadius: 8, overflow: 'hidden' },
  column: { flex: 1, gap: 4 },
  picture: { flex: 1 },
  rest: { borderRadius: 0 },
});
