import { createContext, memo, useContext } from 'react';
import { type CellRendererProps, StyleSheet, View } from 'react-native';
import { SpotListItem } from '@/sections/spot-cards/SpotListItem';
import type { FoundSpot } from '../documents';
import type { UserPosition } from './searchRequest';

interface SearchListItemProps {
  item: FoundSpot;
  /** Must stay good for the life of the row. */
  onPress: (spot: FoundSpot, photoIndex: number) => void;
}

export const CARD_PICTURE = { width: '100%', height: 220, borderRadius: 8 } as const;

/** Where the guest is. It reaches the cards past their cells, which stay as they are. */
export const UserPositionContext = createContext<UserPosition | null>(null);

export const SearchListItem = ({ item, onPress }: SearchListItemProps) => (
  <SpotListItem
    spot={item}
    onPress={onPress}
    currentPosition={useContext(UserPositionContext)}
    carouselMode
    showGradientHeader
    imageStyle={CARD_PICTURE}
    style={styles.card}
  />
);

/** Around a result. The list draws all its rows anew as the next ones come; they are heavy, so one waits for a new record. */
export const SearchListCell = memo(
  (props: CellRendererProps<FoundSpot>) => <View {...props} />,
  (before, after) => before.item === after.item,
);
SearchListCell.displayName = 'SearchListCell';

const styles = StyleSheet.create({
  card: { marginBottom: 32 },
});
