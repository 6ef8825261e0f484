import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { SemiBoldP } from '@/ui/text/variants';
import type { Price } from './usePricePreview';

interface TotalDueProps {
  title: string;
  price: Price | undefined;
}

/** What the card is charged, as the server has it. */
export const TotalDue = ({ title, price }: TotalDueProps) => (
  <View style={styles.band}>
    <SemiBoldP flex={1}>{title}</SemiBoldP>
    {/* A name of the text's own would be read in its place. */}
    <View role="group" aria-label="Total">
      {/* Before the first answer there is no price, which isn't a price of 0. */}
      <SemiBoldP>{price ? `$${price.totalDue ?? 0}` : '–'}</SemiBoldP>
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: 16,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Palette.transparentGreen10,
  },
});
