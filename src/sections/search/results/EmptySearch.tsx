/*
 * Draws a fixed text and one button that hands its press to `openAlertPage`, so the caller decides
 * what opens. `SearchScrollView` gives it to the list as its end when the search filter has no
 * keys.
 */
import { StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

/** What stands after the last result of a search without filters. */
export const EmptySearch = ({ openAlertPage }: { openAlertPage: () => void }) => (
  <View style={styles.block}>
    <SemiBoldM2 align="center">Not seeing spots you’re looking for?</SemiBoldM2>
    <RegularP align="center" color="mediumGray" margin={{ vertical: 24 }}>
      Don’t worry we can notify you when new spots are added that match this search
    </RegularP>
    <SecondaryButton title="Manage new spot alerts" onPress={openAlertPage} />
  </View>
);

const styles = StyleSheet.create({
  block: { paddingTop: 24, paddingHorizontal: 16 },
});
