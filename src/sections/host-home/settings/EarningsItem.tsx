/*
 * Draws the settings row for earnings, with a second line while payouts aren't enabled.
 */
import { StyleSheet, View } from 'react-native';
import { usePayoutAccount } from '@/data/operations/earnings/hostEarnings';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP, MediumS1 } from '@/ui/text/variants';

/** Leads to the earnings, and warns while they can't be paid out. */
export const EarningsItem = ({ onPress }: { onPress: () => void }) => {
  // The warning needs a truthy `payoutEnabled` to go away. It therefore shows for false and null,
  // and also as long as there is no `user`, for example before the first answer.
  const { user } = usePayoutAccount();
  return (
    <Row self="stretch" items="flex-start" onPress={onPress} style={styles.row}>
      <Icons.PayoutIcon size={20} color={Palette.deepGray} />
      <View style={styles.texts}>
        <MediumP>My earnings</MediumP>
        {!user?.payoutEnabled && <MediumS1 color="alertWarning600">Setup required</MediumS1>}
      </View>
      <Icons.ChevronRightIcon color={Palette.lightGray} />
    </Row>
  );
};

const styles = StyleSheet.create({
  row: { gap: 16, paddingVertical: 16 },
  texts: { flex: 1 },
});
