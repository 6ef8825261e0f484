import type { PreparedBooking } from '@/app/routes/booking';
import { useGetUser } from '@/data/operations/people/currentUser';
import { userFillPayment } from '@/data/rules/bookings/checkout';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { useSendBooking } from '../checkout/useSendBooking';
import { usePayingButton } from '../paying/usePayingButton';
import { useCreatePaymentMethod } from '../payments/useCreatePaymentMethod';

type SendOptions = Parameters<typeof useSendBooking>[3];

const alertFor = (message: string): [string, string] =>
  message === 'Date overlaps'
    ? ['Oops!', "Looks like this time isn't available. Please, try another time."]
    : ['Error', message];

/** What the two steps before a guest's first booking share: the lock of their button, the card and the booking. */
export const useBookingStep = (
  { reservation, spot }: PreparedBooking,
  navigation: Parameters<typeof useSendBooking>[1],
  options: SendOptions,
) => {
  const { user } = useGetUser();
  const isInFront = useIsInFront(navigation);
  const book = useSendBooking({ spot, user, booking: reservation }, navigation, isInFront, {
    ...options,
    alertFor,
  });
  const { askForCard } = useCreatePaymentMethod();
  const hasCard = !!userFillPayment(user);
  // The press that opened the step may be a double one.
  const button = usePayingButton(user && spot.id);

  return {
    user,
    hasCard,
    /** Whether there is a card, be it a new one. */
    ensureCard: async () => hasCard || ((await askForCard()) && isInFront()),
    book,
    ...button,
  };
};
