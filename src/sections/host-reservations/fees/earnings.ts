import type { Known } from '@/app/routes';
import type { HostReservation } from '@/data/operations/bookings/hostReservations';
import { roamcardTypes } from '@/data/rules/memberships/membershipPlans';
import { totalBasePrice } from '@/data/rules/bookings/prices';
import { capitalizeFirstLetter } from '@/ui/text/capitals';

/** What a reservation brings before fees. */
export const bookingTotals = (reservation: Known<HostReservation>) => {
  const { price, quantity, length, extras, discountDue, roamcardHostDiscount } = reservation;
  const totalExtras = (extras ?? []).reduce((sum, extra) => sum + (extra.price ?? 0), 0);
  const basePrice = totalBasePrice(price, quantity ?? 1, length ?? 0, 0, true);
  return {
    basePrice,
    totalExtras,
    totalBooking: Number(basePrice) + totalExtras,
    totalDiscounts: (discountDue ?? 0) + (roamcardHostDiscount ?? 0),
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
