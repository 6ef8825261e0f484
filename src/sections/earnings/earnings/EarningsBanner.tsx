/*
 * Shows one sum in large type with a caption for its period. Which sum it is depends on the tab:
 * the total for "All time", otherwise the earnings of the period. In the other tabs the total
 * stands below as a link, and pressing it asks the owner to switch the tab; the banner itself
 * holds no state.
 */
import { StyleSheet, View } from 'react-native';
import type { Day } from '@/data/rules/days';
import { currencyFormat, inDollars } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { BoldM2, MediumP, RegularS1, SemiBoldS1 } from '@/ui/text/variants';
import { type EarningsTab, periodCaption } from './periods';

interface EarningsBannerProps {
  /**
   * Used in every tab, either as the large sum or in the link below it.
   */
  totalEarnings?: number | null;
  /** Those of the period. */
  guestEarnings?: number | null;
  currentTab: EarningsTab;
  /**
   * Serves the caption alone, together with `viewMonth`: neither of them selects the sum, so the
   * owner must pass earnings that match them.
   */
  currentDate: Day;
  viewMonth: Day;
  setCurrentTab: (tab: EarningsTab) => void;
}

export const EarningsBanner = ({
  totalEarnings,
  guestEarnings,
  currentTab,
  currentDate,
  viewMonth,
  setCurrentTab,
}: EarningsBannerProps) => {
  const isAllTime = currentTab === 'All time';
  // Splits the text at the point so that the cents can be smaller: "$17.71" becomes "$17" and
  // "71". The point is lost in the split and written again in front of the cents, so this relies
  // on a text with exactly one point.
  const [dollars, cents] = inDollars(isAllTime ? totalEarnings : guestEarnings).split('.');

  return (
    <Row items="flex-start" self="stretch" style={styles.banner}>
      <Icons.PayoutIcon size={24} color={Palette.primaryGreen500} />
      <View style={styles.texts}>
        <BoldM2 style={styles.dollars}>
          {dollars}
          <MediumP>.{cents}</MediumP>
        </BoldM2>
        <RegularS1>{periodCaption(currentTab, viewMonth, currentDate)}</RegularS1>
        {!isAllTime && (
          <Row hitSlop={{ bottom: 16 }} onPress={() => setCurrentTab('All time')} style={styles.total}>
            <SemiBoldS1 color="primaryGreen500">All time: {currencyFormat(totalEarnings)}</SemiBoldS1>
          </Row>
        )}
      </View>
    </Row>
  );
};

const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 12, backgroundColor: Palette.honeyDew },
  texts: { flex: 1, marginLeft: 16 },
  dollars: { fontSize: 32, lineHeight: 40 },
  total: { minHeight: 32 },
});
