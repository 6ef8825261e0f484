/*
 * Collects the cards that call for the guest's attention and decides which of them are shown.
 * Visits and reviews come from one query, the verification cards from the user's record and the
 * banners from `useGuestBanners`. The cards only report presses; navigating, sending links and
 * dismissing are wired up here. Cards that don't apply are left out, and the order in the markup
 * is the order in the carousel.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { handled } from '@/data/client/handled';
import { useOnReturn } from '@/data/device/useOnReturn';
import { useGetUser } from '@/data/operations/people/currentUser';
import { resendEmailLink, resendPhoneLink } from '@/data/operations/people/verification';
import { CreatedFromReview } from '@/data/schema/createdFrom';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';
import { Carousel } from '@/ui/carousel/Carousel';
import { type HomeReservation, useHomeReviewReservation } from '../documents';
import { AddFacebookReviewCard } from './AddFacebookReviewCard';
import { AddPhoneNumberCard } from './AddPhoneNumberCard';
import { AddReviewCard } from './AddReviewCard';
import { EmailVerifitationCard } from './EmailVerifitationCard';
import { PhoneNumberVerifitationCard } from './PhoneNumberVerifitationCard';
import { UpcomingVisitCard } from './UpcomingVisitCard';
import { useGuestBanners } from './useGuestBanners';
import { useResendLink } from './useResendLink';

/** What waits for the guest: the next visits, visits to review, and what the account still lacks. */
export const GuestCarousel = () => {
  const navigation = useNavigation<GuestScreenProps<'GuestTabs'>['navigation']>();
  const { user } = useGetUser();
  const { homeReservations, homeReviews, refetch } = useHomeReviewReservation();
  const banners = useGuestBanners();
  // Each link has a hook of its own, so sending one doesn't show the other card as loading or
  // sent.
  const emailLink = useResendLink(resendEmailLink);
  const phoneLink = useResendLink(resendPhoneLink);

  // Visits may have been booked, begun or reviewed in the meantime, so the query is run again on
  // return.
  useOnReturn(() => void handled(refetch()));
  // They push down what lies below.
  useWaitAfter(homeReservations.length + homeReviews.length);

  // `rating` is undefined unless a star was pressed; the review screen gets it together with the
  // whole reservation.
  const openReview = (reservation: HomeReservation, rating?: number) =>
    navigation.navigate('SpotReview', {
      screen: 'Review',
      params: { rating, reservation, src: CreatedFromReview.HomeApp },
    });
  // The number on the account comes first and the unconfirmed one fills in for it. `||` passes
  // over an empty text as well as null. For the email address below the order is the other way
  // round: the unconfirmed one wins.
  const phoneNumber = user?.phoneNumber || user?.unconfirmedPhoneNumber;

  // Reservation ids serve as keys within each list. The phone card needs a number that isn't
  // verified, the email card only an address that isn't. The banner that asks for a number needs
  // both its flag and an account without `phoneNumber`.
  return (
    <Carousel pagination="outside-dots" style={styles.carousel}>
      {homeReservations.map((reservation) => (
        <UpcomingVisitCard
          key={reservation.id}
          reservation={reservation}
          onPress={() => navigation.push('GuestReservation', { reservation, open_from: 'HomeScreen' })}
        />
      ))}
      {homeReviews.map((reservation) => (
        <AddReviewCard key={reservation.id} reservation={reservation} onPress={openReview} />
      ))}
      {phoneNumber && !user?.phoneNumberVerified && (
        <PhoneNumberVerifitationCard
          {...phoneLink.sending}
          phoneNumber={phoneNumber}
          onResendLinkPress={phoneLink.resend}
          onEditPnoneNumberPress={() => navigation.navigate('GuestProfile', { focusPhoneNumber: true })}
        />
      )}
      {!user?.emailVerified && (
        <EmailVerifitationCard
          {...emailLink.sending}
          email={user?.unconfirmedEmail || user?.email}
          onSendLinkPress={emailLink.resend}
          onEditEmailPress={() => navigation.navigate('GuestProfile', { focusEmail: true })}
        />
      )}
      {banners.isShown('showGuestBannerFacebook') && (
        <AddFacebookReviewCard onPress={banners.reviewOnFacebook} onDismiss={banners.dismiss} />
      )}
      {banners.isShown('showGuestBannerPhoneNumber') && !user?.phoneNumber && (
        <AddPhoneNumberCard
          onPress={() => navigation.navigate('Modals', { screen: 'AddPhoneNumber' })}
          onDismiss={banners.dismiss}
        />
      )}
    </Carousel>
  );
};

const styles = StyleSheet.create({
  carousel: { marginBottom: 24 },
});
