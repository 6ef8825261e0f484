/*
 * Starts, changes and cancels guests' memberships, and works out the fields that a client reads
 * from them. The mutations look up the signed-in viewer first, refuse what isn't allowed, and only
 * then write to the shared marketplace records. Prices, periods and credits come from the billing
 * helpers, which return the new values. These are copied onto the stored record, so that the
 * marketplace list keeps holding the same object. The User and Membership fields read those
 * records and add nothing of their own to them.
 */
import { payingCard } from '../bookings/cards';
import { type Context, signedIn } from '../context';
import type { PersonRecord } from '../people/records';
import type { Records } from '../records';
import { find, RefusedError } from '../refusal';
import {
  baseType,
  ended,
  membershipInForce,
  membershipsOf,
  newMembership,
  paidFrom,
  paidUp,
  priceOf,
  resumed,
  withoutCredits,
} from './billing';
import { membershipCredits } from './credits';
import type { MembershipRecord } from './records';

/**
 * Looks only among the viewer's own memberships, so somebody else's id is treated like an id that
 * doesn't exist.
 */
const ownMembership = (context: Context, id: string) =>
  find(membershipsOf(context.marketplace, signedIn(context).id), id, 'Membership');

/**
 * Keeps a person to one membership in force. It has to run before a new one is stored and before
 * an old one is resumed.
 */
const refuseSecond = (marketplace: Records, userId: string) => {
  if (membershipInForce(marketplace, userId)) throw new RefusedError('You already have a membership.');
};

const startMembershipV2 = (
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
  // Any earlier plan rules out the trial, even one that was paid for from the start. Memberships
  // with an empty roamcardType don't count.
  const hadPlan = membershipsOf(marketplace, viewer.id).some((earlier) => earlier.roamcardType);
  if (!roamcardType) throw new RefusedError('Please choose a plan.');
  refuseSecond(marketplace, viewer.id);
  if (trial && hadPlan) throw new RefusedError('The free trial is for new members.');
  // A trial asks for one too.
  payingCard(viewer);
  // A missing period becomes MONTHLY, and a trial of null or undefined becomes false.
  const terms = { roamcardType, period: period ?? 'MONTHLY', hadTrial: Boolean(trial) };
  const membership = newMembership(
    marketplace,
    { ...terms, id: marketplace.newId(), userId: viewer.id },
    marketplace.now().toISOString(),
  );
  // Comes last, so a refusal above leaves the list as it was.
  marketplace.memberships.push(membership);
  return membership;
};

/**
 * Another tier, or the renewal turned on again. A higher tier costs the difference today, a lower one its price from
 * the next charge on; a trial ends and is paid from today.
 */
const updateMembership = (
  _: unknown,
  { id, roamcardType }: { id: string; roamcardType?: string | null },
  context: Context,
) => {
  const { marketplace } = context;
  const membership = ownMembership(context, id);
  // Resuming an inactive membership is like starting one, so another in force stands in its way.
  // An active one skips the check, which could otherwise find that very membership.
  if (!membership.active) refuseSecond(marketplace, membership.userId);
  const now = marketplace.now().toISOString();
  // A new object, so the stored record still has its old status when FREE_TRIAL is tested below.
  // The later keys win over the spread: the renewal is on again and the cancellation is gone,
  // while a missing roamcardType keeps the present plan.
  const changed = {
    ...(membership.active ? membership : resumed(marketplace, membership, now)),
    roamcardType: roamcardType ?? membership.roamcardType,
    status: 'ACTIVE',
    cancellation: null,
  };
  // A trial loses its credits and is paid from now; for any other status paidUp settles the
  // change. Both run before Object.assign writes to the record.
  return Object.assign(
    membership,
    membership.status === 'FREE_TRIAL'
      ? paidFrom(marketplace, withoutCredits(changed, now), now)
      : paidUp(marketplace, changed, now),
  );
};

/** A trial ends at once, a paid membership with the time that is paid for. */
const cancelMembership = (
  _: unknown,
  { id, reason, reasonPredefined }: { id: string; reason: string; reasonPredefined: string },
  context: Context,
) => {
  const membership = ownMembership(context, id);
  // Keeps the first reason from being overwritten. Once updateMembership has cleared the
  // cancellation, the membership can be cancelled again.
  if (membership.cancellation) throw new RefusedError('This membership is already cancelled.');
  const duringTrial = membership.status === 'FREE_TRIAL';
  const cancelled = {
    ...membership,
    cancellation: { reason, reasonPredefined, duringTrial, satisfaction: null },
  };
  // A paid membership changes only its status and cancellation here, so active and endsAt stay as
  // they are, and renewsAt turns null.
  return Object.assign(
    membership,
    duringTrial
      ? ended(cancelled, context.marketplace.now().toISOString())
      : { ...cancelled, status: 'ABOUT_TO_CANCEL' },
  );
};

const updateCancellationSatisfaction = (
  _: unknown,
  { id, cancellationSatisfaction }: { id: string; cancellationSatisfaction: string },
  context: Context,
) => {
  const membership = ownMembership(context, id);
  if (!membership.cancellation) throw new RefusedError('This membership isn’t cancelled.');
  membership.cancellation.satisfaction = cancellationSatisfaction;
  return membership;
};

/**
 * Makes a User field that is true if one of the person's memberships passes the test. Without a
 * cancellation, duringTrial is undefined, which equals neither true nor false, so such a
 * membership counts for neither of the two cancellation fields.
 */
const anyOf =
  (test: (membership: MembershipRecord) => boolean) =>
  ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
    membershipsOf(marketplace, id).some(test);

export const membershipResolvers = {
  Mutation: {
    startMembershipV2,
    updateMembership,
    cancelMembership,
    updateCancellationSatisfaction,
    requestMembership: (_: unknown, { spotId }: { spotId: string }, context: Context) => {
      signedIn(context);
      find(context.marketplace.spots, spotId, 'Spot');
      return true;
    },
  },

  User: {
    memberships: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      membershipsOf(marketplace, id),
    activeRoamcard: ({ id }: PersonRecord, _: unknown, { marketplace }: Context) =>
      !!membershipInForce(marketplace, id),
    hasRoamcardTrial: anyOf(({ hadTrial }) => hadTrial),
    hasCanceledRoamcard: anyOf(({ cancellation }) => cancellation?.duringTrial === false),
    hasCanceledRoamcardTrial: anyOf(({ cancellation }) => cancellation?.duringTrial === true),
  },

  Membership: {
    roamcardType: baseType,
    roamcardTypeFull: ({ roamcardType }: MembershipRecord) => roamcardType,
    // Only ACTIVE has a next charge: FREE_TRIAL and ABOUT_TO_CANCEL give null although endsAt is
    // set.
    renewsAt: ({ status, endsAt }: MembershipRecord) => (status === 'ACTIVE' ? endsAt : null),
    price: priceOf,
    // Credits are counted by person and not by membership, so without this check an ended
    // membership would show those of a current one.
    remainingCredits: ({ active, userId }: MembershipRecord, _: unknown, { marketplace }: Context) =>
      active ? membershipCredits(marketplace, userId) : 0,
  },
};
