/*
 * Shows a spot's price, rating and booking button, and hosts the sheets that a press on the button
 * may bring up. FooterRatingBook fetches the spot by its id, and Bar draws it and gives one
 * booking object to both the button and BookingGates, so that a press on the one opens the sheets
 * of the other.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Spot } from '@/data/operations/records';
import { useGetSpot } from '@/data/operations/spots/spots';
import { roundRating } from '@/data/rules/formats';
import { inCredits } from '@/data/rules/money';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Row } from '@/ui/layout/Row';
import { footerEdgeStyle } from '@/ui/styles/shadows';
import { MediumS1, RegularS1, SemiBoldP } from '@/ui/text/variants';
import { BookingGates } from './BookingGates';
import { useBookingActions } from './useBookingActions';

interface FooterRatingBookProps {
  spot: Spot;
  /** The bar stands on the spot's page itself, not on a screen opened from it. */
  isSpotDetails?: boolean;
}

interface BarProps extends FooterRatingBookProps {
  /**
   * Passed on to useBookingActions, so that it can ask for the spot again.
   */
  refetch: ReturnType<typeof useGetSpot>['refetch'];
}

const Bar = ({ spot, refetch, isSpotDetails }: BarProps) => {
  const { bottom } = useSafeAreaInsets();
  const booking = useBookingActions(spot, refetch);
  // A banned guest still sees the price and the rating, but gets no button.
  const { price, rating, reviewsCount, guestBanned } = spot;

  // The inset is added to the padding: with a bottom inset of 34 it comes to 46. The double
  // negation on reviewsCount turns a count of 0 into false, since React Native can't draw a bare 0
  // outside a text.
  return (
    <Row self="stretch" content="space-between" style={[styles.bar, { paddingBottom: 12 + bottom }]}>
      <View>
        <SemiBoldP>{inCredits(price)}</SemiBoldP>
        <RegularS1>per dog per hour</RegularS1>
        {!!reviewsCount && (
          <Row>
            <Icons.StarIcon size={16} color={Palette.alertWarning500} />
            <MediumS1 margin={{ left: 4 }}>
              {roundRating(rating ?? 0)} ({reviewsCount ?? 0})
            </MediumS1>
          </Row>
        )}
      </View>
      {!guestBanned && (
        <Button
          title="Book now"
          onPress={() => booking.openCalendar(CreatedFrom.AppSpot)}
          style={styles.book}
        />
      )}
      <BookingGates spot={spot} booking={booking} isSpotDetails={isSpotDetails} />
    </Row>
  );
};

/** The bar under a spot's screens: what it costs, how guests like it, and the way to book it. */
export const FooterRatingBook = ({ spot: known, isSpotDetails }: FooterRatingBookProps) => {
  // Until the query has data, the spot from the props stands in for it. It may be as little as an
  // id, and then the bar stays away until live is known to be true.
  const { spot = known, refetch } = useGetSpot(known.id);
  return spot.live ? <Bar spot={spot} refetch={refetch} isSpotDetails={isSpotDetails} /> : null;
};

const styles = StyleSheet.create({
  bar: {
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: Palette.white,
    ...footerEdgeStyle,
  },
  book: { width: 160 },
});
