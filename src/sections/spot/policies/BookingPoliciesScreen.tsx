/*
 * Lists the booking policies of a spot as lines with check marks, above a footer for booking. The
 * spot comes with the route, and of the lines only the second depends on it, by way of
 * `instantBook`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import type { SpotPhotosParams } from '@/app/routes/spotPhotos';
import { CANCEL_HOURS } from '@/data/rules/constants';
import { Palette } from '@/palette';
import { FooterRatingBook } from '@/sections/booking/FooterRatingBook';
import { CheckMarkText } from '@/ui/marks/CheckMarkText';

/**
 * Stands in the list if `instantBook` is set.
 */
const INSTANT =
  'This fenn spot is set for Booking, which means you will be instantly confirmed for any booking you request. You will receive the address and access instruction immediately following booking.';
/**
 * Stands there otherwise, also if `instantBook` is null or missing.
 */
const ON_REQUEST =
  'This fenn spot is set for Request to Book, which means the host needs to confirm any booking request before you can visit the fenn spot. The host is required to confirm your request to book within 24 hours or within 1 hour of your reservation time, whichever is sooner. You will receive the address and access instructions via email once the host confirms your request to book.';

export const BookingPoliciesScreen = ({ route }: GuestScreenProps<'BookingPolicies', SpotPhotosParams>) => {
  const { spot } = route.params;
  // Put together at each drawing because of the spot. The cancelling line takes its hours from the
  // shared constant, so it changes along with it. Each text is also the React key of its line, so
  // no two may be equal.
  const policies = [
    'Only one booking is allowed at a time at any fenn spot and there is an enforced 30 min buffer between all bookings to ensure dogs in separate bookings do not meet.',
    spot.instantBook ? INSTANT : ON_REQUEST,
    `Visits can be moved or cancelled up to ${CANCEL_HOURS} hours before a visit.`,
    'Visits can be extended and dogs can be added throughout the visit.',
  ];
  // The footer stands outside the scrolling part and so stays in sight however long the lines get.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.lines}>
        {policies.map((text) => (
          <CheckMarkText key={text} text={text} />
        ))}
      </ScrollView>
      <FooterRatingBook spot={spot} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  lines: { gap: 16, padding: 16 },
});
