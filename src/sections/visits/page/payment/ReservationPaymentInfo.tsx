/*
 * Shows one row about payment in one of two forms. The owner of the reservation gets the amount, a
 * caption and a button for the details; anyone else reads who paid.
 */
import { StyleSheet, View } from 'react-native';
import { currencyFormat } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import type { Visit } from '@/sections/booking/visit';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, RegularS1 } from '@/ui/text/variants';
import { VisitSection } from '../VisitSection';

interface ReservationPaymentInfoProps {
  reservation: Visit;
  isReservationOwner: boolean;
  /**
   * Reached only from the owner's form of the row, since the other has no button.
   */
  openPaymentInfo: () => void;
}

/** What the visit cost. Only the guest who paid learns the amount. */
export const ReservationPaymentInfo = ({
  reservation,
  isReservationOwner,
  openPaymentInfo,
}: ReservationPaymentInfoProps) => {
  // A full refund changes the caption and its colour, not the amount: the row still shows
  // totalDue, now as "Fully refunded".
  const { totalDue, fullRefund, user } = reservation;
  // Both forms let their text take the free width, which pushes the owner's button to the right
  // edge.
  return (
    <VisitSection title="Payment info">
      <Row self="stretch" style={styles.row}>
        <Icons.PayoutIcon />
        {isReservationOwner ? (
          <>
            <View style={styles.texts}>
              <MediumP>{currencyFormat(totalDue)}</MediumP>
              <RegularS1 color={fullRefund ? 'alertSuccess500' : 'mediumGray'}>
                {fullRefund ? 'Fully refunded' : 'Total cost'}
              </RegularS1>
            </View>
            <IconButton aria-label="Payment info" onPress={openPaymentInfo}>
              <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
            </IconButton>
          </>
        ) : (
          <RegularP flex={1}>{user?.nameAndInitial} paid for this visit</RegularP>
        )}
      </Row>
    </VisitSection>
  );
};

const styles = StyleSheet.create({ row: { gap: 16 }, texts: { flex: 1 } });
