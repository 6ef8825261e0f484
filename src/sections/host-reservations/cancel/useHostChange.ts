import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { refetch } from '@/data/client/refetch';
import { readHostReservation } from '@/data/operations/bookings/hostReservations';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useCancelReservation, useRefundReservation } from '@/data/operations/bookings/reservationChanges';
import { reservationStatus } from '@/data/rules/bookings/hostReservations';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { answerOrFind, lookOnce } from '@/sections/booking/paying/lostAnswer';
import { usePayingButton } from '@/sections/booking/paying/usePayingButton';
import { untilAnswered, useIsChanging } from '@/sections/visits/change/sentChanges';

/** How a host gives a guest's money back: before the visit, or after it. */
export type HostChange = 'cancel' | 'refund';

const NOTHING_DONE = {
  cancel: 'The cancellation did not go through. Please try again.',
  refund: 'The refund did not go through. Please try again.',
};

/** The reservation, once it is cancelled or refunded; none before. */
const findChanged = async (id: string, change: HostChange) => {
  const reservation = await readHostReservation(id);
  if (!reservation) throw new Error('The reservation can’t be read.');
  const isDone = change === 'refund' ? reservation.fullRefund : reservationStatus(reservation) === 'Canceled';
  if (!isDone) return undefined;
  // No answer of the change has done it.
  void refetch(READ_AGAIN.visitChange);
  return reservation;
};

/** Cancels or refunds a guest's visit, once, and goes back when it is done. */
export const useHostChange = (id: string, change: HostChange) => {
  const navigation = useNavigation();
  const isInFront = useIsInFront(navigation);
  const { cancelReservation } = useCancelReservation();
  const { refundReservation } = useRefundReservation();
  const showFlashMessage = useFlashMessage();
  const [isUnclear, setIsUnclear] = useState(false);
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
    const earlier = await lookOnce(() => findChanged(id, change)).catch(() => {
      // Nothing was sent.
      throw new Error(NOTHING_DONE[change]);
    });
    if (earlier) return false;
    const outcome = await answerOrFind(
      send(details),
      () => findChanged(id, change),
      () => setIsUnclear(true),
    );
    if (!outcome) throw new Error(NOTHING_DONE[change]);
    return true;
  };
  const confirm = (details: string) =>
    void run(async () => {
      try {
        if (await untilAnswered(id, sendOnce(details))) showFlashMessage();
      } finally {
        setIsUnclear(false);
      }
      if (isInFront()) navigation.goBack();
    });
  return { confirm, busy: busy || isChanging, disabled, isUnclear: isUnclear || (isChanging && !busy) };
};
