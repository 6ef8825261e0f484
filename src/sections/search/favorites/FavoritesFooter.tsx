/*
 * Ends the list of favourites with a row of suggested spots and a button to explore more. The
 * suggestions come from the home page's data; as long as there are none, the row is left out and
 * the button stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { useHomePage } from '@/data/operations/home';
import type { Spot } from '@/data/operations/records';
import { CARD_MARGINS } from '@/data/rules/measures';
import { SpotRow } from '@/sections/spot-cards/SpotRow';
import { Button } from '@/ui/buttons/Button';

interface FavoritesFooterProps {
  hasFavorites: boolean;
  openSpot: (spot: Spot) => void;
  explore: () => void;
}

/** Leads on to spots that are no favourites yet. */
export const FavoritesFooter = ({ hasFavorites, openSpot, explore }: FavoritesFooterProps) => {
  const { home } = useHomePage();
  const others = home?.otherSpotsYouMayLike ?? [];
  // Without favourites the list shows a message of its own instead. The check follows the hook,
  // since hooks must run in the same order on every render.
  if (!hasFavorites) return null;
  return (
    <View style={styles.footer}>
      {others.length > 0 && (
        <SpotRow
          title="Other spots you may like"
          spots={others}
          onCardPress={openSpot}
          onMorePress={explore}
        />
      )}
      <View style={styles.button}>
        <Button title="Explore more spots" onPress={explore} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { gap: 32 },
  button: { paddingHorizontal: CARD_MARGINS },
});
