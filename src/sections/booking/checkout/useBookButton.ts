import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { graphqlErrorString } from '@/data/client/errors';
import { useUpdateUser } from '@/data/operations/currentUser';
import { userFillPayment } from '@/data/rules/checkout';
import { inCredits } from '@/data/rules/formats';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { showAlert } from '@/platform/alert';
import { OTHER_ANSWER } from '../firstHearAnswer';
import { useCreatePaymentMethod } from '../payments/useCreatePaymentMethod';
import { checkSpotIsLive } from './checkSpotIsLive';
import { costsMore, creditsOf } from './priceSummary';
import type { Checkout } from './useCheckout';
import { type CheckoutNavigation, useSendBooking } from './useSendBooking';

/** What became of a press: the guest may press again, or is done with this checkout. */
type Outcome = 'again' | 'done';

const FIELDS_MISSING = 'Please fill in all required fields';

/** What the button "Book" does, from its checks to the booked visit. */
export const useBookButton = (
  checkout: Checkout,
  navigation: CheckoutNavigation,
  scrollToEnd: () => void,
) => {
  const { spot, user, availableTime, hear, tosAgree, preview, confirmPrice, saveIntent } = checkout;
  const [showMissing, setShowMissing] = useState(false);
  const showFlashMessage = useFlashMessage();
  const { updateUser } = useUpdateUser();
  const sendBooking = useSendBooking(checkout, navigation);
  const shownTotal = preview.price?.totalDue;
  const { didTapCheckoutButton } = useCreatePaymentMethod({
    primaryButtonLabel: `Pay ${shownTotal ?? 0}`,
    amount: shownTotal ?? null,
  });

  const refuse = (description = FIELDS_MISSING): Outcome => {
    showFlashMessage({
      type: 'checkout',
      autoClose: false,
      title: 'Couldn’t complete checkout',
      description,
    });
    return 'again';
  };

  const saveAnswers = () => {
    if (user) void updateUser({ variables: { id: user.id, tosAgree, ...hear.answer } });
  };

  const saveCard = () =>
    new Promise<boolean>((resolve) => {
      void didTapCheckoutButton(
        () => resolve(true),
        () => resolve(false),
      );
    });

  const book = async (): Promise<Outcome> => {
    const { firstHear, otherHearValue } = hear.input;
    const isMissing = !firstHear || !tosAgree;
    if (isMissing) setShowMissing(true);
    if (isMissing || !availableTime.startDate || !(availableTime.startTime >= 0)) return refuse();
    Keyboard.dismiss();
    if (!user?.firstHear && firstHear === OTHER_ANSWER && !otherHearValue.trim()) {
      scrollToEnd();
      hear.setOtherValueMissed(true);
      return 'again';
    }

    // Nobody pays more than the screen said when they pressed, as after a preview that failed.
    const price = await confirmPrice();
    if (!price) return 'again';
    if (costsMore(price, preview.price)) {
      const credits = creditsOf(price);
      const taken = credits ? ` This takes ${inCredits(credits)}.` : '';
      showAlert(
        'Please check the total',
        `It is now $${price.totalDue ?? 0}.${taken} Press “Book” again if you agree.`,
      );
      return 'again';
    }

    let isLive: boolean;
    try {
      isLive = await checkSpotIsLive(spot.id, navigation);
    } catch (error) {
      return refuse(graphqlErrorString(error));
    }
    // A guest who has gone back meanwhile doesn't want the visit any more.
    const isHere = () => navigation.isFocused();
    const canPay = isLive && isHere() && (userFillPayment(user) || (await saveCard())) && isHere();
    const sending = canPay ? sendBooking() : undefined;
    saveAnswers();
    const result = await sending;
    if (result === 'booked') return 'done';
    // A finished checkout must not come back at the next one.
    if (result !== 'unclear') saveIntent();
    return isLive ? 'again' : 'done';
  };

  // A button that looks disabled still takes a second press in the same frame.
  const isLocked = useRef(false);
  const [isBooking, setIsBooking] = useState(false);
  const onBookPress = async () => {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsBooking(true);
    let outcome: Outcome = 'again';
    try {
      outcome = await book();
    } finally {
      isLocked.current = outcome === 'done';
      setIsBooking(isLocked.current);
    }
  };

  return { onBookPress, isBooking, showMissing };
};
