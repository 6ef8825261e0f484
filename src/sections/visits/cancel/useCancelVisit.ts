import { readVisit } from '@/data/operations/bookings/guestReservations';
import { useCancelReservation } from '@/data/operations/bookings/reservationChanges';
import { GuestVisitStatus, guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { usePayingButton } from '@/sections/booking/paying/usePayingButton';
import { untilAnswered, useIsChanging, useSureAnswer } from '../change/sentChanges';

const NOTHING_DONE = 'The cancellation did not go through. Please try again.';

/** Cancels the guest's visit and then calls `onCancelled`. */
export const useCancelVisit = (id: string, onCancelled: () => void) => {
  const { cancelReservation } = useCancelReservation();
  const { sureAnswer, isUnclear } = useSureAnswer();
  const isChanging = useIsChanging(id);
  // The press that opened the page may be a double one.
  const { busy, run, disabled } = usePayingButton(isChanging ? undefined : id);
  const showFlashMessage = useFlashMessage();

  const cancel = () =>
    void run(async () => {
      const send = async () => (await cancelReservation({ variables: { code: id } })).data?.cancelReservation;
      const look = async () => guestVisitStatus(await readVisit(id)) === GuestVisitStatus.Cancelled;
      await untilAnswered(id, sureAnswer(send(), look, NOTHING_DONE));
      showFlashMessage();
      onCancelled();
    });
  // A new day for the visit may be on its way from the page that this one led to.
  const isChangeUnclear = isChanging && !busy;
  return { cancel, busy: busy || isChanging, disabled, isUnclear, isChangeUnclear };
};
