import { requestError } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { queryReservation } from '@/data/operations/guestReservations';
import { useCancelReservation } from '@/data/operations/reservationChanges';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/guestVisitStatus';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { showAlert } from '@/platform/alert';

/** An answer can get lost after the server has done its work. */
const isCancelled = async (id: string) => {
  const { data } = await queryReservation(id);
  return !!data?.reservation && guestVisitStatus(data.reservation) === GuestVisitStatus.Cancelled;
};

/** Cancels the guest's visit and then calls `onCancelled`. */
export const useCancelVisit = (id: string, onCancelled: () => void) => {
  const { cancelReservation } = useCancelReservation();
  const { busy, run } = useOneAtATime((error) => showAlert('Error', requestError(error).message));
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
  return { cancel, busy };
};
