/*
 * Sorts out a guest's memberships for the overview: drops the cancelled ones, moves the plan's to
 * the front and derives the headline, the placeholder and the empty state from the result.
 */
import type { Membership } from '@/data/operations/memberships/memberships';
import { MembershipStatus } from '@/data/schema/enumerations';

type Listed = Pick<Membership, 'id' | 'status' | 'roamcardType'>;

const isOfPlan = ({ roamcardType }: Listed) => Boolean(roamcardType);

/** What the overview shows of a guest's memberships: the one of the plan first. */
export const overviewOf = <Entry extends Listed>(memberships: readonly Entry[]) => {
  // `filter` makes a new array, so the swap below doesn't change the caller's list.
  const shown = memberships.filter(({ status }) => status !== MembershipStatus.Canceled);
  const place = shown.findIndex(isOfPlan);
  // Swaps two entries and doesn't shift the others: [a, b, plan] becomes [plan, b, a]. At 0 the
  // plan is first already, and -1 means there is none.
  if (place > 0) [shown[0], shown[place]] = [shown[place]!, shown[0]!];
  // Looks at the full list, cancelled ones included. A guest whose plan has ended therefore gets
  // no placeholder and counts as empty, while one with nothing but a cancelled spot gets the
  // placeholder.
  const hasPlaceholder = memberships.length > 0 && !memberships.some(isOfPlan);
  const noun = shown.length === 1 ? 'membership' : 'memberships';
  const isEmpty = !shown.length && !hasPlaceholder;
  return {
    shown,
    hasPlaceholder,
    isEmpty,
    headline: isEmpty ? 'You are not an active member' : `You have ${shown.length} active ${noun}`,
  };
};
