/*
 * Shows the chosen plan's price, the main button and up to two lines beneath it. footerTexts
 * decides from the plan and the page's state which texts there are, and a part without a text is
 * left out. The button's title, loading and disabled states come straight from the page.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import type { TestGroups } from '@/data/test-groups/groups';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Row } from '@/ui/layout/Row';
import { footerEdgeStyle } from '@/ui/styles/shadows';
import { MediumP, RegularS1, SemiBoldM1 } from '@/ui/text/variants';
import { footerTexts } from './footerTexts';

interface RoamcardFooterProps {
  type: RoamcardPlan;
  buttonTitle: string;
  onStartPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  /**
   * Renamed to trial on its way to footerTexts.
   */
  checkoutFreeTrial?: boolean;
  /**
   * This flag, isSelectingTier and testGroups aren't read here but collected in state and passed
   * on, so a further prop that isn't destructured would reach footerTexts too.
   */
  canSkip?: boolean;
  isSelectingTier?: boolean;
  testGroups?: TestGroups;
}

/** The bar with the chosen plan and the button that goes on with it. */
export const RoamcardFooter = ({
  type,
  buttonTitle,
  onStartPress,
  loading,
  disabled,
  checkoutFreeTrial,
  ...state
}: RoamcardFooterProps) => {
  // The larger of the two wins: an inset of 34 gives a padding of 34, and an inset of 0 still
  // leaves 16 below the content.
  const { bottom } = useSafeAreaInsets();
  const { price, billing, notice } = footerTexts({ plan: type, trial: checkoutFreeTrial, ...state });
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(16, bottom) }]}>
      {price && (
        <Row self="stretch" content="space-between">
          <MediumP>{price.name}</MediumP>
          <SemiBoldM1 color="primaryGreen500">{price.amount}</SemiBoldM1>
        </Row>
      )}
      <Button title={buttonTitle} onPress={onStartPress} loading={loading} disabled={disabled} />
      {billing && (
        <RegularS1 align="center" color="mediumGray">
          {billing}
        </RegularS1>
      )}
      {notice && (
        <Row self="center" style={styles.notice}>
          <Icons.RoamcardIcon size={24} />
          <RegularS1>{notice}</RegularS1>
        </Row>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 8, paddingTop: 16, paddingHorizontal: 16, backgroundColor: Palette.white, ...footerEdgeStyle },
  notice: { gap: 8 },
});
