/*
 * Shows the hourly price of a spot, followed by the discounts and membership notes that apply to
 * it. Fields of the spot switch the single lines on and off, and the membership flag only affects
 * the link to learn more. The values are shown as they are; no total is worked out here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { inCredits } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { cardShadowStyle, textUnderline } from '@/ui/styles/shadows';
import { BoldP, MediumP, RegularP, RegularS1 } from '@/ui/text/variants';
import { SpotSection } from './SpotSection';

interface PricingSectionProps {
  spot: Spot;
  isRoamcardUser: boolean;
  onLearnPress: () => void;
}

/**
 * Shown for every spot; one that offers its own membership discounts gets a further sentence after
 * it.
 */
const MEMBERS = 'Members get discounts on all bookings at all spots by buying monthly credits!';

const Discount = ({ text }: { text: string }) => (
  <IconTitleStart>
    <Icons.CheckIcon color={Palette.primaryGreen500} />
    <RegularP>{text}</RegularP>
  </IconTitleStart>
);

/**
 * Kept as separate lines so that the notice can join them in two ways, depending on the width of
 * the window.
 */
const NOTICE = [
  'For a limited time, this spot can be booked',
  'without a membership to help the host get',
  'started.',
];

const NoMembershipNotice = () => {
  // Below 390 the parts are joined with spaces and wrap where they fit; from 390 on, line breaks
  // keep them as three lines. The hook renders the notice again when the window changes its size.
  const { width } = useWindowDimensions();
  return (
    <Row self="stretch" style={styles.notice}>
      <Icons.StarIcon size={16} color={Palette.alertWarning500} />
      {/* On narrow phones the lines would break once more. */}
      <RegularS1 flex={1}>{NOTICE.join(width < 390 ? ' ' : '\n')}</RegularS1>
    </Row>
  );
};

/** What a visit costs, and what makes it cheaper. */
export const PricingSection = ({ spot, isRoamcardUser, onLearnPress }: PricingSectionProps) => (
  <SpotSection title="Pricing">
    <View style={styles.lines}>
      <View style={styles.card}>
        <RegularP>
          <BoldP>{inCredits(spot.price)}</BoldP> per dog per hour
        </RegularP>
        <RegularS1 color="mediumGray">See the exact cost at checkout</RegularS1>
      </View>
      <Discount text="50% off all dogs after the 1st dog" />
      {spot.minimumLength != null && spot.minimumLength < 1 && (
        <Discount text="25% off hourly price for 30 min visit" />
      )}
      <IconTitleStart>
        <Icons.RoamcardIcon />
        <View>
          <RegularP>
            {spot.offerRoamcard ? `${MEMBERS} This spot offers additional discounts.` : MEMBERS}
          </RegularP>
          {!isRoamcardUser && (
            <Row onPress={onLearnPress} hitSlop={10} margin={{ top: 8 }}>
              <MediumP style={textUnderline}>Learn more</MediumP>
              <Icons.KeyboardArrowIcon />
            </Row>
          )}
        </View>
      </IconTitleStart>
      {spot.globalRequiredRoamcard !== undefined && !spot.globalRequiredRoamcard && <NoMembershipNotice />}
    </View>
  </SpotSection>
);

/**
 * The card has its own background, as the shadow is meant to surround a filled box.
 */
const styles = StyleSheet.create({
  lines: { gap: 16 },
  card: { ...cardShadowStyle, padding: 16, borderRadius: 8, backgroundColor: Palette.white },
  notice: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Palette.primaryGreen100,
    borderRadius: 10,
    backgroundColor: 'rgba(58, 166, 72, 0.10)',
  },
});
