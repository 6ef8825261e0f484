/*
 * Shows the payouts of a single request as a list, with the heading and the total above and the
 * payout information below. The list is mounted in every state: the loader, the empty notice and
 * the failure take the place of the items, so the header and footer stay. The earnings screen
 * leads here even if its own request for payouts failed, hence the retry.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { PAYOUT_GUIDE } from '@/data/client/externalPages';
import { useGetPayouts } from '@/data/operations/earnings/hostEarnings';
import { currencyFormat } from '@/data/rules/money';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { MediumM1, RegularP } from '@/ui/text/variants';
import { PayoutsInfo } from '../PayoutsInfo';
import { NoPayouts } from './NoPayouts';
import { PayoutItem } from './PayoutItem';

/** What the host was paid. The server sends all of it at once. */
export const PayoutHistoryScreen = ({ navigation }: HostScreenProps<'PayoutHistory', HostPayoutsParams>) => {
  const { bottom } = useSafeAreaInsets();
  const { payouts, loading, error, refetch } = useGetPayouts();

  // FlatList shows this only while it has no items. The order matters: during loading there is no
  // error yet, so testing `error` first would claim that there are no payouts before the server
  // has answered.
  const inPlaceOfItems = () => {
    if (loading) return <Loader />;
    if (!error) return <NoPayouts />;
    return <LoadFailure text="Your payouts couldn’t be loaded." onRetryPress={refetch} />;
  };

  return (
    <FlatList
      data={payouts?.collection}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <PayoutItem payout={item} />}
      ListHeaderComponent={
        <View style={styles.header}>
          <MediumM1 role="heading">Payouts history</MediumM1>
          {payouts && <RegularP>Total earnings: {currencyFormat(payouts.metadata.totalEarnings)}</RegularP>}
        </View>
      }
      ListEmptyComponent={inPlaceOfItems()}
      ListFooterComponent={
        <PayoutsInfo openPayoutGuide={() => navigation.navigate('RootWebView', { url: PAYOUT_GUIDE })} />
      }
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    />
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { paddingHorizontal: 16 },
  header: { gap: 8, paddingVertical: 16 },
});
