/*
 * Takes a press of the button through a fixed chain: the answers are checked, an earlier booking
 * is cleared up, the spot is checked, the price and the card are settled, and only then is the
 * booking sent. The checkout passed in supplies the data, and run from the price button treats the
 * whole chain as one task. A refusal appears as a flash message that stays until the next press or
 * until the screen goes. A run that gets past the spot and payment checks without a visit saves
 * the checkout as an intent.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { graphqlErrorString } from '@/data/client/errors';
import { DONE_FOR_GOOD, showError } from '@/data/client/useOneAtATime';
import { useUpdateUser } from '@/data/operations/people/currentUser';
import { userFillPayment, warnAboutBooking } from '@/data/rules/bookings/checkout';
import { OTHER_ANSWER } from '@/flows/first-hear/firstHear';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { usePriceButton } from '../paying/usePricePreview';
import { useReadyToPay } from '../paying/useReadyToPay';
import { checkSpotIsLive } from './checkSpotIsLive';
import { bookings, useBookingPhase } from './sentBookings';
import type { Checkout } from './useCheckout';
import { type CheckoutNavigation, useSendBooking } from './useSendBooking';

export type Question = 'firstHear' | 'terms';

const FIELDS_MISSING = 'Please fill in all required fields';

/** What the button "Book" does, from its checks to the booked visit. */
export const useBookButton = (
  checkout: Checkout,
  navigation: CheckoutNavigation,
  scrollToQuestion: (question: Question) => void,
) => {
  const { spot, user, availableTime, hear, tosAgree, preview, confirmPrice, saveIntent } = checkout;
  const { price } = preview;
  // A function, so that book can ask again after its waits, while isWarned holds the answer that
  // this render showed.
  const isTooLateToCancel = () =>
    warnAboutBooking(availableTime.startDate, availableTime.startTime, spot.timezone);
  const isWarned = isTooLateToCancel();
  const [showMissing, setShowMissing] = useState(false);
  const { updateUser } = useUpdateUser();
  const isInFront = useIsInFront(navigation);
  const sendBooking = useSendBooking(checkout, navigation, isInFront);
  const isReadyToPay = useReadyToPay({
    shown: price,
    askPrice: confirmPrice,
    readAgain: preview.readAgain,
    isInFront,
    buttonTitle: 'Book',
    needsCard: !userFillPayment(user),
    cardButtonTitle: `Pay ${price?.totalDue ?? 0}`,
    notDone: ['Not booked', 'Your card is saved, but you left before your visit was booked.'],
  });
  const { busy, run, disabled } = usePriceButton(preview);
  const phase = useBookingPhase(user?.id);

  const showFlashMessage = useFlashMessage();
  // Holds what closes the last refusal. It starts as a function that does nothing, so the first
  // press and an unmount without any refusal can call it too.
  const closeMessage = useRef(() => undefined as void);
  useEffect(() => () => closeMessage.current(), []);
  const refuse = (description = FIELDS_MISSING) => {
    closeMessage.current = showFlashMessage({
      type: 'checkout',
      autoClose: false,
      title: 'Couldn’t complete checkout',
      description,
    });
  };

  /** Whether all is answered that has to be. */
  const checkAnswers = () => {
    const { firstHear, otherHearValue } = hear.input;
    if (!firstHear || !tosAgree) {
      setShowMissing(true);
      scrollToQuestion(firstHear ? 'terms' : 'firstHear');
    }
    // The negated comparison also refuses an undefined or NaN start, which a test for less than 0
    // would let through. Hour 0, midnight, passes.
    if (!firstHear || !tosAgree || !availableTime.startDate || !(availableTime.startTime >= 0)) {
      refuse();
      return false;
    }
    Keyboard.dismiss();
    // Only the answer OTHER_ANSWER needs a text of its own, and only while the account has no
    // recorded answer. A text of mere spaces counts as missing.
    if (user?.firstHear || firstHear !== OTHER_ANSWER || otherHearValue.trim()) return true;
    scrollToQuestion('firstHear');
    hear.setOtherValueMissed(true);
    return false;
  };

  const book = async () => {
    closeMessage.current();
    if (!user || !checkAnswers()) return undefined;
    // Or the price would be asked for a visit that is booked already.
    if (await bookings.clearUp(user.id)) return undefined;

    let isLive: boolean;
    let isReady: boolean;
    try {
      isLive = await checkSpotIsLive(spot.id, navigation);
      // Nobody books what they can't cancel before the page has said so.
      isReady = isLive && (await isReadyToPay()) && (isWarned || !isTooLateToCancel());
    } catch (error) {
      return showError(error, () => refuse(graphqlErrorString(error)));
    }
    // Starts before the account update and is awaited after it, so neither request holds up the
    // other, and the update's result has no say in whether the visit is booked.
    const sending = isReady ? sendBooking() : undefined;
    void updateUser({ variables: { id: user.id, tosAgree, ...hear.answer } });
    if (await sending) return DONE_FOR_GOOD;
    saveIntent();
    return isLive ? undefined : DONE_FOR_GOOD;
  };

  return {
    onBookPress: () => void run(book),
    isBooking: busy,
    disabled: disabled || phase !== 'answered',
    isUnclear: phase === 'unclear',
    isWarned,
    showMissing,
  };
};
