/*
 * Puts a membership's price and dates into words. A trial is asked about first, so it shows its
 * own end instead of a renewal, and no price.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import { dayjs } from '@/data/rules/dayjs';
import { isTrial, isYearly, planOf } from './plans';

// What a member reads of the own membership. Dates are those of the device.

export const priceLine = (membership: Membership) => {
  if (isTrial(membership)) return '7-day free trial';
  const plan = planOf(membership);
  return plan && `$${plan.price} / month${isYearly(membership) ? ', billed annually' : ''}`;
};

export const dateLine = (membership: Membership) => {
  if (isTrial(membership)) return `Trial ends ${dayjs(membership.endsAt).format('MMMM D')}`;
  // dayjs takes undefined for the current moment, so a missing date is turned into null, which is
  // invalid and gives no line.
  const renewal = dayjs(membership.renewsAt ?? null);
  return renewal.isValid() ? `Renews on ${renewal.format('MMM D, YYYY')}` : undefined;
};

export const congratulation = (trial: boolean) =>
  `Congratulations, your ${trial ? '7-day free trial' : 'membership'} is active!`;
