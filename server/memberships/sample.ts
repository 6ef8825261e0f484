/*
 * Fills a marketplace with sample memberships in different states. Each outline says how long ago
 * a membership began, newMembership builds the record as of that day, and later events are laid
 * over it.
 */
import type { Records } from '../records';
import { membershipsOf, newMembership } from './billing';
import type { MembershipRecord } from './records';

/**
 * Only what differs between the samples; the id and hadTrial are added in the loop.
 */
type Outline = Pick<MembershipRecord, 'userId' | 'roamcardType'> & {
  beganDaysAgo: number;
  period?: string;
  /** What happened to it since it began. */
  since?: Partial<MembershipRecord>;
};

/** The guest account has none, so that the offer and the free trial can be walked. */
const MEMBERSHIPS: Outline[] = [
  { userId: '11', roamcardType: 'bronze_new', period: 'YEARLY', beganDaysAgo: 170 },
  { userId: '12', roamcardType: 'silver_new', beganDaysAgo: 3 },
  {
    userId: '13',
    roamcardType: 'bronze_new',
    beganDaysAgo: 70,
    since: {
      status: 'ABOUT_TO_CANCEL',
      cancellation: {
        reason: 'We moved to a farm.',
        reasonPredefined: 'LIVE_CHANGE',
        duringTrial: false,
        satisfaction: 'SATISFIED',
      },
    },
  },
  { userId: '14', roamcardType: 'essential', beganDaysAgo: 40 },
];

export const sampleMemberships = (marketplace: Records) => {
  const { memberships, daysFromNow } = marketplace;
  for (const { beganDaysAgo, since, period = 'MONTHLY', ...outline } of MEMBERSHIPS) {
    // Ids follow the length of the list: in an empty one the four samples get "1" to "4".
    const known = { ...outline, id: String(memberships.length + 1), period, hadTrial: true };
    // The minus sign puts the start in the past. The spread of since comes last, so its status
    // replaces the one that newMembership gave.
    memberships.push({ ...newMembership(marketplace, known, daysFromNow(-beganDaysAgo)), ...since });
    // The returned list isn't used. The call has to follow the push, or it wouldn't find the new
    // record.
    membershipsOf(marketplace, known.userId);
  }
};
