import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { GuestParams } from '@/app/routes/guest';
import type { Spot } from '@/data/operations/records';
import { SafetyWarningModal } from './SafetyWarningModal';
import type { useBookingActions } from './useBookingActions';
import { VerifyPhoneModal } from './VerifyPhoneModal';

interface BookingGatesProps {
  spot: Spot;
  booking: ReturnType<typeof useBookingActions>;
  /** On the spot's page itself, not on a screen opened from it. */
  isSpotDetails?: boolean;
}

/** The sheets that may stand between a guest and a booking, or between a guest and the host. */
export const BookingGates = ({ spot, booking, isSpotDetails }: BookingGatesProps) => {
  const navigation = useNavigation<NavigationProp<GuestParams>>();
  const closeWarning = () => booking.setOpenFrom(null);
  const backToSpotDetails = () => {
    closeWarning();
    navigation.goBack();
  };
  return (
    <>
      <SafetyWarningModal
        spot={spot}
        openFrom={booking.openFrom}
        present={!!booking.openFrom}
        onClose={closeWarning}
        onBookPress={booking.continueBooking}
        onMessagePress={booking.askHost}
        backToSpotDetails={isSpotDetails ? undefined : backToSpotDetails}
      />
      <VerifyPhoneModal
        verifyOpen={booking.verifyOpen}
        setVerifyOpen={booking.setVerifyOpen}
        navigation={navigation}
      />
    </>
  );
};
