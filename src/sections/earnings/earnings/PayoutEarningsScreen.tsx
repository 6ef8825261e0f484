/*
 * Lays out what `useEarnings` returns; the one state kept here is whether the picker is open. The
 * tab decides the title of the period, which picker belongs to it and whether the period can be
 * pressed at all. The loader replaces the whole screen at first, while a failure is told between
 * the figures and the rows, which stay usable.
 */
import pluralize from 'pluralize';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { PAYOUT_GUIDE } from '@/data/client/externalPages';
import { today } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM2 } from '@/ui/text/variants';
import { PayoutsInfo } from '../PayoutsInfo';
import { EarningsBanner } from './EarningsBanner';
import { EarningsRow } from './EarningsRow';
import { EarningsTabs } from './EarningsTabs';
import { periodTitle } from './periods';
import { PickerMonthEarningsModal, PickerYearEarningsModal } from './pickers';
import { useEarnings } from './useEarnings';

/** What the host earned in a month, in a year or in all, and the ways to the payouts. */
export const PayoutEarningsScreen = ({
  navigation,
}: HostScreenProps<'PayoutEarnings', HostPayoutsParams>) => {
  const { bottom } = useSafeAreaInsets();
  // What stays in `earnings` is the two sums, `loading`, `failed` and `tryAgain`.
  const { tab, changeTab, viewMonth, payoutsCount, payoutsFailed, payoutEnabled, ...earnings } =
    useEarnings();
  const [picking, setPicking] = useState(false);
  // All time has no period to choose, so its row gets neither a press handler nor a chevron.
  const isAllTime = tab === 'All time';
  // 'All time' falls to the year picker too, but on that tab the row that opens it can't be
  // pressed.
  const Picker = tab === 'Monthly' ? PickerMonthEarningsModal : PickerYearEarningsModal;

  // Must stay below the hooks, which have to run in the same order on every render. Returning here
  // unmounts the scroll view, though `picking` is kept, as it belongs to this component.
  if (earnings.loading) return <Loader />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
      <EarningsTabs current={tab} onTabPress={changeTab} />
      <Row onPress={isAllTime ? undefined : () => setPicking(true)} style={styles.period}>
        <SemiBoldM2>{periodTitle(tab, viewMonth)}</SemiBoldM2>
        {!isAllTime && <Icons.ChevronDownIcon color={Palette.deepGray} />}
      </Row>
      <EarningsBanner
        totalEarnings={earnings.totalEarnings}
        guestEarnings={earnings.guestEarnings}
        currentTab={tab}
        currentDate={today()}
        viewMonth={viewMonth}
        setCurrentTab={changeTab}
      />
      {earnings.failed && (
        <LoadFailure text="Some of your earnings couldn’t be loaded." onRetryPress={earnings.tryAgain} />
      )}
      <View style={styles.rows}>
        <EarningsRow
          Icon={Icons.ClockHistoryIcon}
          title="Payouts history"
          description={pluralize('transaction', payoutsCount, true)}
          // Without an answer nobody knows that there are none; the history asks again.
          onPress={() =>
            navigation.navigate(payoutsCount || payoutsFailed ? 'PayoutHistory' : 'NoPastPayout')
          }
        />
        <Divider />
        <EarningsRow
          Icon={Icons.BankIcon}
          title="Payout method"
          description={payoutEnabled ? 'Manage how Fennock pays you' : 'Setup required'}
          color={payoutEnabled ? undefined : 'alertWarning600'}
          onPress={() => navigation.navigate(payoutEnabled ? 'PayoutMethod' : 'PayoutNewAccount')}
        />
        <Divider />
      </View>
      <PayoutsInfo openPayoutGuide={() => navigation.navigate('RootWebView', { url: PAYOUT_GUIDE })} />
      {picking && <Picker onModalHide={() => setPicking(false)} />}
    </ScrollView>
  );
};

/**
 * Both `content` and `rows` grow, so on a tall screen the rows take the spare height and push the
 * payout information to the bottom; on a short one everything scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, paddingHorizontal: 16 },
  period: { gap: 8, minHeight: 56 },
  rows: { flexGrow: 1, paddingTop: 8 },
});
