import { dogPrices, inCredits, roundToTwo, sumOfAmounts, totalBasePrice } from '@/data/rules/money';
import { visitLengthTextFormat } from '@/data/rules/timesOfDay';

type Amount = number | null | undefined;

/** One line of a sheet, as it reads. */
export interface PriceLine {
  label: string;
  amount: string;
}

/** What a sheet explains: the parts of a price and their sum. */
export interface Breakdown {
  parts: PriceLine[];
  total: PriceLine;
}

export interface HostPrice {
  /** Per dog and hour. */
  price: number;
  dogs: number;
  /** 0 stands for a visit without limit. */
  hours: number;
}

export interface BasePrice extends HostPrice {
  /** The sum of the chosen extras. */
  extras: number;
}

/** What each dog costs its guest. Each line is rounded for itself, so they need not add up to the cent. */
export const dogLines = ({ price, dogs, hours }: HostPrice, noun: 'Dog' | 'dog'): PriceLine[] =>
  dogPrices(price, dogs).map((dogPrice) => ({
    label: `${dogPrice} x 1 ${noun} x ${visitLengthTextFormat(hours)}`,
    amount: inCredits(Number(totalBasePrice(dogPrice, 1, hours))),
  }));

/** The guest's subtotal. */
export const basePriceBreakdown = (visit: BasePrice): Breakdown => {
  const { price, dogs, hours, extras } = visit;
  return {
    parts: [...dogLines(visit, 'Dog'), { label: 'Added extras', amount: inCredits(extras) }],
    total: {
      label: 'Booking subtotal',
      amount: inCredits(Number(totalBasePrice(price, dogs, hours, extras))),
    },
  };
};

/** What a reservation brings its host before extras. */
export const hostPriceBreakdown = ({ price, dogs, hours }: HostPrice): Breakdown => {
  const line = (dogPrice: number, count: number) => ({
    label: `$${dogPrice} x ${count} ${count > 1 ? 'Dogs' : 'Dog'} x ${visitLengthTextFormat(hours)}`,
    amount: `$${totalBasePrice(dogPrice * count, 1, hours)}`,
  });
  const [, further] = dogPrices(price, dogs);
  return {
    parts: [line(price, 1), ...(further ? [line(further, dogs - 1)] : [])],
    total: { label: 'Total base price', amount: `$${totalBasePrice(price, dogs, hours)}` },
  };
};

export interface Credits {
  /** What credits may cover. */
  totalPrice: number;
  /** The user's general balance. */
  credits?: Amount;
  /** General credits that a booked visit took already: the balance is without them. */
  bookedCredits?: Amount;
  /** The membership credits that the server counts towards this booking. */
  roamcardCredits?: Amount;
  /** All credits applied, as the server has them. */
  creditsValue?: Amount;
  /** The user's membership balance. */
  remainingRoamcardedCredits?: Amount;
}

/** Membership credits pay first, general ones the rest. */
export const creditsBreakdown = (record: Credits): Breakdown & { balances: PriceLine[] } => {
  const { totalPrice, credits, bookedCredits, roamcardCredits, creditsValue } = record;
  const membership = totalPrice > 0 ? Math.min(roamcardCredits ?? 0, totalPrice) : 0;
  const priceLeft = sumOfAmounts([totalPrice, -membership]);
  const general = priceLeft > 0 ? Math.min((credits ?? 0) + (bookedCredits ?? 0), priceLeft) : 0;
  const unlessNone = (label: string, amount: Amount) =>
    amount ? [{ label, amount: inCredits(amount) }] : [];
  return {
    parts: [
      ...unlessNone('General credit', general),
      { label: 'Membership credit', amount: inCredits(membership) },
    ],
    total: { label: 'Total credits', amount: inCredits(creditsValue) },
    balances: [
      ...unlessNone('Current general credit balance', credits),
      { label: 'Current membership credit balance', amount: inCredits(record.remainingRoamcardedCredits) },
    ],
  };
};

export interface Discounts {
  totalDiscount: number;
  /** The part of it that comes from the membership. */
  roamcardDiscount: number;
}

export const discountBreakdown = ({ totalDiscount, roamcardDiscount }: Discounts): Breakdown => ({
  parts: [
    { label: 'General discount', amount: inCredits(sumOfAmounts([totalDiscount, -roamcardDiscount])) },
    { label: 'Membership discount', amount: inCredits(roamcardDiscount) },
  ],
  total: { label: 'Total discounts', amount: inCredits(totalDiscount) },
});

export interface Extras {
  extras: readonly { id: string; title?: string | null; price?: Amount }[];
  totalExtras?: Amount;
}

export const extrasBreakdown = ({ extras, totalExtras }: Extras): Breakdown => ({
  parts: extras.map(({ title, price }) => ({ label: title ?? '', amount: `$${roundToTwo(price ?? 0)}` })),
  total: { label: 'Total extras', amount: `$${roundToTwo(totalExtras ?? 0)}` },
});
