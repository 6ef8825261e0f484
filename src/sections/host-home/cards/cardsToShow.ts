/*
 * Decides which cards a host gets. Each card has one boolean rule in an object; the names whose
 * rule holds are returned, so the order of the keys is the order in the carousel and the keys also
 * make up the CardName type. A user who is not there counts as one who has done nothing yet,
 * though phone-verification still needs a number.
 */
import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { HostSpotSummary } from '@/data/operations/spots/hostSpots';
import { spotNeedingWork } from '@/data/rules/spots/hostSpots';
import { VerificationStatus } from '@/data/schema/enumerations';

interface HostSituation {
  user?: Pick<
    CurrentUser,
    | 'phoneNumber'
    | 'unconfirmedPhoneNumber'
    | 'phoneNumberVerified'
    | 'emailVerified'
    | 'stripeVerified'
    | 'hostRulesAccepted'
    | 'firstHear'
  >;
  spots: readonly HostSpotSummary[];
  publishedSpots: readonly HostSpotSummary[];
  /** The latest identity check, which may have no status yet. */
  verification?: { status?: string | null } | null;
  /**
   * Null and undefined count as not enabled, so the payout card shows for a published host until
   * this is true.
   */
  payoutEnabled?: boolean | null;
  guestReviews: number;
  isHostDashboard: boolean;
}

/** With that many reviews a spot is known well enough. */
export const ENOUGH_REVIEWS = 5;

/**
 * With one of these statuses the host has nothing to hand in. A null status is not among them, so
 * a check that has no status yet still brings up the card.
 */
const CHECKED: readonly (string | null | undefined)[] = [
  VerificationStatus.Verified,
  VerificationStatus.Processing,
];

/**
 * The first match wins, here and for the rising spot. The carousel calls both again to find the
 * spot to open.
 */
export const topSpotOf = (spots: readonly HostSpotSummary[]) => spots.find(({ top }) => top);
export const risingSpotOf = (spots: readonly HostSpotSummary[]) => spots.find(({ risingStar }) => risingStar);

/** Which cards a host needs, in their fixed order. Those that were sent away for good count as well. */
export const cardsToShow = ({
  user,
  spots,
  publishedSpots,
  verification,
  payoutEnabled,
  guestReviews,
  isHostDashboard,
}: HostSituation) => {
  const isPublished = publishedSpots.length > 0;
  const topSpot = topSpotOf(spots);
  const risingSpot = risingSpotOf(spots);
  // Keep new rules in the place where their card should appear. For example, marketing holds on
  // the dashboard at 4 reviews and stops at 5, and a spot that is both top and rising gives
  // top-spot alone because the ids are equal.
  const rules = {
    checklist: !!spotNeedingWork(publishedSpots, user),
    availability: publishedSpots.some(({ inactiveWarning }) => inactiveWarning),
    'sms-notification': !user?.phoneNumber,
    preferences: isPublished,
    calendar: isPublished,
    'phone-verification': !user?.phoneNumberVerified && !!(user?.phoneNumber || user?.unconfirmedPhoneNumber),
    'email-verification': !user?.emailVerified,
    'host-verification': !user?.stripeVerified && !!verification && !CHECKED.includes(verification.status),
    'first-hear': !user?.firstHear,
    facebook: true,
    marketing: isHostDashboard && isPublished && guestReviews < ENOUGH_REVIEWS,
    payout: !payoutEnabled && isPublished,
    'top-spot': !!topSpot,
    'rising-spot': !!risingSpot && risingSpot.id !== topSpot?.id,
  };
  // Object.keys returns plain strings, so the cast brings back the card names that CardName is
  // taken from.
  return (Object.keys(rules) as (keyof typeof rules)[]).filter((card) => rules[card]);
};

export type CardName = ReturnType<typeof cardsToShow>[number];
