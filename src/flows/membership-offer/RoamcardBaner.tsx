/*
 * Draws a card that invites to the membership and calls `onOpenPress` from its button. Two things
 * choose the words: a past trial leads to the plain discount offer, otherwise the test group
 * decides between 40 and 10 free credits. The card doesn't check for an active membership, so its
 * caller decides who sees it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface RoamcardBanerProps {
  onOpenPress: () => void;
  /**
   * Null and undefined count as no trial, so the gift shows until the value is known to be true.
   */
  hasRoamcardTrial?: boolean | null;
  /** Adds the spacing of a card on the home screen. */
  isCarousel?: boolean;
  /**
   * Applied last, so it overrides both the card's look and the carousel spacing.
   */
  style?: StyleProp<ViewStyle>;
}

/** Invites a guest without a membership to it. */
export const RoamcardBaner = ({ onOpenPress, hasRoamcardTrial, isCarousel, style }: RoamcardBanerProps) => {
  // Without a provider, without groups or without the flag this is falsy, and the offer falls back
  // to 10 credits.
  const fortyCredits = useTestGroupsContext()?.testGroups?.appFortyCreditMaxMobile;
  const gift = fortyCredits ? 'Get 40 FREE credits for your first booking' : 'Get 10 FREE credits!';

  return (
    <Row items="flex-start" self="stretch" style={[styles.card, isCarousel && styles.inColumn, style]}>
      <Icons.RoamcardIcon />
      <Column flex={1} margin={{ left: 12 }}>
        <SemiBoldP>{hasRoamcardTrial ? 'Become a member' : gift}</SemiBoldP>
        <RegularP margin={{ top: 4 }}>
          {hasRoamcardTrial
            ? 'Get discounts on all bookings at all spots by buying monthly or annual credits!'
            : 'Try membership for free for 7 days. Cancel anytime. Post-trial, buy credit monthly or annually for discounts.'}
        </RegularP>
        <SecondaryButton title="Learn more" onPress={onOpenPress} style={styles.button} />
      </Column>
    </Row>
  );
};

/**
 * The button sets `alignSelf` to stay as wide as its title instead of stretching across the
 * column.
 */
const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.primaryGreen100,
    backgroundColor: Palette.primaryGreen100,
  },
  inColumn: { marginBottom: 32, marginHorizontal: 16 },
  button: { alignSelf: 'flex-start', marginTop: 16, backgroundColor: Palette.white },
});
