/*
 * Tells whoever booked a visit whether it can still be canceled, with a button while it can and a
 * link to the policy once it is too late. The visit's status decides whether the section appears,
 * and the clock decides which of the two texts it holds.
 */
import { StyleSheet } from 'react-native';
import { GuestVisitStatus, guestVisitStatus, statusByClock } from '@/data/rules/bookings/guestVisitStatus';
import { CANCEL_HOURS } from '@/data/rules/constants';
import type { Visit } from '@/sections/booking/visit';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { textUnderline } from '@/ui/styles/shadows';
import { RegularP } from '@/ui/text/variants';
import { isPastCancelReservation } from './visitRules';
import { VisitSection } from './VisitSection';

interface CancellationPolicyProps {
  reservation: Visit;
  isReservationOwner: boolean;
  cancelReservation: () => void;
  openCancelPolicy: () => void;
}

export const CancellationPolicy = ({
  reservation,
  isReservationOwner,
  cancelReservation,
  openCancelPolicy,
}: CancellationPolicyProps) => {
  // Two statuses are in play. This one takes in payment and the host's answer, and hides the
  // section for visits that are over, called off or failed. An unanswered request passes, and
  // statusByClock then looks at its time alone: 24 hours ahead it gets the button, one hour ahead
  // the refusal.
  const status = guestVisitStatus(reservation);
  if (!isReservationOwner || isPastCancelReservation(status) || status === GuestVisitStatus.Failed)
    return null;
  return (
    <VisitSection title="Cancellation policy">
      {/* A request that waits for its host can be called off as well. */}
      {statusByClock(reservation) === GuestVisitStatus.Future ? (
        <>
          <RegularP>
            You can cancel until {CANCEL_HOURS} hours before the scheduled visit time for a full refund.
          </RegularP>
          <SecondaryButton
            title="Cancel this visit"
            size="small"
            onPress={cancelReservation}
            style={styles.button}
          />
        </>
      ) : (
        <RegularP>
          You cannot cancel this visit since within {CANCEL_HOURS} hours of the visit time.{' '}
          <RegularP onPress={openCancelPolicy} style={textUnderline}>
            Read more here.
          </RegularP>
        </RegularP>
      )}
    </VisitSection>
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } });
