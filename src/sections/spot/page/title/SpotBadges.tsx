/*
 * Lines up the badges that a spot has earned, and a member discount mark that can be pressed when
 * the spot takes part in it.
 */
import { StyleSheet } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { Icons } from '@/icons/Icons';
import { TopBadge } from '@/sections/spot-cards/TopBadge';
import { NewBadge } from '@/ui/badges/NewBadge';
import { RisingStartBadge } from '@/ui/badges/RisingStartBadge';
import { Row } from '@/ui/layout/Row';
import { SemiBoldS1 } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';

interface SpotBadgesProps {
  spot: Spot;
  onMemberDiscountPress: () => void;
}

export const SpotBadges = ({ spot, onMemberDiscountPress }: SpotBadgesProps) => {
  // `new` is a reserved word and can't name a variable, hence `isNew`.
  const { new: isNew, risingStar, top, offerRoamcard } = spot;
  // Without this an empty row would still be a child of the title's column, and the column's gap
  // would be added around it. A new flag has to be added here as well as below.
  if (!isNew && !risingStar && !top && !offerRoamcard) return null;
  return (
    <Row self="stretch" wrap style={styles.badges}>
      <NewBadge show={isNew} />
      <RisingStartBadge show={risingStar} />
      <TopBadge show={top} />
      {offerRoamcard && (
        <Row self="center" style={styles.discount}>
          <Icons.RoamcardIcon size={16} />
          <TouchableDashText onPress={onMemberDiscountPress}>
            <SemiBoldS1 color="mediumGray">MEMBER DISCOUNT</SemiBoldS1>
          </TouchableDashText>
        </Row>
      )}
    </Row>
  );
};

const styles = StyleSheet.create({ badges: { gap: 12 }, discount: { gap: 8 } });
