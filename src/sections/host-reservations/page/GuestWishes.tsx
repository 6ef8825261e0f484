/*
 * Shows the guest's note and the booked extras, leaving out a part that doesn't apply. An
 * undefined `extras` hides that part, an empty list keeps its heading and says that none were
 * added, and a filled one is listed.
 */
import { StyleSheet, View } from 'react-native';
import type { HostReservation } from '@/data/operations/bookings/hostReservations';
import type { Known } from '@/data/operations/records';
import { Icons } from '@/icons/Icons';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';

/**
 * A price is compared with null rather than tested for truth, so an extra that costs 0 reads "$0",
 * while one without a price shows its title alone.
 */
interface GuestWishesProps {
  note: string | null | undefined;
  /** Those of the visit; none when the spot offers none. */
  extras: Known<HostReservation['extras']> | undefined;
}

/** What the guest wrote and what else was booked. */
export const GuestWishes = ({ note, extras }: GuestWishesProps) => (
  <>
    {!!note && (
      <Row self="stretch" items="flex-start" style={styles.line}>
        <Icons.CommentQuoteIcon />
        <View style={styles.texts}>
          <MediumP>Note from guest</MediumP>
          <RegularP color="mediumGray">{note}</RegularP>
        </View>
      </Row>
    )}
    {extras && (
      <>
        <Divider />
        <SemiBoldP>Added extras</SemiBoldP>
        {!extras.length && <RegularP color="mediumGray">The guest hasn’t added any extras.</RegularP>}
        {extras.map(({ id, title, price }) => (
          <Row key={id} self="stretch" style={styles.line}>
            <Icons.StarCheckIcon />
            <RegularP flex={1}>{title}</RegularP>
            {price != null && <RegularP>{`$${price}`}</RegularP>}
          </Row>
        ))}
      </>
    )}
  </>
);

const styles = StyleSheet.create({
  line: { gap: 16 },
  texts: { flex: 1, gap: 4 },
});
