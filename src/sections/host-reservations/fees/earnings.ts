import type { HostReservation } from '@/data/operations/bookings/hostReservations';
import type { Known } from '@/data/operations/records';
import { roamcardTypes } from '@/data/rules/memberships/membershipPlans';
import { roundToTwo, sumOfAmounts, totalBasePrice } from '@/data/rules/money';
import { capitalizeFirstLetter } from '@/ui/text/capitals';

/** What a reservation brings before fees. */
export const bookingTotals = (reservation: Known<HostReservation>) => {
  const { price, quantity, length, extras, discountDue, roamcardHostDiscount } = reservation;
  const totalExtras = sumOfAmounts((extras ?? []).map((extra) => extra.price));
  const basePrice = totalBasePrice(price, quantity ?? 1, length ?? 0, 0, true);
  return {
    basePrice,
    totalExtras,
    totalBooking: sumOfAmounts([Number(basePrice), totalExtras]),
    totalDiscounts: sumOfAmounts([discountDue, roamcardHostDiscount]),
  };
};

/** "Roamcard Bronze - 5%": the guest's plan and the part of the discount that the host gives. */
export const tierCaption = (roamcardType: string | null | undefined) => {
  if (!roamcardType) return 'Roamcard';
  // Plans of other price series are of the same tier.
  const [tier = ''] = roamcardType.split('_');
  const rate = roamcardTypes.find(({ type }) => type === tier)?.roamcardDiscount;
  return `Roamcard ${capitalizeFirstLetter(tier)}${rate ? ` - ${Math.round(rate * 100)}%` : ''}`;
};

type Fees = Pick<Known<HostReservation>, 'fennockFee' | 'stripeFee'>;

/** The marketplace's fee. */
export const fennockFee = (reservation: Fees) => Number(roundToTwo(reservation.fennockFee));

/** What the payment by card cost. */
export const stripeFee = (reservation: Fees) => Number(roundToTwo(reservation.stripeFee));

/** The sum of the fees as they are shown, each rounded for itself. */
export const totalFee = (reservation: Fees) =>
  sumOfAmounts([fennockFee(reservation), stripeFee(reservation)]);
