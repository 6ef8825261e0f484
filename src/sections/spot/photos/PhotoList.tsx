import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PhotoTile } from '@/ui/images/PhotoTile';
import { RegularS1 } from '@/ui/text/variants';
import { PhotoItem, type PhotoListItem } from './PhotoItem';
import { CAPTION_HEIGHT, PICTURE_HEIGHT, ROW_PITCH } from './photoSizes';
import { usePhotoList } from './usePhotoList';

/** Stands for the request for more photos, at the end of a list. */
export const REQUEST_TILE = { index: 9999999999, id: '9999999999' };

type ListItem = PhotoListItem | typeof REQUEST_TILE;

interface PhotoListProps {
  images: readonly ListItem[];
  initialIndex?: number;
  /** Hears of the photo in sight, here and in the viewer. */
  onIndexChange: (index: number) => void;
  ListHeaderComponent?: ReactElement;
  /** Whose host the request tile asks. */
  spot?: { id: string };
  /** The list may end with the request tile, which the viewer doesn't show. */
  isTest?: boolean;
  /** Pictures in their own shape, with longer captions. */
  openedFromReviews?: boolean;
  /** No photo opens the viewer. */
  onlyList?: boolean;
}

const isPhoto = (item: ListItem): item is PhotoListItem => 'url' in item;

const placeOf = (_: unknown, index: number) => ({ length: ROW_PITCH, offset: index * ROW_PITCH, index });

/** Photos one below the other; a press opens one in the viewer. */
export const PhotoList = ({
  images,
  initialIndex = 0,
  onIndexChange,
  ListHeaderComponent,
  spot,
  isTest = false,
  openedFromReviews = false,
  onlyList,
}: PhotoListProps) => {
  const isRegular = !openedFromReviews && !ListHeaderComponent;
  const photos = images.filter(isPhoto);
  const { list, openIndex, onScroll, showImage } = usePhotoList({ photos, onIndexChange, isRegular });

  const renderItem = ({ item }: { item: ListItem }) => {
    if (!isPhoto(item)) {
      return spot && isTest ? (
        <PhotoTile spot={spot} height={PICTURE_HEIGHT} width="100%" style={styles.tile} />
      ) : null;
    }
    const { caption } = item;
    return (
      <>
        <PhotoItem
          item={item}
          showImage={showImage}
          opacity={item.index === openIndex ? 0 : 1}
          openedFromReviews={openedFromReviews}
          disabled={onlyList}
        />
        {openedFromReviews ? (
          !!caption && (
            <RegularS1 numberOfLines={4} style={styles.text}>
              {caption}
            </RegularS1>
          )
        ) : (
          <View style={styles.caption}>
            <RegularS1 numberOfLines={1} style={styles.text}>
              {caption}
            </RegularS1>
          </View>
        )}
      </>
    );
  };

  return (
    <FlatList
      ref={list}
      data={images}
      extraData={openIndex}
      keyExtractor={({ id, index }) => id ?? String(index)}
      renderItem={renderItem}
      ListHeaderComponent={ListHeaderComponent}
      initialNumToRender={10}
      {...(isRegular && { getItemLayout: placeOf, initialScrollIndex: initialIndex })}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false })
      }
      scrollEventThrottle={50}
      onScroll={onScroll}
    />
  );
};

const styles = StyleSheet.create({
  tile: { justifyContent: 'center', paddingTop: 0 },
  caption: { height: CAPTION_HEIGHT },
  text: { lineHeight: CAPTION_HEIGHT, paddingHorizontal: 16 },
});
