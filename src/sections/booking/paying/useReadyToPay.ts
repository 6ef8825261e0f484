import { showAlert } from '@/platform/alert';
import { useCreatePaymentMethod } from '../payments/useCreatePaymentMethod';
import { agreedPrice } from './agreedPrice';
import type { Price } from './usePricePreview';

interface Payment {
  /** What the guest was shown. */
  shown: Price | undefined;
  /** The price as the server has it now; none when it can't be had. */
  askPrice: () => Promise<Price | undefined>;
  readAgain: () => void;
  isInFront: () => boolean;
  buttonTitle: string;
  needsCard: boolean;
  cardButtonTitle: string;
  /** What a guest is told who has saved a card and then left. */
  notDone: [title: string, text: string];
}

/** Gives the last step before money moves: whether there is a card, and the guest agrees to the price of this moment. */
export const useReadyToPay = ({ shown, isInFront, buttonTitle, needsCard, ...payment }: Payment) => {
  const { askForCard } = useCreatePaymentMethod({
    primaryButtonLabel: payment.cardButtonTitle,
    amount: shown?.totalDue ?? null,
  });

  // A guest who has gone back meanwhile doesn't want it any more.
  const askPrice = async () => {
    const current = isInFront() ? await payment.askPrice() : undefined;
    return isInFront() ? current : undefined;
  };

  const agree = (price: Price | undefined) => agreedPrice(askPrice, price, buttonTitle, payment.readAgain);

  return async () => {
    const agreed = await agree(shown);
    if (!agreed || !needsCard) return !!agreed;
    // The sheet for the card names the price too.
    if (!(await askForCard())) return false;
    if (!isInFront()) showAlert(...payment.notDone);
    return !!(await agree(agreed));
  };
};
