import { allMonthlyRoamcardes } from '../../src/data/rules/membershipPlans';
import type { Marketplace } from '../marketplace';
import type { MembershipRecord } from '../memberships/records';
import type { PersonRecord } from '../people/records';
import type { Context } from '../schema';
import { sumOf } from './price';
import type { ReservationRecord } from './records';

const TRIAL_CREDITS = 10;

const activeMembership = ({ memberships }: Marketplace, userId: string) =>
  memberships.find((membership) => membership.userId === userId && membership.active);

/** The plan of the guest's membership in force. */
export const planOf = (marketplace: Marketplace, userId: string) =>
  activeMembership(marketplace, userId)?.roamcardType ?? null;

/** What a membership grants: during the trial once, later each calendar month. */
const grantOf = ({ status, roamcardType }: MembershipRecord) => {
  if (status === 'FREE_TRIAL') return TRIAL_CREDITS;
  const [tier] = roamcardType.split('_');
  return allMonthlyRoamcardes.find(({ type }) => type === tier)?.nonMonetaryCredits ?? 0;
};

/** The guest's balances. A refunded visit gives its credits back. */
export const creditsOf = (marketplace: Marketplace, userId: string) => {
  const visits = marketplace.reservations.filter(
    (reservation) => reservation.userId === userId && !reservation.fullRefund,
  );
  const month = marketplace.now().toISOString().slice(0, 7);
  const membership = activeMembership(marketplace, userId);
  // A trial may run into the next month, in which its credits don't come anew.
  const counts = ({ createdAt }: ReservationRecord) =>
    membership?.status === 'FREE_TRIAL' || createdAt.startsWith(month);
  return {
    credits: sumOf([
      ...marketplace.creditGrants.filter((grant) => grant.userId === userId).map(({ amount }) => amount),
      ...visits.map(({ creditsDue }) => -creditsDue),
    ]),
    // Below 0 after a change to a smaller plan, or to none.
    membershipCredits: Math.max(
      0,
      sumOf([
        membership ? grantOf(membership) : 0,
        ...visits.filter(counts).map(({ roamcardCreditsDue }) => -roamcardCreditsDue),
      ]),
    ),
  };
};

/** The user's credits as the client shows them. */
export const creditBalances = ({ id }: PersonRecord, _: unknown, { marketplace }: Context) => {
  const { credits, membershipCredits } = creditsOf(marketplace, id);
  return { available: credits, roamcarded: membershipCredits, total: sumOf([credits, membershipCredits]) };
};
