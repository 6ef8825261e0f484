import { allAnnualRoamcardes, allMonthlyRoamcardes } from '../../src/data/rules/membershipPlans';
import { payingCard } from '../bookings/cards';
import { creditsOf } from '../bookings/credits';
import type { Marketplace } from '../marketplace';
import type { PersonRecord } from '../people/records';
import { find, RefusedError } from '../refusal';
import type { Context } from '../schema';
import { signedIn } from '../viewer';
import type { MembershipRecord } from './records';

const TRIAL_DAYS = 7;

const isYearly = ({ period }: Pick<MembershipRecord, 'period'>) => period === 'YEARLY';

const baseType = ({ roamcardType }: MembershipRecord) => roamcardType.split('_')[0];

/** Plans are charged on the first day of a month. */
const endOfPaidTime = (now: Date, membership: Pick<MembershipRecord, 'period'>) =>
  new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + (isYearly(membership) ? 12 : 1))).toISOString();

const ofPerson = ({ memberships }: Marketplace, { id }: PersonRecord) =>
  memberships.filter(({ userId }) => userId === id);

const ownMembership = (context: Context, id: string) =>
  find(ofPerson(context.marketplace, signedIn(context)), id, 'Membership');

const anyOf =
  (test: (membership: MembershipRecord) => boolean) =>
  (person: PersonRecord, _: unknown, { marketplace }: Context) =>
    ofPerson(marketplace, person).some(test);

export const membershipResolvers = {
  Mutation: {
    startMembershipV2: (
      _: unknown,
      {
        roamcardType,
        trial,
        period,
      }: { roamcardType?: string | null; trial?: boolean | null; period?: string | null },
      context: Context,
    ) => {
      const { marketplace } = context;
      const viewer = signedIn(context);
      const earlier = ofPerson(marketplace, viewer);
      if (!roamcardType) throw new RefusedError('Please choose a plan.');
      if (earlier.some(({ active }) => active)) throw new RefusedError('You already have a membership.');
      if (trial && earlier.length) throw new RefusedError('The free trial is for new members.');
      payingCard(viewer);

      const terms = { period: period ?? 'MONTHLY' };
      const membership: MembershipRecord = {
        ...terms,
        id: marketplace.newId(),
        userId: viewer.id,
        active: true,
        status: trial ? 'FREE_TRIAL' : 'ACTIVE',
        roamcardType,
        hadTrial: Boolean(trial),
        endsAt: trial ? marketplace.daysFromNow(TRIAL_DAYS) : endOfPaidTime(marketplace.now(), terms),
        cancellation: null,
      };
      marketplace.memberships.push(membership);
      return membership;
    },

    /** Another tier, or the renewal turned on again; both end a trial and are paid from today. */
    updateMembership: (
      _: unknown,
      { id, roamcardType }: { id: string; roamcardType?: string | null },
      context: Context,
    ) => {
      const membership = ownMembership(context, id);
      payingCard(signedIn(context));
      return Object.assign(membership, {
        active: true,
        status: 'ACTIVE',
        roamcardType: roamcardType ?? membership.roamcardType,
        endsAt: endOfPaidTime(context.marketplace.now(), membership),
        cancellation: null,
      });
    },

    /** A trial ends at once, a paid membership with the time that is paid for. */
    cancelMembership: (
      _: unknown,
      { id, reason, reasonPredefined }: { id: string; reason: string; reasonPredefined: string },
      context: Context,
    ) => {
      const membership = ownMembership(context, id);
      if (membership.cancellation) throw new RefusedError('This membership is already cancelled.');
      const duringTrial = membership.status === 'FREE_TRIAL';
      return Object.assign(membership, {
        cancellation: { reason, reasonPredefined, duringTrial, satisfaction: null },
        status: duringTrial ? 'CANCELED' : 'ABOUT_TO_CANCEL',
        active: !duringTrial,
      });
    },

    updateCancellationSatisfaction: (
      _: unknown,
      { id, cancellationSatisfaction }: { id: string; cancellationSatisfaction: string },
      context: Context,
    ) => {
      const membership = ownMembership(context, id);
      if (!membership.cancellation) throw new RefusedError('This membership isn’t cancelled.');
      membership.cancellation.satisfaction = cancellationSatisfaction;
      return membership;
    },

    requestMembership: (_: unknown, { spotId }: { spotId: string }, context: Context) => {
      signedIn(context);
      find(context.marketplace.spots, spotId, 'Spot');
      return true;
    },
  },

  User: {
    memberships: (person: PersonRecord, _: unknown, { marketplace }: Context) =>
      ofPerson(marketplace, person),
    activeRoamcard: anyOf(({ active }) => active),
    hasRoamcardTrial: anyOf(({ hadTrial }) => hadTrial),
    hasCanceledRoamcard: anyOf(({ cancellation }) => cancellation?.duringTrial === false),
    hasCanceledRoamcardTrial: anyOf(({ cancellation }) => cancellation?.duringTrial === true),
  },

  Membership: {
    roamcardType: baseType,
    roamcardTypeFull: ({ roamcardType }: MembershipRecord) => roamcardType,
    renewsAt: ({ status, endsAt }: MembershipRecord) => (status === 'ACTIVE' ? endsAt : null),
    /** What is charged at once, for a month or a year. */
    price: (membership: MembershipRecord) => {
      const plans = isYearly(membership) ? allAnnualRoamcardes : allMonthlyRoamcardes;
      const plan = plans.find(({ type }) => type === baseType(membership));
      return plan?.annualPrice ?? plan?.price;
    },
    remainingCredits: ({ active, userId }: MembershipRecord, _: unknown, { marketplace }: Context) =>
      active ? creditsOf(marketplace, userId).membershipCredits : 0,
  },
};
