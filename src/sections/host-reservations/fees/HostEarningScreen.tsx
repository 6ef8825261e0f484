/*
 * Lays out what one reservation earns its host: the net sum on top, then the booking, discounts
 * and fees, each closed by a total. The figures come from the reservation in the route params,
 * partly as they are and partly through the helpers of earnings, so this component loads nothing
 * itself. Rows with an info icon open a price or extras modal, and the two links at the bottom go
 * to the web view screen.
 */
import pluralize from 'pluralize';
import { type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostReservationsParams } from '@/app/routes/hostReservations';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { FENNOCK_CHARGES, PAYOUT_GUIDE } from '@/data/client/externalPages';
import { inDollars } from '@/data/rules/money';
import { visitLengthTextFormat } from '@/data/rules/timesOfDay';
import { useExtrasModal, useHostReservationPriceModal } from '@/flows/price-sheets/providers';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SmallLogo } from '@/ui/images/SmallLogo';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { textUnderline } from '@/ui/styles/shadows';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP, RegularS1, RegularS2, SemiBoldM2, SemiBoldP } from '@/ui/text/variants';
import { bookingTotals, fennockFee, stripeFee, tierCaption, totalFee } from './earnings';

interface AmountRowProps {
  label: string;
  amount: string;
  isTotal?: boolean;
  /** What explains the amount. */
  info?: { name: string; open: () => void };
}

/**
 * The info icon, with its accessible name and its press, appears only when info is passed, so a
 * row without it can't be pressed.
 */
const AmountRow = ({ label, amount, isTotal, info }: AmountRowProps) => {
  // One choice of component serves both the label and the amount, which keeps the two sides of a
  // total equally bold.
  const Text = isTotal ? SemiBoldP : RegularP;
  return (
    <Row self="stretch" style={styles.amount}>
      <Row flex={1} style={styles.label}>
        <Text style={styles.text}>{label}</Text>
        {info && (
          <Row self="center" aria-label={info.name} hitSlop={10} onPress={info.open}>
            <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
          </Row>
        )}
      </Row>
      <Text>{amount}</Text>
    </Row>
  );
};

/**
 * The text may be null or undefined, for example for a discount without a code; then the icon
 * stands alone.
 */
const Caption = ({ icon, text }: { icon: ReactNode; text?: string | null }) => (
  <Row style={styles.caption}>
    {icon}
    <RegularS1 color="mediumGray">{text}</RegularS1>
  </Row>
);

