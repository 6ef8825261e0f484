/*
 * Shows the price of a visit as a list in a card. paymentBreakdown does the sums and the wording;
 * the rows here only choose a text style for each group: plain for the parts, green for the
 * reductions, bold for the total.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { inCredits } from '@/data/rules/money';
import { DogPriceNote, PriceRow } from '@/flows/price-sheets/PriceSheet';
import type { Visit } from '@/sections/booking/visit';
import { Divider } from '@/ui/layout/Divider';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { RegularP, RegularS1, SemiBoldP, SemiBoldS1 } from '@/ui/text/variants';
import { paymentBreakdown } from './paymentBreakdown';

interface ReservationPaymentInfoModalProps extends SheetProps {
  reservation: Visit;
}

/**
 * The colour comes after the spread props, so a colour passed by the row cannot replace the green.
 */
const GreenText = (props: ComponentProps<typeof RegularP>) => <RegularP {...props} color="alertSuccess500" />;
GreenText.displayName = 'GreenText';

/** What the price of the visit is made of. */
export const ReservationPaymentInfoModal = ({
  reservation,
  present,
  onClose,
}: ReservationPaymentInfoModalProps) => {
  // Parts are keyed by index because their labels can repeat: a third dog gives the same label as
  // the second. Reductions are keyed by label, so their labels must stay distinct.
  const { parts, reductions, total } = paymentBreakdown(reservation);
  return (
    <CenteredCard title="Payment info" headerType={ModalHeaderStyle.Info} present={present} onClose={onClose}>
      <View style={styles.lines}>
        {parts.map((line, index) => (
          <PriceRow key={index} {...line} Text={RegularP} />
        ))}
        {reductions.map((line) => (
          <PriceRow key={line.label} {...line} Text={GreenText} />
        ))}
        <Divider />
        <PriceRow {...total} Text={SemiBoldP} />
        <Divider />
        <RegularS1>
          List price: <SemiBoldS1>{inCredits(reservation.price)}</SemiBoldS1> per dog per hour
        </RegularS1>
        <DogPriceNote />
      </View>
    </CenteredCard>
  );
};

const styles = StyleSheet.create({
  lines: { gap: 8 },
});
