/*
 * Draws the part of the settings page that names the member's tier and a date. The plan and the
 * date come from helpers that read the membership, and either line is left out when its helper
 * finds nothing. The edit icon and the underlined row both call the same changeTier, so the caller
 * alone decides where a change leads.
 */
import { StyleSheet, View } from 'react-native';
import type { Membership } from '@/data/operations/memberships/memberships';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { MediumP, RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { dateLine } from '../memberTexts';
import { isTrial, planOf } from '../plans';

interface CurrentTierProps {
  membership: Membership;
  changeTier: () => void;
}

/** The tier with its dates, and two ways to another one. */
export const CurrentTier = ({ membership, changeTier }: CurrentTierProps) => {
  // No plan may match the membership; then there is no title, and no trial remark either, since
  // that is joined to the title.
  const plan = planOf(membership);
  const date = dateLine(membership);
  return (
    <>
      <SemiBoldM2 role="heading">Membership settings</SemiBoldM2>
      <Row self="stretch" items="flex-start" style={styles.row}>
        <Icons.DiscountIcon size={20} color={Palette.deepGray} />
        <View style={styles.texts}>
          <MediumP>Current tier</MediumP>
          {plan && <RegularP>{plan.title + (isTrial(membership) ? ' (7-day free trial)' : '')}</RegularP>}
          {date && <RegularP>{date}</RegularP>}
        </View>
        <IconButton aria-label="Change tier" onPress={changeTier}>
          <Icons.EditIcon size={24} color={Palette.mediumGray} />
        </IconButton>
      </Row>
      <Row onPress={changeTier} style={styles.link}>
        <MediumP style={textUnderline}>Change your tier</MediumP>
        <Icons.ArrowLearnMoreIcon />
      </Row>
    </>
  );
};

const styles = StyleSheet.create({
  row: { gap: 12 },
  texts: { flex: 1 },
  link: { gap: 8, minHeight: 44 },
});
