import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { SpotListItem } from '@/sections/spot-cards/SpotListItem';
import type { FoundSpot } from '../documents';
import type { UserPosition } from './searchRequest';

interface SearchListItemProps {
  item: FoundSpot;
  /** Must stay good for the life of the row. */
  onPress: (spot: FoundSpot, photoIndex: number) => void;
  currentPosition: UserPosition;
}

export const CARD_PICTURE = { width: '100%', height: 220, borderRadius: 8 } as const;

/** A result of the search. Rows are heavy, so one is drawn again only for another spot. */
export const SearchListItem = memo(
  ({ item, onPress, currentPosition }: SearchListItemProps) => (
    <SpotListItem
      spot={item}
      onPress={onPress}
      currentPosition={currentPosition}
      carouselMode
      showGradientHeader
      imageStyle={CARD_PICTURE}
      style={styles.card}
    />
  ),
  (before, after) => before.item.id === after.item.id,
);

const styles = StyleSheet.create({
  card: { marginBottom: 32 },
});
