/*
 * Fills the deck's place when no card is left, with a heading that differs between a deck that has
 * been gone through and one that was empty from the start; a count of 0 means the latter.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

/** `totalCount` tells whether there has been anybody. */
export const PlaymatesEmptyComponent = ({ totalCount }: { totalCount: number }) => (
  <View style={styles.page}>
    <Icons.DogPawIcon />
    <SemiBoldM2 role="heading" margin={{ top: 10, bottom: 8 }}>
      {totalCount ? 'End of the pack' : 'No playmates yet'}
    </SemiBoldM2>
    <RegularP align="center">Check back later for more playmates</RegularP>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
});
