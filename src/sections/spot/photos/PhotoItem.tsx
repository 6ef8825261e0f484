/*
 * Draws one photo of the list as a pressable picture with its credit in the corner. When the image
 * loads, its own size is kept in state, where it sets the height of a review's picture. A press
 * hands that size and the photo's index to `showImage`.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Photo } from '@/data/operations/records';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { ITEM_HEIGHT, PICTURE_HEIGHT, reviewPictureHeight, type Size } from './photoSizes';
import { SubmittedBy } from './SubmittedBy';

export interface PhotoListItem extends Photo {
  index: number;
  /** As large as the list shows it. */
  url: string;
}

interface PhotoItemProps {
  item: PhotoListItem;
  /** Gets the picture's own size, once it is known. */
  showImage: (index: number, size?: Size) => void;
  /** 0 while the photo is seen in the viewer, which lies over the list. */
  opacity: number;
  openedFromReviews?: boolean;
  disabled?: boolean;
}

/**
 * The comparison at the end looks at id, url and opacity. A new `showImage` alone therefore
 * redraws nothing, and a photo goes on calling the one from its last redraw.
 */
export const PhotoItem = memo(
  function PhotoItem({ item, showImage, opacity, openedFromReviews, disabled }: PhotoItemProps) {
    const { width } = useWindowDimensions();
    const [measured, setMeasured] = useState<{ url: string; size: Size }>();
    // The size is tied to its url: when the item changes, the old picture's measure is dropped
    // until the new one loads.
    const size = measured?.url === item.url ? measured.size : undefined;
    // Outside reviews the height is fixed, as `PhotoList` computes offsets from equal rows.
    const height = openedFromReviews ? reviewPictureHeight(size, width) : PICTURE_HEIGHT;

    return (
      <Pressable
        role={disabled ? 'img' : 'button'}
        aria-label={`Photo ${item.index + 1}`}
        disabled={disabled}
        onPress={() => showImage(item.index, size)}
        style={[styles.row, { height, opacity }]}
      >
        <LoadableImage
          url={item.url}
          onLoad={({ source }) =>
            setMeasured({ url: item.url, size: { width: source.width, height: source.height } })
          }
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.credit}>
          <SubmittedBy item={item} />
        </View>
      </Pressable>
    );
  },
  (before, after) =>
    before.item.id === after.item.id &&
    before.item.url === after.item.url &&
    before.opacity === after.opacity,
);

const styles = StyleSheet.create({
  row: { marginBottom: ITEM_HEIGHT - PICTURE_HEIGHT },
  credit: { position: 'absolute', right: 5, bottom: 5 },
});
