/*
 * Shows the rules and, on acceptance, makes sure of a card, saves the acceptance and moves the
 * guest on. The route params decide where to: a booking on the spot, or the checkout screen with
 * the details it needs. The card, the booking call and the button's lock come from the shared
 * booking step, which is fed the reservation and spot to continue with.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { BookingParams } from '@/app/routes/booking';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { send } from '@/data/analytics/send';
import { logAppsflyerEvent } from '@/data/analytics/track';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { DONE_FOR_GOOD } from '@/data/client/useOneAtATime';
import { useUpdateUser } from '@/data/operations/people/currentUser';
import { GuestRulesShared } from '@/flows/rules/GuestRulesShared';
import { Palette } from '@/palette';
import { facebook } from '@/platform/facebook';
import { Button } from '@/ui/buttons/Button';
import { RegularP, SemiBoldM1, SemiBoldM2 } from '@/ui/text/variants';
import { SafetyBanner } from './SafetyBanner';
import { useBookingStep } from './useBookingStep';

/** Has a guest accept the rules, and then books or goes on to checkout. */
export const BookingRulesScreen = ({
  route,
  navigation,
}: GuestScreenProps<'BookingRules', BookingParams>) => {
  const { newUser, createBookingDetails, continueBookingDetails } = route.params;
  const { updateUser } = useUpdateUser();
  const step = useBookingStep(continueBookingDetails, navigation, {
    openFrom: 'BookingRulesScreen',
    // Passed through the booking step to useSendBooking along with the other options. The reports
    // are started without waiting, so none of them delays the next.
    reportBooking: ({ id }) => {
      void send(() => facebook.logEvent('Booking', `booking.${id}`));
      void send(() => facebook.logPurchase(12, `purchase.${continueBookingDetails.spot.id}`));
      void logAppsflyerEvent('af_travel_booking', id);
    },
  });
  const { user, hasCard } = step;
  useOpeningReport({ view: 'checkout_rules_view', amplitude: 'checkoutrulesview' });

  // Both ways out that leave this screen behind resolve to DONE_FOR_GOOD; a missing user, a
  // missing card or a failed booking resolves to undefined.
  const accept = async () => {
    // The card comes first, so a guest who gives up there has not been recorded as accepting the
    // rules.
    if (!user || !(await step.ensureCard())) return undefined;
    void updateUser({ variables: { id: user.id, rulesAccepted: true } });
    // A guest sent from the profile screen has newUser set and is booked here. Without
    // createBookingDetails there is nothing to open checkout with, so that case books too.
    if (newUser || !createBookingDetails) return (await step.book()) ? DONE_FOR_GOOD : undefined;
    // Replacing the route, rather than pushing, keeps going back from checkout from landing on the
    // rules again.
    navigation.replace('SpotBooking', createBookingDetails);
    return DONE_FOR_GOOD;
  };

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <SemiBoldM1>Welcome{user?.firstname ? `, ${user.firstname}` : ''}!</SemiBoldM1>
      <SafetyBanner iconSize={32} iconColor={Palette.secondaryBlue500}>
        <RegularP>
          Safety and respect are the foundations of our community. Please take a moment to read and accept our
          rules.
        </RegularP>
      </SafetyBanner>
      <SemiBoldM2 role="heading">Fennock rules</SemiBoldM2>
      <GuestRulesShared pointStyle={styles.rule} />
      <Button
        title={hasCard ? 'Agree and book' : 'Agree and continue'}
        loading={step.busy}
        disabled={step.disabled}
        onPress={() => void step.run(accept)}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16 },
  rule: { marginBottom: 32 },
});
