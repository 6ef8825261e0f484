/*
 * The notice that there are no payouts, used both by the screen for a host without any and by the
 * history when its list comes back empty.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

export const NoPayouts = () => (
  <View style={styles.block}>
    <Icons.PayoutIcon size={32} color={Palette.lightGray} />
    <SemiBoldM2 role="heading">No past payouts</SemiBoldM2>
    <RegularP align="center">There are no past payouts to display at this time.</RegularP>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12, paddingVertical: 48 },
});
