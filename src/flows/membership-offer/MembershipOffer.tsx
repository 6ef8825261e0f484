/*
 * Shows the price of the membership with one of two pitches: a free trial with gift credits, or
 * plain discounts for a person who already had the trial. It holds no state, and the button just
 * calls `onLearnPress`.
 */
import { currencyFormat } from '@/data/rules/money';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { MediumS2, RegularS1, SemiBoldP } from '@/ui/text/variants';

interface MembershipOfferProps {
  /**
   * Wins over `fortyCredits`: after a trial neither gift is mentioned.
   */
  hadTrial: boolean;
  /** The test group that is offered 40 credits in place of 10. */
  fortyCredits: boolean;
  onLearnPress: () => void;
}

/**
 * A whole amount that goes through `currencyFormat` for display; it is a constant here and isn't
 * read from the server.
 */
const MONTHLY_PRICE = 20;

export const MembershipOffer = ({ hadTrial, fortyCredits, onLearnPress }: MembershipOfferProps) => {
  // Worked out in either case, but drawn only when `hadTrial` is false.
  const gift = fortyCredits ? 'Get 40 FREE credits for your first booking' : 'Get 10 FREE credits!';
  return (
    <>
      <SemiBoldP align="center" margin={{ top: 16 }}>
        {hadTrial ? 'Become a member!' : gift}
      </SemiBoldP>
      <RegularS1 align="center" margin={{ top: 8, bottom: 16 }}>
        {hadTrial
          ? 'Get discounts on all bookings at all spots by buying monthly credits!'
          : 'With a 7-day free trial. Cancel anytime. Post-trial, buy credit monthly for discounts.'}
      </RegularS1>
      <RegularS1>Starting at</RegularS1>
      <Text size="l2" family="SemiBold">
        {currencyFormat(MONTHLY_PRICE)}
      </Text>
      <MediumS2 margin={{ bottom: 24 }}>per month</MediumS2>
      <Button title="Learn more" onPress={onLearnPress} />
    </>
  );
};
