import { MembershipRoamcard } from '@/data/schema/enumerations';
import { roamcardTypes } from '../memberships/membershipPlans';

type Amount = number | null | undefined;

/** Half an hour is billed as three quarters, and each dog after the first costs half. */
const baseAmount = (price: number, dogs: number, hours: number, extras: number): number => {
  const amount = (hours === 0.5 ? 0.75 : hours) * price * (1 + 0.5 * (dogs - 1)) + extras;
  // Binary fractions leave some sums a trace off whole dollars.
  return Number(amount.toFixed(6));
};

/** Half a cent goes up, also where its binary fraction lies just below. */
const withCents = (amount: number): string => (amount + 1e-9).toFixed(2);

/** The price of a visit before discounts, with cents only when it has some or `forceDecimals` is set. */
export const totalBasePrice = (
  price: Amount,
  dogs: number,
  hours: number,
  extras = 0,
  forceDecimals: number | boolean = 0,
): string => {
  if (!price) return '0.00';
  const total = baseAmount(price, dogs, hours, extras);
  return forceDecimals || !Number.isInteger(total) ? withCents(total) : String(total);
};

export const avgPricePerDog = (price: Amount, dogs: number): string | 0 =>
  price ? withCents(baseAmount(price, dogs, 1, 0) / dogs) : 0;

/** What a membership takes off the base price; nothing for the plans that only give credits. */
export const calcRoamcardDiscount = (
  price: Amount,
  dogs: number,
  hours: number,
  plan: MembershipRoamcard | null | undefined,
  isMember: boolean | null | undefined,
  extras = 0,
  variant = '',
): number => {
  const withoutDiscount = plan === MembershipRoamcard.Basic || plan === MembershipRoamcard.Essential;
  if (price == null || !plan || withoutDiscount || variant.includes('disc')) return 0;
  const own = isMember && roamcardTypes.find(({ type }) => type === plan)?.roamcardDiscount;
  return baseAmount(price, dogs, hours, extras) * (0.1 + (own || 0));
};

export const calcCreditsDiscount = (amount: number, credit?: { amount?: Amount } | null): number =>
  amount + (credit?.amount ?? 0);
