/*
 * Lays out a visit that has been read in full. Status and ownership decide which sections appear
 * and in what order, while the actions passed in carry out what a guest presses. The page itself
 * keeps two things: whether the payment modal is open, and how far it is scrolled, which drives
 * the fading header.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useGetUser } from '@/data/operations/people/currentUser';
import { guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { useFortyCreditMaxTest } from '@/data/test-groups/useFortyCreditMaxTest';
import { RoamcardBaner } from '@/flows/membership-offer/RoamcardBaner';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { Visit } from '@/sections/booking/visit';
import { hasWater } from '@/sections/spot/amenities';
import { WaterSafetyReminder } from '@/sections/spot/WaterSafetyReminder';
import { Row } from '@/ui/layout/Row';
import { useSectionLinks } from '@/ui/layout/useSectionLinks';
import { RegularP } from '@/ui/text/variants';
import { SocialMediaWidget } from '@/ui/touchables/SocialMediaWidget';
import { CancellationPolicy } from './CancellationPolicy';
import { HowToGetThere } from './directions/HowToGetThere';
import { GuestFaq } from './GuestFaq';
import { ReservationPaymentInfo } from './payment/ReservationPaymentInfo';
import { ReservationPaymentInfoModal } from './payment/ReservationPaymentInfoModal';
import { PostBookingCarousel } from './PostBookingCarousel';
import { ReservationBookingDetails } from './ReservationBookingDetails';
import { ReservationFooterButton } from './ReservationFooterButton';
import { GuestRules, HostRules } from './RulesSections';
import { FadingHeader, HEADER_HEIGHT } from './top/FadingHeader';
import { GuestReservationWidget } from './top/GuestReservationWidget';
import { ReservationSpotImage } from './top/ReservationSpotImage';
import type { VisitActions } from './useVisitActions';
import { BookAnotherTimeItem, ModifyExtendItem } from './VisitActionRows';
import { guestCanModify, hasTallCard, isToCome } from './visitRules';
import { VisitSection } from './VisitSection';
import { YourHost } from './YourHost';

/**
 * The actions are made by the screen above, so this page neither navigates nor changes the visit
 * by itself.
 */
interface GuestReservationScrollViewProps {
  reservation: Visit;
  actions: VisitActions;
}

