/*
 * Lays out access photos in columns inside a single pressable grid, and tells how many more there
 * are than it has room for.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { NotAvailableLayout } from '@/ui/feedback/NotAvailableLayout';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { photoColumns } from '@/ui/images/photoColumns';

interface AccessPhotosProps {
  urls?: readonly string[];
  onPress: () => void;
}

/** The first pictures side by side, as one thing to press. */
export const AccessPhotos = ({ urls = [], onPress }: AccessPhotosProps) => {
  // Seven photos give 3, so the fourth picture is covered with "3+". Four give 0 and fewer give a
  // negative number, and then no picture is covered.
  const hidden = urls.length - 4;
  if (!urls.length) return null;
  // photoColumns gets only the number of photos and answers with indexes into urls, grouped by
  // column. Those indexes also serve as keys.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Access photos"
      onPress={onPress}
      style={styles.grid}
    >
      {photoColumns(urls.length).map((pictures) => (
        <View key={pictures.join()} style={styles.column}>
          {pictures.map((index) => (
            <View key={index} style={styles.picture}>
              <LoadableImage url={urls[index] ?? ''} style={StyleSheet.absoluteFill} />
              <NotAvailableLayout show={hidden > 0 && index === 3} text={`${hidden}+`} style={styles.rest} />
            </View>
          ))}
        </View>
      ))}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 4, height: 198, borderRadius: 8, overflow: 'hidden' },
  column: { flex: 1, gap: 4 },
  picture: { flex: 1 },
  rest: { borderRadius: 0 },
});
