/*
 * Draws a plan as a radio card with its billing, monthly price and suggested visits, and hands the
 * plan back to the caller on a press. It keeps no state: selected decides the border, shadow and
 * bold price. cardBadges places the plan's selling point on a band at the top or bottom or in a
 * line among the texts, depending on the test groups.
 */
import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import type { TestGroups } from '@/data/test-groups/groups';
import { Palette } from '@/palette';
import { colorOf } from '@/ui/styles/colors';
import { roamcardShadowCard } from '@/ui/styles/shadows';
import { BoldP, RegularP, RegularS2, SemiBoldS2 } from '@/ui/text/variants';
import { cardBadges } from './cardTexts';
import { billingOf } from './plans';

interface RoamcardOptionCardProps {
  type: RoamcardPlan;
  selected: boolean;
  onPress: (type: RoamcardPlan) => void;
  checkoutFreeTrial?: boolean;
  /** Whether it is the member's own tier, where a page tells that. */
  currentTier?: boolean;
  /** Only the sign-up has test groups for it. */
  testGroups?: TestGroups;
}

/**
 * The caller gives the edge style because the band must round just the two corners that meet the
 * card's own.
 */
const Band = ({ text, color, edge }: { text: string; color: string; edge: ViewStyle }) => (
  <View style={[styles.band, edge, { backgroundColor: colorOf(color) }]}>
    <SemiBoldS2 align="center" color="white">
      {text}
    </SemiBoldS2>
  </View>
);

/** One plan to choose. */
export const RoamcardOptionCard = ({
  type,
  selected,
  onPress,
  checkoutFreeTrial,
  currentTier,
  testGroups,
}: RoamcardOptionCardProps) => {
  // top may be false as well as undefined, when the plan isn't the best one, and either leaves out
  // the band.
  const { top, line, bottom } = cardBadges(type, selected, testGroups);
  // Capitalised so that JSX treats the variable as a component.
  const Price = selected ? BoldP : RegularP;
  // currentTier has three states: undefined leaves out its line, true names the tier, and false
  // keeps a blank line so that the texts stay level with those of the member's own card.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      activeOpacity={0.8}
      onPress={() => onPress(type)}
      style={[styles.card, selected && styles.selected]}
    >
      {top && <Band {...top} edge={styles.top} />}
      <View style={styles.texts}>
        {currentTier !== undefined && <SemiBoldS2>{currentTier ? 'Current tier' : ' '}</SemiBoldS2>}
        <RegularS2 align="center">{`Billed ${billingOf(type).paid}`}</RegularS2>
        {checkoutFreeTrial && !testGroups?.appKestrowMobile && (
          <RegularS2 align="center">$0 today, then</RegularS2>
        )}
        <Price>{`$${type.price}/mo`}</Price>
        <RegularS2 align="center">{`Best for\n${type.visits}`}</RegularS2>
        {line && (
          <RegularS2 align="center" color="mediumGray">
            {line}
          </RegularS2>
        )}
      </View>
      {bottom && <Band {...bottom} edge={styles.bottom} />}
    </TouchableOpacity>
  );
};

/**
 * A basis of 0 with equal growth shares the width evenly. In a PlanCards strip 375 wide, three
 * cards get (375 - 32 - 12) / 3, about 110 each; four would get about 81, so the minimum of 88
 * makes the row overflow. The band radius of 7 is the card's 8 less its border of 1.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: 0,
    minWidth: 88,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
  selected: { borderColor: Palette.primaryGreen500, ...roamcardShadowCard },
  band: { paddingVertical: 4, paddingHorizontal: 4 },
  // Cutting the bands off at the card's corners would cut off its shadow too.
  top: { borderTopLeftRadius: 7, borderTopRightRadius: 7 },
  bottom: { borderBottomLeftRadius: 7, borderBottomRightRadius: 7 },
  texts: { flexGrow: 1, alignItems: 'center', gap: 4, paddingVertical: 12, paddingHorizontal: 4 },
});
