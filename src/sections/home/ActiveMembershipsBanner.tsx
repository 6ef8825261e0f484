/*
 * Draws a pressable panel with the number of memberships on the user's record, which it reads
 * itself through `useGetUser`. Where a press leads is left to the parent.
 */
import pluralize from 'pluralize';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useGetUser } from '@/data/operations/people/currentUser';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

/** Counts the guest's memberships, whatever has become of them. */
export const ActiveMembershipsBanner = ({ onPress }: { onPress: () => void }) => {
  const { user } = useGetUser();
  const count = user?.memberships?.length;
  // A user not read yet, a missing list and an empty one all end here, so the count below is at
  // least 1: 1 gives "Active membership", 3 gives "Active memberships".
  if (!count) return null;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.panel}>
      <Row style={styles.count}>
        <Icons.DiscountIcon color={Palette.primaryGreen500} />
        <SemiBoldM1>{count}</SemiBoldM1>
      </Row>
      <RegularP>Active {pluralize('membership', count)}</RegularP>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  panel: {
    gap: 4,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Palette.primaryGreen100,
  },
  count: { gap: 8 },
});
