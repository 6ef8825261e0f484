/*
 * Shows one membership in one of two forms, chosen by `isLive`: price, plan, date and a button to
 * browse spots, or a chip and a button to renew. The credits and the link for managing appear in
 * both. Renewing opens a modal from the card's own state, while browsing and managing are left to
 * the callbacks of the screen around it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Membership } from '@/data/operations/memberships/memberships';
import { inCredits } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { dateLine, priceLine } from '../memberTexts';
import { isLive, planOf } from '../plans';
import { RenewalOffChip } from '../RenewalOffChip';
import { RoamcardEditModal } from '../tiers/RoamcardEditModal';
import { MembershipCard } from './MembershipCard';

interface RoamcardCardProps {
  membership: Membership;
  openExploreSpots: () => void;
  openManageRoamcard: (membership: Membership) => void;
  roamcardCredits?: number | null;
}

/** A membership with its price, dates and credits, or with the way to renew it. */
export const RoamcardCard = ({
  membership,
  openExploreSpots,
  openManageRoamcard,
  roamcardCredits,
}: RoamcardCardProps) => {
  const [isRenewing, setIsRenewing] = useState(false);
  const plan = planOf(membership);
  const date = dateLine(membership);
  // The check is for a number, not for truth, so a balance of 0 is still shown. Null or undefined
  // gives `false`, which React renders as nothing.
  const credits = typeof roamcardCredits === 'number' && (
    <RegularP>{`${inCredits(roamcardCredits)} available`}</RegularP>
  );
  // Built before the check on the plan because it is used twice: inside the card, and alone when
  // `planOf` finds no plan for the tier and period.
  const manage = (
    <Row self="center" onPress={() => openManageRoamcard(membership)} style={styles.manage}>
      <Icons.SettingsGearIcon size={16} color={Palette.deepGray} />
      <MediumP>Manage my membership</MediumP>
    </Row>
  );
  // A plan that this version doesn't know can still be ended.
  if (!plan) return manage;

  // The modal is mounted only while `isRenewing` is set, so closing it drops its state and the
  // next opening starts afresh.
  return (
    <MembershipCard>
      {isLive(membership) ? (
        <>
          <SemiBoldM2>{priceLine(membership)}</SemiBoldM2>
          <MediumP>{plan.title}</MediumP>
          {date && <RegularP>{date}</RegularP>}
          {credits}
          <Button title="Browse spots" onPress={openExploreSpots} />
        </>
      ) : (
        <>
          <RenewalOffChip />
          {credits}
          <Button title="Renew Membership" onPress={() => setIsRenewing(true)} />
        </>
      )}
      {manage}
      {isRenewing && <RoamcardEditModal membership={membership} onClose={() => setIsRenewing(false)} />}
    </MembershipCard>
  );
};

const styles = StyleSheet.create({
  manage: { gap: 8, minHeight: 44 },
});