/** What one reservation earns its host, and what is kept of it. */
export const HostEarningScreen = ({
  route,
  navigation,
}: HostScreenProps<'Earnings', HostReservationsParams>) => {
  const { reservation } = route.params;
  const {
    id,
    price,
    quantity,
    length,
    netToHost,
    discount,
    discountDue,
    roamcardHostDiscount,
    roamcardType,
  } = reservation;
  // basePrice comes back as text with two decimals, such as '15.00', and so gets its dollar sign
  // by hand below. The other totals are numbers and go through inDollars.
  const { basePrice, totalExtras, totalBooking, totalDiscounts } = bookingTotals(reservation);
  // The extras modal gets a list even when the reservation has none, and a number for each price:
  // an extra whose price is null is passed on with 0.
  const extras = (reservation.extras ?? []).map((extra) => ({ ...extra, price: extra.price ?? 0 }));
  const openPrice = useHostReservationPriceModal();
  const openExtras = useExtrasModal();
  const { bottom } = useSafeAreaInsets();
  // The same fallbacks as in bookingTotals, one dog and zero hours, so that the label of the first
  // row describes the very amount beside it. Change them in both places or in neither.
  const dogs = quantity ?? 1;
  const hours = length ?? 0;

  useOpeningReport({ log: `earnings reservation with id ${id}` });
  // Both links, for the charges and for the payouts, go through this one route.
  const openArticle = (url: string) => navigation.navigate('RootWebView', { url });

  // The inline paddingBottom comes after styles.content and so wins over its padding of 16: with a
  // bottom inset of 34 the content ends 58 above the edge. The block of discounts, its divider
  // included, is left out when their total is 0, and inside it each kind is shown only if it isn't
  // null or 0. The minus signs are put in front of the formatted amounts here.
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
      <Row self="stretch" style={styles.amount}>
        <PageTitle flex={1}>Your earnings</PageTitle>
        <PageTitle role="none" color="primaryGreen500">
          {inDollars(netToHost)}
        </PageTitle>
      </Row>
      <Divider color="fogGray" />
      <SemiBoldM2>Booking details</SemiBoldM2>
      <AmountRow
        label={`${pluralize('dog', dogs, true)} x ${visitLengthTextFormat(hours)}`}
        amount={`$${basePrice}`}
        info={{ name: 'About the base price', open: () => openPrice({ price: price ?? 0, dogs, hours }) }}
      />
      {extras.length > 0 && (
        <AmountRow
          label="Extras"
          amount={inDollars(totalExtras)}
          info={{ name: 'About the extras', open: () => openExtras({ extras, totalExtras }) }}
        />
      )}
      <AmountRow isTotal label="Total booking" amount={inDollars(totalBooking)} />

      {totalDiscounts !== 0 && (
        <>
          <Divider />
          <SemiBoldM2>Discounts</SemiBoldM2>
          {!!roamcardHostDiscount && (
            <View>
              <AmountRow label="Roamcard discount from host" amount={`-${inDollars(roamcardHostDiscount)}`} />
              <Caption icon={<SmallLogo />} text={tierCaption(roamcardType)} />
            </View>
          )}
          {!!discountDue && (
            <View>
              <AmountRow label="Discount code" amount={`-${inDollars(discountDue)}`} />
              {discount && (
                <Caption
                  icon={<Icons.TagOutlineIcon size={16} color={Palette.mediumGray} />}
                  text={discount.code}
                />
              )}
            </View>
          )}
          <AmountRow isTotal label="Total discounts" amount={`-${inDollars(totalDiscounts)}`} />
        </>
      )}

      <Divider />
      <SemiBoldM2>Fees</SemiBoldM2>
      <AmountRow label="Fennock fee" amount={inDollars(fennockFee(reservation))} />
      {stripeFee(reservation) !== 0 && (
        <AmountRow label="Payment processing fee" amount={inDollars(stripeFee(reservation))} />
      )}
      <AmountRow isTotal label="Total fees" amount={inDollars(totalFee(reservation))} />
      <RegularS1 color="mediumGray">
        Find more details about all applicable fees{' '}
        <RegularS1 color="primaryGreen500" style={textUnderline} onPress={() => openArticle(FENNOCK_CHARGES)}>
          here
        </RegularS1>
        .
      </RegularS1>
      <Divider />
      <View style={styles.space} />
      <RegularS1 color="mediumGray">Reservation ID: {id}</RegularS1>
      <Row self="stretch" style={styles.foot}>
        <Icons.InfoCircleIcon size={12} color={Palette.mediumGray} />
        <RegularS2 flex={1} color="mediumGray">
          Payouts are issued once per month.{' '}
          <RegularS2 color="primaryGreen500" style={textUnderline} onPress={() => openArticle(PAYOUT_GUIDE)}>
            Learn more
          </RegularS2>
        </RegularS2>
      </Row>
    </ScrollView>
  );
};

/**
 * content and space both have flexGrow, and they work as a pair: on a tall screen the empty view
 * takes up the spare height and pushes the reservation ID and the payout note to the bottom. When
 * the content is longer than the screen, it takes no height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingTop: 24 },
  amount: { gap: 12 },
  label: { gap: 8 },
  text: { flexShrink: 1 },
  caption: { gap: 6, marginTop: 4 },
  space: { flexGrow: 1 },
  foot: { gap: 8 },
});
