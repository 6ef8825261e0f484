/*
 * Shows what the host earns from one visit in a row that opens the earnings, and below it a row
 * for refunding the guest. The parent decides whether a refund can be had, by passing `openRefund`
 * or leaving it out; no status is checked here.
 */
import { StyleSheet, View } from 'react-native';
import { currencyFormat } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { Chip } from '@/ui/marks/Chip';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';
import { MediumP, RegularS1 } from '@/ui/text/variants';

interface EarningsRowsProps {
  id: string;
  /**
   * A missing amount doesn't hide the row: null and undefined are passed to currencyFormat like a
   * number, and the row can still be pressed.
   */
  netToHost: number | null | undefined;
  openEarnings: () => void;
  /** Only while the guest can be refunded. */
  openRefund?: () => void;
}

/** What the host is paid for the visit, and the way to give it back. */
export const EarningsRows = ({ id, netToHost, openEarnings, openRefund }: EarningsRowsProps) => (
  <View>
    <Divider />
    <Row self="stretch" onPress={openEarnings} style={styles.row}>
      <View style={styles.texts}>
        <MediumP>Your earnings</MediumP>
        <RegularS1 color="mediumGray">Reservation ID: {id}</RegularS1>
      </View>
      <Chip text={currencyFormat(netToHost)} style={styles.amount} />
      <Icons.ChevronRightIcon color={Palette.lightGray} />
    </Row>
    <Divider />
    {openRefund && (
      <IconTextChevron
        icon={<Icons.RefundIcon size={24} color={Palette.deepGray} />}
        title="Refund this guest"
        onPress={openRefund}
        showBorder
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 12, paddingVertical: 16 },
  texts: { flex: 1, gap: 4 },
  amount: { alignSelf: 'center' },
});
