import type { Price, ReservationRecord } from './records';

/** Percent off for members, paid by the marketplace and, where the host offers it, by the host. */
const SERVICE_DISCOUNT = 10;
const HOST_DISCOUNTS: Record<string, number> = { bronze: 5, silver: 10, gold: 15 };
/** Percent of what a visit earns its host. */
const FENNOCK_FEE = 20;
const STRIPE_FEE = 3;

// All sums are made in whole cents.
const cents = (dollars: number) => Math.round(dollars * 100);
const dollars = (amount: number) => amount / 100;
const percent = (amount: number, rate: number) => Math.round((amount * rate) / 100);

/** What is booked: the price for one dog and one hour, and how much of it. */
export type Booking = Pick<ReservationRecord, 'price' | 'quantity' | 'length'> & {
  extras: { price: number }[];
};

/** Half an hour costs three quarters of one; each dog after the first is half the price. */
const subtotal = ({ price, quantity, length, extras }: Booking) => {
  const hours = length === 0.5 ? 0.75 : length;
  const visit = Math.round(cents(price) * hours * (1 + (quantity - 1) / 2));
  return extras.reduce((sum, extra) => sum + cents(extra.price), visit);
};

export interface Reductions {
  /** Dollars off by a promo code. */
  code: number;
  /** The guest's membership plan by its full name; those named "disc" give credits only. */
  plan: string | null;
  hostOffersMembers: boolean;
  /** The balances, in dollars. */
  membershipCredits: number;
  credits: number;
}

export const priceOf = (booking: Booking, reductions: Reductions): Price => {
  const { plan, hostOffersMembers } = reductions;
  const total = subtotal(booking);
  const hostDiscount = plan?.includes('disc') ? undefined : HOST_DISCOUNTS[plan?.split('_')[0] ?? ''];
  const service = hostDiscount ? percent(total, SERVICE_DISCOUNT) : 0;
  const host = hostDiscount && hostOffersMembers ? percent(total, hostDiscount) : 0;

  let left = total - service - host;
  const takeOff = (amount: number) => {
    const taken = Math.min(cents(amount), left);
    left -= taken;
    return dollars(taken);
  };
  return {
    price: booking.price,
    roamcardServiceDiscount: dollars(service),
    roamcardHostDiscount: dollars(host),
    discountDue: takeOff(reductions.code),
    roamcardCreditsDue: takeOff(reductions.membershipCredits),
    creditsDue: takeOff(reductions.credits),
    totalDue: dollars(left),
  };
};

/** What the host is paid and what is kept of it. A refunded visit earns nothing and costs no fees. */
export const earningsOf = (reservation: ReservationRecord) => {
  if (reservation.fullRefund) return { netToHost: 0, fennockFee: 0, stripeFee: 0 };
  const { discountDue, roamcardHostDiscount } = reservation;
  const earned = subtotal(reservation) - cents(discountDue) - cents(roamcardHostDiscount);
  const fennockFee = percent(earned, FENNOCK_FEE);
  const stripeFee = percent(earned, STRIPE_FEE);
  return {
    netToHost: dollars(earned - fennockFee - stripeFee),
    fennockFee: dollars(fennockFee),
    stripeFee: dollars(stripeFee),
  };
};

export const sumOf = (amounts: number[]) => dollars(amounts.reduce((sum, amount) => sum + cents(amount), 0));
