import type { Context } from '../context';
import type { Records } from '../records';
import { membershipInForce } from '../memberships/billing';
import { membershipCredits } from '../memberships/credits';
import type { PersonRecord } from '../people/records';
import { sumOf } from './price';

/** The plan of the guest's membership in force. */
export const planOf = (marketplace: Records, userId: string) =>
  membershipInForce(marketplace, userId)?.roamcardType ?? null;

/** The guest's balances. A refunded visit gives its credits back. */
export const creditsOf = (marketplace: Records, userId: string) => ({
  credits: sumOf([
    ...marketplace.creditGrants.filter((grant) => grant.userId === userId).map(({ amount }) => amount),
    ...marketplace.reservations
      .filter((reservation) => reservation.userId === userId && !reservation.fullRefund)
      .map(({ creditsDue }) => -creditsDue),
  ]),
  membershipCredits: membershipCredits(marketplace, userId),
});

/** The user's credits as the client shows them. */
export const creditBalances = ({ id }: PersonRecord, _: unknown, { marketplace }: Context) => {
  const { credits, membershipCredits: roamcarded } = creditsOf(marketplace, id);
  return { available: credits, roamcarded, total: sumOf([credits, roamcarded]) };
};
