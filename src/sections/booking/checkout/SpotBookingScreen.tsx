/*
 * Shows the checkout page of a spot and ties its parts together. The outer component waits for the
 * saved intent before it mounts the page, which then builds one `checkout` object that the price,
 * options and questions share and that `useBookButton` books from. A loader stands in for the form
 * until the guest's record is there and the price preview has settled. Leaving the page saves the
 * checkout as an intent, unless a booking is under way.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookingParams } from '@/app/routes/booking';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useGetUser } from '@/data/operations/people/currentUser';
import { formattedAvailableDate } from '@/data/rules/bookings/checkout';
import { dogsListOptions } from '@/data/rules/dogs/dogCounts';
import { useHeaderParams } from '@/flows/headers/useHeaderParams';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Loader } from '@/ui/feedback/Loader';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { Labeled } from '@/ui/fields/Labeled';
import { useSectionLinks } from '@/ui/layout/useSectionLinks';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { SemiBoldM2 } from '@/ui/text/variants';
import { AlertBeforeBooking } from '../AlertBeforeBooking';
import { type SavedIntent, useGetIntent } from '../documents';
import { UnclearNotice } from '@/ui/feedback/UnclearNotice';
import { DateField } from '@/ui/fields/DateField';
import { Divider } from '@/ui/layout/Divider';
import { ChargeNotice } from './ChargeNotice';
import { CheckoutOptions } from './CheckoutOptions';
import { CheckoutPrice } from './CheckoutPrice';
import { CheckoutQuestions } from './CheckoutQuestions';
import { useBookButton } from './useBookButton';
import { useCheckout } from './useCheckout';
import { useCheckoutOpening } from './useCheckoutOpening';

type SpotBookingScreenProps = GuestScreenProps<'SpotBooking', BookingParams>;

/**
 * Stands in when reading ends with neither a guest nor an error, so that the error screen has a
 * failure to show.
 */
const NO_GUEST = { message: 'The server knows no guest.' };

/**
 * All hooks run before the two early returns. One placed below them would be skipped while a
 * loader shows, and React needs the same hooks in the same order on each render.
 */
const CheckoutPage = ({
  route,
  navigation,
  savedIntent,
}: SpotBookingScreenProps & { savedIntent: SavedIntent | undefined }) => {
  useOnReturn();
  const { details } = route.params;
  const { scroll, start, scrollTo } = useSectionLinks();
  // The keys are the names by which `useBookButton` reports a question, so its callback can look
  // up the view to scroll to.
  const questions = { firstHear: useRef<View>(null), terms: useRef<View>(null) };
  const { user, loading: isReadingUser, error: readingFailure = NO_GUEST } = useGetUser();
  // Receives the saved intent on its very first render, because the page isn't mounted while that
  // intent is loading.
  const checkout = useCheckout(route.params, savedIntent);
  const { spot, dogsCount, setDogsCount, availableTime, setAvailableTime, preview } = checkout;
  const { onBookPress, isBooking, isUnclear, isWarned, disabled, showMissing } = useBookButton(
    checkout,
    navigation,
    (question) => scrollTo(questions[question], 16),
  );

  useEffect(() => {
    // Who comes back to the end of the page would miss the warning.
    if (isWarned) scroll.current?.scrollTo({ y: 0 });
  }, [isWarned, scroll]);

  useHeaderParams({
    onBackHandler: () => {
      // Once a booking is under way, it decides itself whether the checkout stays unfinished.
      if (!isBooking) checkout.saveIntent();
    },
  });

  // The calendar is pushed on top, so this page stays mounted with its state and gets the choice
  // through `onTimePress`.
  const changeTime = () =>
    navigation.push('SpotCalendar', {
      spot,
      availableTime,
      dogsCount,
      createdFrom: details.createdFrom,
      modalMode: true,
      onTimePress: (time, dogs) => {
        // The calendar hands back a dog count along with the time, and both must be taken over, or
        // the price would be worked out for a pair the guest didn't choose.
        setAvailableTime(time);
        setDogsCount(dogs);
      },
    });
  const openPage = (url: string) => navigation.navigate('RootWebView', { url });

  // Right after a sign-in the guest's record, with earlier answers and cards, may still be on its way.
  if (!user && !isReadingUser) {
    // Reading is over and there is still no guest, so a loader would never end; the failure is
    // shown instead.
    return <LoaderScreen error={readingFailure} crashReport={`Checkout, spot_id: ${spot.id}`} />;
  }
  // Only an unsettled preview replaces the form. One that is loading while the form is shown just
  // disables the date and dogs fields.
  if (!user || !preview.settled) return <Loader />;
  return (
    <View style={styles.screen}>
      <KeyboardScrollView ref={scroll}>
        {/* What is being booked stays as it was when "Book" was pressed. */}
        <View ref={start} style={[styles.content, isBooking && styles.inert]}>
          <SemiBoldM2 role="heading" color="primaryGreen500">
            {spot.title}
          </SemiBoldM2>
          <Labeled label="Date and time">
            <DateField
              value={formattedAvailableDate(availableTime)}
              disabled={preview.loading}
              onPress={changeTime}
            />
          </Labeled>
          <AlertBeforeBooking show={isWarned} />
          <LabeledSelect
            label="Dogs"
            items={dogsListOptions(spot.maximumDogsAllowed)}
            value={dogsCount}
            disabled={preview.loading}
            onChange={(count) => count && setDogsCount(count)}
          />
          <Divider />
          <CheckoutPrice checkout={checkout} />
          <CheckoutOptions checkout={checkout} />
          <CheckoutQuestions
            checkout={checkout}
            showMissing={showMissing}
            openPage={openPage}
            places={questions}
          />
          <ChargeNotice openPage={openPage} />
        </View>
      </KeyboardScrollView>
      {isUnclear && <UnclearNotice question="you are booked" />}
      <FooterButton title="Book" loading={isBooking} disabled={disabled} onPress={onBookPress} />
    </View>
  );
};

/** The last step of a booking. */
export const SpotBookingScreen = (props: SpotBookingScreenProps) => {
  const { details } = props.route.params;
  const { savedIntent, loading } = useGetIntent(details.spot.id);
  // Stands before the choice below, so it runs from the first render on, even while the intent is
  // loading.
  useCheckoutOpening(details);
  return loading ? <Loader /> : <CheckoutPage {...props} savedIntent={savedIntent} />;
};

/**
 * `inert` keeps touches from the whole form during a booking. The footer lies outside that view,
 * so its button depends on `loading` and `disabled` instead.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  inert: { pointerEvents: 'none' },
});
