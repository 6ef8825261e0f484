/*
 * Lays out a title above a horizontal list of spot cards that ends in an arrow when there may be
 * more. The caller owns the spots and the handlers, and renderItem passes the handlers on to each
 * card.
 */
import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { HomeSpot } from '@/data/operations/home';
import { CARD_MARGINS } from '@/data/rules/measures';
import { SemiBoldM1 } from '@/ui/text/variants';
import { SeeMore } from './SeeMore';
import { SpotCard, type SpotCardProps } from './SpotCard';

/** The server sends as many when there are more. */
const LENGTH = 10;

export interface SpotRowProps extends Omit<SpotCardProps, 'spot'> {
  title: string;
  spots: readonly HomeSpot[];
  onMorePress: () => void;
}

/**
 * Kept outside the component, so the list gets the same function on each render.
 */
const keyOf = ({ id }: HomeSpot) => id;

/** Spots side by side under a title, from edge to edge of the screen. */
export const SpotRow = ({
  title,
  spots,
  onMorePress,
  onCardPress,
  onBookPress,
  usersPosition,
}: SpotRowProps) => {
  // Stays the same function while the handlers and the position do, which lets the list and the
  // memo of SpotCard skip work. A caller that makes new handlers on each render undoes this.
  const renderItem = useCallback(
    ({ item }: { item: HomeSpot }) => (
      <SpotCard
        spot={item}
        onCardPress={onCardPress}
        onBookPress={onBookPress}
        usersPosition={usersPosition}
      />
    ),
    [onCardPress, onBookPress, usersPosition],
  );
  // Nine spots show no arrow, ten show all with the arrow, and twelve show the first ten with it.
  return (
    <View>
      <SemiBoldM1 role="heading" style={styles.title}>
        {title}
      </SemiBoldM1>
      <FlatList
        horizontal
        data={spots.slice(0, LENGTH)}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListFooterComponent={<SeeMore show={spots.length >= LENGTH} onPress={onMorePress} />}
        ListFooterComponentStyle={styles.end}
        initialNumToRender={2}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
};

/**
 * The cards have padding inside the scrolled content, so the first one lines up with the title yet
 * can scroll to the edge.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 16, marginHorizontal: CARD_MARGINS },
  cards: { paddingHorizontal: CARD_MARGINS },
  end: { justifyContent: 'center' },
});
