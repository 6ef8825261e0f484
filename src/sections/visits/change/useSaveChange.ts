import { useNavigation } from '@react-navigation/native';
import { graphqlErrorString } from '@/data/client/errors';
import { DONE_FOR_GOOD } from '@/data/client/useOneAtATime';
import { refetch } from '@/data/client/refetch';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useEditReservation } from '@/data/operations/bookings/reservationChanges';
import { userFillPayment } from '@/data/rules/bookings/checkout';
import { currencyFormat } from '@/data/rules/money';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { showAlert } from '@/platform/alert';
import { usePriceButton } from '@/sections/booking/paying/usePricePreview';
import { useReadyToPay } from '@/sections/booking/paying/useReadyToPay';
import { isChanged, isOutdated } from './savedChange';
import { untilAnswered, useSureAnswer } from './sentChanges';
import type { VisitChange } from './useVisitChange';

const NOT_CHANGED = 'Your visit was not changed';
const NOTHING_DONE = 'Your change did not go through, and you were not charged. Please try again.';
const OUTDATED = 'It was changed elsewhere, and now shows as it is booked.';

export interface ChangeOutcomes {
  /** Called once the server has the change. */
  onSaved: () => void;
  /** The visit was changed elsewhere meanwhile: the guest has to see it first. */
  onOutdated: () => void;
}

/** The button that saves a change of a visit, and charges or gives back the difference. */
export const useSaveChange = (
  { visit, user, preview, confirmPrice, change }: VisitChange,
  { onSaved, onOutdated }: ChangeOutcomes,
) => {
  const { price, error: priceFailure } = preview;
  const due = price?.totalDue ?? 0;
  const needsCard = !userFillPayment(user) && due > 0;
  const title = needsCard ? 'Continue to payment' : 'Save';

  const { editReservation } = useEditReservation();
  const { sureAnswer, isUnclear } = useSureAnswer();
  const isInFront = useIsInFront(useNavigation());
  const isReadyToPay = useReadyToPay({
    // After a failure the price on the screen is that of another choice.
    shown: priceFailure ? undefined : price,
    askPrice: confirmPrice,
    readAgain: preview.readAgain,
    isInFront,
    buttonTitle: title,
    needsCard,
    cardButtonTitle: `Pay ${currencyFormat(due)}`,
    notDone: [NOT_CHANGED, 'Your card is saved, but you left before the change was.'],
  });
  const { busy, run, disabled } = usePriceButton(preview, (error) =>
    showAlert(isInFront() ? 'Error' : NOT_CHANGED, graphqlErrorString(error)),
  );

  const send = async () => (await editReservation({ variables: change })).data?.editReservation;

  const save = async () => {
    // A change is sent with all that stays, which would undo the other one.
    if (await isOutdated(visit)) {
      await refetch(READ_AGAIN.visitChange);
      onOutdated();
      if (isInFront()) showAlert('Please check your visit', OUTDATED);
      return undefined;
    }
    if (!(await isReadyToPay())) return undefined;
    await untilAnswered(
      change.id,
      sureAnswer(send(), () => isChanged(change), NOTHING_DONE),
    );
    onSaved();
    return DONE_FOR_GOOD;
  };

  return { title, save: () => void run(save), isSaving: busy, isUnclear, disabled };
};
