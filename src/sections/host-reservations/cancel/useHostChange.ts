import { useNavigation } from '@react-navigation/native';
import { lookOnce } from '@/data/client/lostAnswers';
import { refetch } from '@/data/client/refetch';
import { readHostReservation } from '@/data/operations/bookings/hostReservations';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useCancelReservation, useRefundReservation } from '@/data/operations/bookings/reservationChanges';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useLeave } from '@/flows/navigation/useLeave';
import { usePayingButton } from '@/sections/booking/paying/usePayingButton';
import { untilAnswered, useIsChanging, useSureAnswer } from '@/sections/visits/change/sentChanges';

/** How a host gives a guest's money back: before the visit, or after it. */
export type HostChange = 'cancel' | 'refund';

const NOTHING_DONE = {
  cancel: 'The cancellation did not go through. Please try again.',
  refund: 'The refund did not go through. Please try again.',
};

/** Whether the reservation is cancelled or refunded. */
const isChanged = async (id: string, change: HostChange) => {
  const reservation = await readHostReservation(id);
  return change === 'refund' ? !!reservation.fullRefund : reservationStatus(reservation) === 'Canceled';
};

/** Cancels or refunds a guest's visit, once, and goes back when it is done. */
export const useHostChange = (id: string, change: HostChange) => {
  const navigation = useNavigation();
  const leave = useLeave(navigation);
  const { cancelReservation } = useCancelReservation();
  const { refundReservation } = useRefundReservation();
  const showFlashMessage = useFlashMessage();
  const { sureAnswer, isUnclear } = useSureAnswer();
  // A browser's "forward" opens the form once more while the last press waits for its answer.
  const isChanging = useIsChanging(id);
  // The press that opened the form may be a double one.
  const { busy, run, disabled } = usePayingButton(isChanging ? undefined : change);

  const send = async (details: string) => {
    const variables = { id, details };
    if (change === 'refund') return (await refundReservation({ variables })).data?.refundReservation;
    return (await cancelReservation({ variables })).data?.cancelReservation;
  };
  /** Answers whether it was this press: somebody may have been faster, in another window for example. */
  const sendOnce = async (details: string) => {
    const look = () => isChanged(id, change);
    const wasChanged = await lookOnce(look).catch(() => {
      // Nothing was sent.
      throw new Error(NOTHING_DONE[change]);
    });
    if (wasChanged) void refetch(READ_AGAIN.visitChange);
    else await sureAnswer(send(details), look, NOTHING_DONE[change]);
    return !wasChanged;
  };
  const confirm = (details: string) =>
    void run(async () => {
      if (await untilAnswered(id, sendOnce(details))) showFlashMessage();
      leave();
    });
  return { confirm, busy: busy || isChanging, disabled, isUnclear: isUnclear || (isChanging && !busy) };
};
