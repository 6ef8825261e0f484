/*
 * Draws one payout of the history: the amount over the day it was created, a chip with its status,
 * and a divider that parts it from the next.
 */
import { StyleSheet, View } from 'react-native';
import type { useGetPayouts } from '@/data/operations/earnings/hostEarnings';
import { dayjs } from '@/data/rules/dayjs';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { Chip } from '@/ui/marks/Chip';
import type { ColorName } from '@/ui/styles/colors';
import { MediumP, RegularS1 } from '@/ui/text/variants';

/**
 * Derived from the hook's result, so a change of the query shows up here at compile time.
 */
type Payout = NonNullable<ReturnType<typeof useGetPayouts>['payouts']>['collection'][number];

/**
 * `success` has three states: true, false, and absent while the outcome is open. Hence the strict
 * comparison with false; a plain negation would call pending payouts failed.
 */
const statusOf = ({ success }: Payout): { text: string; backgroundColor: ColorName } => {
  if (success) return { text: 'Processed', backgroundColor: 'alertSuccess500' };
  return success === false
    ? { text: 'Failed', backgroundColor: 'alertError500' }
    : { text: 'Pending', backgroundColor: 'alertWarning500' };
};

/**
 * An amount of 0 is written as $0, while a missing one leaves the line empty.
 */
export const PayoutItem = ({ payout }: { payout: Payout }) => (
  <>
    <Row self="stretch" content="space-between" style={styles.row}>
      <View>
        <MediumP>{payout.payout != null && `$${payout.payout}`}</MediumP>
        <RegularS1 color="mediumGray">{dayjs(payout.createdAt).format('MMMM D, YYYY')}</RegularS1>
      </View>
      <Chip {...statusOf(payout)} />
    </Row>
    <Divider />
  </>
);

const styles = StyleSheet.create({ row: { paddingVertical: 16 } });
