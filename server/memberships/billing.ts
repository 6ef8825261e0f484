import {
  allAnnualRoamcardes,
  allCreditOnlyAnnualRoamcardes,
  allCreditOnlyMonthlyRoamcardes,
  allMonthlyRoamcardes,
} from '../../src/data/rules/memberships/membershipPlans';
import { payingCard } from '../bookings/cards';
import type { Records } from '../records';
import { find, RefusedError } from '../refusal';
import { DAY } from '../time';
import type { MembershipRecord } from './records';

type Plan = Pick<MembershipRecord, 'roamcardType' | 'period'>;

const TRIAL = 7 * DAY;
const TRIAL_CREDITS = 10;
const MORE_TRIAL_CREDITS = 40;
/** Credits of a month may also be used in the two after it. */
const MONTHS_OF_USE = 3;

export const baseType = ({ roamcardType }: Plan) => roamcardType.split('_')[0] || null;

const isYearly = ({ period }: Plan) => period === 'YEARLY';
const monthsOf = (plan: Plan) => (isYearly(plan) ? 12 : 1);

/** What a month of a plan costs, and the credits that it brings. */
const monthOf = (plan: Plan) => {
  const [monthly, annual] = plan.roamcardType.includes('disc')
    ? [allCreditOnlyMonthlyRoamcardes, allCreditOnlyAnnualRoamcardes]
    : [allMonthlyRoamcardes, allAnnualRoamcardes];
  const found = (isYearly(plan) ? annual : monthly).find(({ type }) => type === baseType(plan));
  return { price: found?.price ?? 0, credits: found?.nonMonetaryCredits ?? 0 };
};

/** What a plan costs at once, for a month or a year. */
export const priceOf = (plan: Plan) => monthsOf(plan) * monthOf(plan).price;

const firstOfMonth = (from: string, monthsLater: number) => {
  const date = new Date(from);
  return new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + monthsLater)).toISOString();
};

// These give the membership as it becomes. When the card is refused, it stays what it was.

/** Charges what the plan costs more than was paid for the present time, and adds the credits that it brings more. */
export const paidUp = (
  marketplace: Records,
  membership: MembershipRecord,
  date: string,
): MembershipRecord => {
  const { startsAt, paid, charges, credits } = membership;
  const month = monthOf(membership);
  const due = paid.months * Math.max(0, month.price - paid.price);
  const more = Math.max(0, month.credits - paid.credits);
  if (due) payingCard(find(marketplace.people, membership.userId));
  const granted = Array.from({ length: paid.months }, (_, later) => ({
    amount: more,
    createdAt: date,
    expiresAt: firstOfMonth(startsAt, later + MONTHS_OF_USE),
  }));
  return {
    ...membership,
    paid: {
      ...paid,
      price: Math.max(month.price, paid.price),
      credits: Math.max(month.credits, paid.credits),
    },
    charges: due ? [...charges, { date, amount: due }] : charges,
    credits: more ? [...credits, ...granted] : credits,
  };
};

/** Paid from that day on; the next charges come on the first day of a month. */
export const paidFrom = (marketplace: Records, membership: MembershipRecord, date: string) =>
  paidUp(
    marketplace,
    {
      ...membership,
      active: true,
      status: 'ACTIVE',
      startsAt: date,
      endsAt: firstOfMonth(date, monthsOf(membership)),
      paid: { months: monthsOf(membership), price: 0, credits: 0 },
    },
    date,
  );

/** An ended membership in force again. Its tier costs nothing and brings no credits until the next charge. */
export const resumed = (
  marketplace: Records,
  membership: MembershipRecord,
  date: string,
): MembershipRecord => {
  payingCard(find(marketplace.people, membership.userId));
  return {
    ...membership,
    active: true,
    startsAt: date,
    endsAt: firstOfMonth(date, 1),
    paid: { months: 1, ...monthOf(membership) },
  };
};

/** Without the credits that are left. */
export const withoutCredits = (membership: MembershipRecord, date: string): MembershipRecord => ({
  ...membership,
  credits: membership.credits.map((credits) => ({
    ...credits,
    expiresAt: credits.expiresAt < date ? credits.expiresAt : date,
  })),
});

export const ended = (membership: MembershipRecord, date: string, status = 'CANCELED'): MembershipRecord => ({
  ...withoutCredits(membership, date),
  active: false,
  status,
  endsAt: date,
});

export const newMembership = (
  marketplace: Records,
  known: Pick<MembershipRecord, 'id' | 'userId' | 'roamcardType' | 'period' | 'hadTrial'>,
  date: string,
): MembershipRecord => {
  const { testGroups } = find(marketplace.people, known.userId);
  const membership: MembershipRecord = {
    ...known,
    active: true,
    status: 'FREE_TRIAL',
    startsAt: date,
    endsAt: new Date(Date.parse(date) + TRIAL).toISOString(),
    paid: { months: 0, price: 0, credits: 0 },
    charges: [],
    credits: [],
    cancellation: null,
  };
  if (!known.hadTrial) return paidFrom(marketplace, membership, date);
  const amount = testGroups.appFortyCreditMaxMobile ? MORE_TRIAL_CREDITS : TRIAL_CREDITS;
  return { ...membership, credits: [{ amount, createdAt: date, expiresAt: membership.endsAt }] };
};

/** After its time a trial turns paid, a paid membership goes on and a cancelled one ends. */
const nextOf = (marketplace: Records, membership: MembershipRecord) => {
  const { status, endsAt } = membership;
  if (status === 'ABOUT_TO_CANCEL') return ended(membership, endsAt);
  try {
    return paidFrom(marketplace, membership, endsAt);
  } catch (error) {
    if (error instanceof RefusedError) return ended(membership, endsAt, 'FAILED_INVOICE');
    throw error;
  }
};

/** The person's memberships as they are by now. */
export const membershipsOf = (marketplace: Records, userId: string) => {
  const own = marketplace.memberships.filter((membership) => membership.userId === userId);
  for (const membership of own) {
    while (membership.active && new Date(membership.endsAt) <= marketplace.now()) {
      Object.assign(membership, nextOf(marketplace, membership));
    }
  }
  return own;
};

/** What makes the person a member: the membership of the plan that is in force. */
export const membershipInForce = (marketplace: Records, userId: string) =>
  membershipsOf(marketplace, userId).find(({ active, roamcardType }) => active && roamcardType);
