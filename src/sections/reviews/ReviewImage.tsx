/*
 * Arranges a review's photos in columns that act as one button. photoColumns gives the indexes of
 * the urls for each column, and the heights here depend on the count. A single photo is narrowed
 * to half the width once it has loaded and proves to be upright.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { NotAvailableLayout } from '@/ui/feedback/NotAvailableLayout';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { photoColumns } from '@/ui/images/photoColumns';

interface ReviewImageProps {
  urls: readonly string[];
  onPress: () => void;
}

const FULL_HEIGHT = 198;
/**
 * Two halves and the gap of 4 between them make 97 + 4 + 97 = 198, level with the full tile beside
 * them.
 */
const HALF_HEIGHT = 97;

/** The first four pictures of a review. */
export const ReviewImage = ({ urls, onPress }: ReviewImageProps) => {
  // Every photo sets this on loading, but it is used only when there is one. A square counts as a
  // portrait.
  const [isPortrait, setIsPortrait] = useState(false);
  // Has to stay below useState, since hooks must run on every render.
  if (!urls.length) return null;
  // Only the pair among three photos is halved. Four photos keep full tiles, so the grid grows to
  // 198 + 4 + 198 = 400.
  const heightIn = (column: number[]) =>
    urls.length === 3 && column.length === 2 ? HALF_HEIGHT : FULL_HEIGHT;

  // The overlay lies on the fourth tile, index 3, and needs a fifth url: 4 urls show none, 5 show
  // "4+". The label tells the full count.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`Photos, ${urls.length}`}
      onPress={onPress}
      style={[styles.grid, urls.length === 1 && isPortrait && styles.half]}
    >
      {photoColumns(urls.length).map((column, index) => (
        <View key={index} style={styles.column}>
          {column.map((picture) => (
            <View key={picture} style={{ height: heightIn(column) }}>
              <LoadableImage
                url={urls[picture]!}
                onLoad={({ source }) => setIsPortrait(source.height >= source.width)}
                style={styles.picture}
              />
              <NotAvailableLayout show={picture === 3 && urls.length > 4} text="4+" style={styles.overlay} />
            </View>
          ))}
        </View>
      ))}
    </TouchableOpacity>
  );
};

/**
 * The grid clips its content to the rounded corners, so the overlay needs no radius of its own.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 4, borderRadius: 8, overflow: 'hidden' },
  half: { width: '50%' },
  column: { flex: 1, gap: 4 },
  picture: { width: '100%', height: '100%' },
  overlay: { borderRadius: 0 },
});
