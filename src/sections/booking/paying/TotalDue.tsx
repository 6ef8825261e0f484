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
    {/* Before the first answer there is no price, which isn't a price of 0. */}
    <SemiBoldP aria-label="Total">{price ? `$${price.totalDue ?? 0}` : '–'}</SemiBoldP>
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
