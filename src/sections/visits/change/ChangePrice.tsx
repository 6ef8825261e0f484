/*
 * Shows the price of the draft beside what was paid for the booking. The lines are built from the
 * draft's dogs, length and ticked extras, the total comes from the preview, and the amount paid
 * from the reservation as booked.
 */
import { StyleSheet, View } from 'react-native';
import { inCredits, sumOfAmounts } from '@/data/rules/money';
import { PriceLines } from '@/sections/booking/paying/PriceLines';
import { TotalDue } from '@/sections/booking/paying/TotalDue';
import type { Visit } from '@/sections/booking/visit';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';
import type { VisitChange } from './useVisitChange';

/**
 * The two must not be mixed up: `change` moves with each choice, `reservation` supplies the booked
 * price, the payment and the credits already used.
 */
interface ChangePriceProps {
  change: VisitChange;
  /** The visit as it is booked and paid. */
  reservation: Visit;
}

/** What the changed visit costs, and what is still to pay or to get back. */
export const ChangePrice = ({ change, reservation }: ChangePriceProps) => {
  const { user, preview } = change;
  const { price, totalDue: paid, creditsDue, roamcardCreditsDue, spot } = reservation;
  // Before the user is loaded both credits are undefined rather than an error. A negative total,
  // such as the $-3 of a shortened visit, turns the title below to a refund; a missing preview
  // price counts as 0.
  const { available, roamcarded } = user?.credits ?? {};
  return (
    <View style={styles.price}>
      <PriceLines
        visit={{
          price: price ?? spot?.price,
          dogs: change.dogs,
          hours: change.time.length,
          extras: change.extras.filter(({ id }) => change.extraIds.includes(id)),
        }}
        preview={preview}
        credits={{
          credits: available,
          bookedCredits: creditsDue,
          roamcardCredits: sumOfAmounts([roamcarded, roamcardCreditsDue]),
          remainingRoamcardedCredits: roamcarded,
        }}
      />
      <Row self="stretch" style={styles.line}>
        <MediumP flex={1}>Amount already paid</MediumP>
        <MediumP align="right">{`${paid ? '-' : ''}${inCredits(paid)}`}</MediumP>
      </Row>
      <TotalDue
        title={(preview.price?.totalDue ?? 0) < 0 ? 'Total to be refunded' : 'Total to be charged'}
        price={preview.price}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  price: { gap: 16 },
  line: { gap: 8 },
});
