import { ScrollView, StyleSheet, View } from 'react-native';
import { guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import type { Visit } from '@/sections/booking/visit';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { RegularP } from '@/ui/text/variants';
import { GuestReservationWidget } from './top/GuestReservationWidget';
import { ReservationSpotImage } from './top/ReservationSpotImage';
import type { VisitActions } from './useVisitActions';
import { hasTallCard } from './visitRules';

interface KnownVisitProps {
  reservation: Visit;
  actions: VisitActions;
  onRetryPress: () => unknown;
}

/**
 * As much of a visit as was known before its page opened, while the rest can't be read. The whole page would say that
 * there are no instructions for the gate, no dogs and nothing to pay.
 */
export const KnownVisit = ({ reservation, actions, onRetryPress }: KnownVisitProps) => (
  <ScrollView>
    <ReservationSpotImage
      reservation={reservation}
      onImagePress={actions.openImageViewer}
      onClosePress={actions.closePage}
    />
    <View style={[styles.sections, { marginTop: hasTallCard(guestVisitStatus(reservation)) ? -88 : -18 }]}>
      <GuestReservationWidget
        reservation={reservation}
        isReservationOwner={false}
        onEditPress={actions.openModify}
        onReviewPress={actions.addReview}
        onCalendarPress={actions.addCalendarEvent}
        onGetPress={actions.openDirections}
      />
      {!!reservation.spot?.fullAddress && <RegularP>{reservation.spot.fullAddress}</RegularP>}
      <LoadFailure text="The rest of this visit couldn’t be loaded." onRetryPress={onRetryPress} />
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  sections: { gap: 32, paddingBottom: 32, marginHorizontal: 16 },
});
