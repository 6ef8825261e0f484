/*
 * Gives a SpotListItem the width of a card in a horizontal row and puts an optional button below
 * it. Both handlers receive the spot as an argument, so a row can pass the same functions to all
 * its cards, and memo then skips the cards whose props stay the same.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet } from 'react-native';
import type { HomeSpot } from '@/data/operations/home';
import { CARD_MARGINS } from '@/data/rules/measures';
import { Button } from '@/ui/buttons/Button';
import { Column } from '@/ui/layout/Column';
import { useCardSizes } from '@/ui/layout/useCardSizes';
import { SpotListItem } from './SpotListItem';

export interface SpotCardProps {
  spot: HomeSpot;
  /**
   * SpotListItem calls it with the photo's index as a second argument, which this type leaves out.
   */
  onCardPress: (spot: HomeSpot) => void;
  /** Adds the button that books the spot. */
  onBookPress?: (spot: HomeSpot) => void;
  usersPosition?: ComponentProps<typeof SpotListItem>['currentPosition'];
}

/** A spot in a row of them. */
export const SpotCard = memo(({ spot, onCardPress, onBookPress, usersPosition }: SpotCardProps) => {
  const { itemWidth } = useCardSizes();
  return (
    <Column self="stretch" content="space-between" style={[styles.card, { width: itemWidth }]}>
      <SpotListItem
        spot={spot}
        onPress={onCardPress}
        currentPosition={usersPosition}
        imageStyle={styles.picture}
        style={styles.item}
      />
      {onBookPress && <Button title="Book" onPress={() => onBookPress(spot)} style={styles.button} />}
    </Column>
  );
});
// The function inside memo has no name of its own for React's tools to show.
SpotCard.displayName = 'SpotCard';

/**
 * Item and picture fill the card, so itemWidth alone decides how wide they are.
 */
const styles = StyleSheet.create({
  card: { marginRight: CARD_MARGINS },
  item: { width: '100%' },
  picture: { width: '100%', height: 220, borderRadius: 8 },
  button: { marginTop: 16 },
});
