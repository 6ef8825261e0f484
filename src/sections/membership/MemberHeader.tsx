/*
 * Fills the membership header with one line under the title: the chip when renewal is off,
 * otherwise the price with the plan's title. Renewal is checked first, so a cancelled membership
 * shows no price.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import { RegularP } from '@/ui/text/variants';
import { priceLine } from './memberTexts';
import { isRenewalOff, planOf } from './plans';
import { RenewalOffChip } from './RenewalOffChip';
import { RoamcardHeader } from './RoamcardHeader';

interface MemberHeaderProps {
  membership: Membership;
  onBackPress: () => void;
}

/** The member's tier and what it costs. */
export const MemberHeader = ({ membership, onBackPress }: MemberHeaderProps) => {
  // May be empty, in which case nothing stands under the title unless renewal is off.
  const plan = planOf(membership);
  return (
    <RoamcardHeader title="Your Membership Tier" onBackPress={onBackPress}>
      {isRenewalOff(membership) ? (
        <RenewalOffChip />
      ) : (
        plan && <RegularP align="center">{`${priceLine(membership) ?? ''} (${plan.title})`}</RegularP>
      )}
    </RoamcardHeader>
  );
};
