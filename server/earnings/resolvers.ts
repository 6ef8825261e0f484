/*
 * Ties the earnings functions to the GraphQL fields of a user and a payout.
 */
import type { Context } from '../context';
import type { PersonRecord } from '../people/records';
import { payoutAccounts } from './account';
import { earned, earnings } from './earnings';
import { payouts, payoutSuccess } from './payouts';

export const earningsResolvers = {
  User: {
    earnings,
    payouts,
    payoutAccounts,
    // `earned` takes the records and an id, not a resolver's arguments.
    totalEarnings: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) => earned(marketplace, id),
    membershipTotalEarnings: () => 0,
  },
  Payout: { success: payoutSuccess },
};
