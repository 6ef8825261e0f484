import type { Marketplace } from '../marketplace';
import type { PersonRecord } from '../people/records';
import type { Context } from '../schema';
import { sumOf } from './price';

/** What a plan grants each calendar month. */
const MONTHLY_CREDITS: Record<string, number> = {
  basic: 11,
  essential: 16,
  bronze: 21,
  silver: 64,
  gold: 129,
};

const TRIAL_CREDITS = 10;

/** The plan of the guest's membership in force. */
export const planOf = ({ memberships }: Marketplace, userId: string) =>
  memberships.find((membership) => membership.userId === userId && membership.active)?.roamcardType ?? null;

/** The guest's balances. A refunded visit gives its credits back. */
export const creditsOf = (marketplace: Marketplace, userId: string) => {
  const visits = marketplace.reservations.filter(
    (reservation) => reservation.userId === userId && !reservation.fullRefund,
  );
  const month = marketplace.now().toISOString().slice(0, 7);
  const plan = planOf(marketplace, userId)?.split('_')[0] ?? '';
  const inTrial = marketplace.memberships.some((one) => one.userId === userId && one.status === 'FREE_TRIAL');
  return {
    credits: sumOf([
      ...marketplace.creditGrants.filter((grant) => grant.userId === userId).map(({ amount }) => amount),
      ...visits.map(({ creditsDue }) => -creditsDue),
    ]),
    // Below 0 after a change to a smaller plan, or to none.
    membershipCredits: Math.max(
      0,
      sumOf([
        inTrial ? TRIAL_CREDITS : (MONTHLY_CREDITS[plan] ?? 0),
        ...visits
          .filter(({ createdAt }) => createdAt.startsWith(month))
          .map(({ roamcardCreditsDue }) => -roamcardCreditsDue),
      ]),
    ),
  };
};

/** The user's credits as the client shows them. */
export const creditBalances = ({ id }: PersonRecord, _: unknown, { marketplace }: Context) => {
  const { credits, membershipCredits } = creditsOf(marketplace, id);
  return { available: credits, roamcarded: membershipCredits, total: sumOf([credits, membershipCredits]) };
};