/** The visit's page. What a guest needs first depends on whether the visit is still to come. */
export const GuestReservationScrollView = ({ reservation, actions }: GuestReservationScrollViewProps) => {
  const { user } = useGetUser();
  const [paymentInfoOpen, setPaymentInfoOpen] = useState(false);
  // The start ref marks the top of the content and directions the section to jump to. Both have to
  // sit on views inside this scroll view, as positions are measured within it.
  const { scroll, start, scrollTo } = useSectionLinks();
  const directions = useRef<View>(null);
  // A shared value and not state, so scrolling updates the header's style without rendering the
  // whole page again.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.y;
  });
  useFortyCreditMaxTest();

  const { spot } = reservation;
  // The check for a user matters: comparing two missing ids would call them equal and make a guest
  // without an account the owner.
  const isReservationOwner = !!user && user.id === reservation.user?.id;
  const status = guestVisitStatus(reservation);
  // Spread into the sections that need both, so they agree on who owns the visit.
  const visit = { reservation, isReservationOwner };

  // These sections appear in both layouts below. Building them once keeps their props the same
  // whichever order is used.
  const details = (
    <ReservationBookingDetails {...visit} openModify={actions.openModify} openSpot={actions.openSpot} />
  );
  const wayThere = (
    <HowToGetThere
      reservation={reservation}
      directionsRef={directions}
      openDirections={actions.openDirections}
      openAccessPhotos={actions.openAccessPhotos}
    />
  );
  // A visit may come without its spot; the host, the host's rules and the water reminder then drop
  // out, and the rest of the page still works.
  const host = spot && (
    <YourHost
      spot={spot}
      isReservationOwner={isReservationOwner}
      openChat={actions.openChat}
      openHostProfile={actions.openHostProfile}
    />
  );
  const hostRules = spot && <HostRules spot={spot} />;
  const waterSafety = spot && hasWater(spot) && (
    <VisitSection title="Safety reminders">
      <WaterSafetyReminder />
    </VisitSection>
  );
  // Also offered while no user is known, since a missing user has no active card.
  const membership = !user?.activeRoamcard && (
    <RoamcardBaner hasRoamcardTrial={user?.hasRoamcardTrial} onOpenPress={actions.openRoamcard} />
  );

  // A visit to come puts directions and rules before the booking details; otherwise details and
  // host come first and directions last. The negative top margin pulls the sections up over the
  // picture, by 88 for a tall card and by 18 otherwise. The jump to the directions leaves the
  // header's height plus 16 free, or the header that fades in would cover their title. Header,
  // footer and payment modal lie outside the scroll view and so don't move with it.
  return (
    <View style={styles.page}>
      <Animated.ScrollView ref={scroll} onScroll={onScroll} scrollEventThrottle={16}>
        <View ref={start}>
          <ReservationSpotImage
            reservation={reservation}
            onImagePress={actions.openImageViewer}
            onClosePress={actions.closePage}
          />
        </View>
        <View style={[styles.sections, { marginTop: hasTallCard(status) ? -88 : -18 }]}>
          <GuestReservationWidget
            {...visit}
            onEditPress={actions.openModify}
            onReviewPress={actions.addReview}
            onCalendarPress={actions.addCalendarEvent}
            onGetPress={() => scrollTo(directions, HEADER_HEIGHT + 16)}
          />
          {isToCome(status) ? (
            <>
              <PostBookingCarousel reservation={reservation} openChat={actions.openChat} />
              {(spot?.live || isReservationOwner) && (
                <View style={styles.rows}>
                  {spot?.live && (
                    <BookAnotherTimeItem onPress={() => actions.bookSpot(CreatedFrom.AppThank)} />
                  )}
                  {isReservationOwner && <ModifyExtendItem onPress={actions.openModify} />}
                </View>
              )}
              {wayThere}
              {hostRules}
              <GuestRules />
              {waterSafety}
              {details}
              {membership}
              {host}
            </>
          ) : (
            <>
              {guestCanModify(reservation, isReservationOwner) && (
                <ModifyExtendItem onPress={actions.openModify} />
              )}
              {details}
              {membership}
              {host}
              <GuestRules />
              {waterSafety}
              {hostRules}
              {wayThere}
            </>
          )}
          <ReservationPaymentInfo {...visit} openPaymentInfo={() => setPaymentInfoOpen(true)} />
          <CancellationPolicy
            {...visit}
            cancelReservation={actions.openCancel}
            openCancelPolicy={actions.openCancelPolicy}
          />
          <GuestFaq openSupport={actions.openSupport} />
          <SocialMediaWidget />
          {isReservationOwner && (
            <Row onPress={actions.openReport} hitSlop={10} style={styles.report}>
              <Icons.FlagOutlineIcon size={20} color={Palette.deepGray} />
              <RegularP>Report this spot/host</RegularP>
            </Row>
          )}
        </View>
      </Animated.ScrollView>
      <FadingHeader offset={offset} onClosePress={actions.closePage} />
      <ReservationFooterButton {...visit} bookSpot={actions.bookSpot} messageHost={actions.openChat} />
      <ReservationPaymentInfoModal
        reservation={reservation}
        present={paymentInfoOpen}
        onClose={() => setPaymentInfoOpen(false)}
      />
    </View>
  );
};

/**
 * The gap spaces the sections evenly, so one that renders nothing leaves no hole. The top margin
 * is missing here because it depends on the status.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  sections: { gap: 32, paddingBottom: 32, marginHorizontal: 16 },
  rows: { gap: 8 },
  report: { gap: 8 },
});
