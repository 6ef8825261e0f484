import { queryReservation } from '@/data/operations/bookings/guestReservations';
import { useCancelReservation } from '@/data/operations/bookings/reservationChanges';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { usePayingButton } from '@/sections/booking/paying/usePayingButton';

/** An answer can get lost after the server has done its work. */
const isCancelled = async (id: string) => {
  const { data } = await queryReservation(id);
  return !!data?.reservation && guestVisitStatus(data.reservation) === GuestVisitStatus.Cancelled;
};

/** Cancels the guest's visit and then calls `onCancelled`. */
export const useCancelVisit = (id: string, onCancelled: () => void) => {
  const { cancelReservation } = useCancelReservation();
  // The press that opened the page may be a double one.
  const { busy, run, disabled } = usePayingButton(id);
  const showFlashMessage = useFlashMessage();

  const cancel = () =>
    void run(async () => {
      try {
        await cancelReservation({ variables: { code: id } });
      } catch (error) {
        if (!(await isCancelled(id).catch(() => false))) throw error;
      }
      showFlashMessage();
      onCancelled();
    });
  return { cancel, busy, disabled };
};
