/*
 * Fills the place of the favourites when an answer holds none. Without a filter it invites the
 * guest to explore; with one it suggests another filter and leaves out the icon and the button.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

interface NoFavoritesProps {
  /** There may be some at other times. */
  isFiltered: boolean;
  /**
   * Called only from the button of the unfiltered message.
   */
  onExplorePress: () => void;
}

/**
 * FavoritesScreen renders this after loading and failure are ruled out, so the texts may speak of
 * a real result.
 */
export const NoFavorites = ({ isFiltered, onExplorePress }: NoFavoritesProps) => (
  <View style={styles.block}>
    {!isFiltered && <Icons.LikeIcon size={54} color="rgba(58, 166, 72, 0.4)" />}
    <SemiBoldM2 align="center">{isFiltered ? 'No favorites found' : 'No favorites yet'}</SemiBoldM2>
    <RegularP align="center" color="mediumGray">
      {isFiltered
        ? 'Please try a different filter'
        : 'Find the perfect spot and set it as a favorite to find and book it in just a few taps.'}
    </RegularP>
    {!isFiltered && <SecondaryButton title="Explore spots" onPress={onExplorePress} />}
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16 },
});
