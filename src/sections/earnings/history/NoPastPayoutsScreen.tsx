/*
 * Tells a host without payouts that there are none, with the payout information below. It sends no
 * request of its own: the earnings screen comes here when it counted zero payouts and that request
 * hadn't failed.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { PAYOUT_GUIDE } from '@/data/client/externalPages';
import { Palette } from '@/palette';
import { PayoutsInfo } from '../PayoutsInfo';
import { NoPayouts } from './NoPayouts';

export const NoPastPayoutsScreen = ({ navigation }: HostScreenProps<'NoPastPayout', HostPayoutsParams>) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
      <NoPayouts />
      <PayoutsInfo openPayoutGuide={() => navigation.navigate('RootWebView', { url: PAYOUT_GUIDE })} />
    </ScrollView>
  );
};

/**
 * With the content grown to the full height, `space-between` keeps the notice at the top and the
 * information at the bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 16 },
});
