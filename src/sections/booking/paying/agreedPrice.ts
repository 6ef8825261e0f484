import { currencyFormat, inCredits, sumOfAmounts } from '@/data/rules/money';
import { showAlert } from '@/platform/alert';
import type { Price } from './usePricePreview';

/** All credits that a visit takes. */
export const creditsOf = (price?: Partial<Price>) =>
  sumOfAmounts([price?.creditsDue, price?.membershipCreditsDue, price?.roamcardCreditsDue]);

/**
 * Whether it takes more money than the guest has agreed to, or more of money and credits together. Without a price
 * that they have seen, money that they get back is news too.
 */
export const costsMore = (price: Partial<Price>, agreed?: Partial<Price>) => {
  if (!agreed && price.totalDue) return true;
  const inAll = (each?: Partial<Price>) => sumOfAmounts([each?.totalDue, creditsOf(each)]);
  return (price.totalDue ?? 0) > (agreed?.totalDue ?? 0) || inAll(price) > inAll(agreed);
};

/**
 * Asks for the price once more, right before money moves: the host may have a new one by then, or the credits have
 * been spent elsewhere. There is none where it is higher than what the guest agreed to; the guest is told, and nothing
 * may be sent. What the page shows of the old price is then read again.
 */
export const agreedPrice = async (
  askPrice: () => Promise<Price | undefined>,
  agreed: Price | undefined,
  buttonTitle: string,
  readAgain: () => void,
) => {
  const price = await askPrice();
  if (!price || !costsMore(price, agreed)) return price;
  readAgain();
  const credits = creditsOf(price);
  const due = price.totalDue ?? 0;
  const total = due < 0 ? `You now get back ${currencyFormat(-due)}.` : `It is now ${currencyFormat(due)}.`;
  const taken = credits ? ` This takes ${inCredits(credits)}.` : '';
  showAlert('Please check the total', `${total}${taken} Press “${buttonTitle}” again if you agree.`);
  return undefined;
};
