import { shuffled } from '@/data/rules/shuffled';
import { SpotReason } from '@/data/schema/enumerations';

const REASONS: readonly { key: SpotReason; text: string }[] = [
  { key: SpotReason.MoveOrSold, text: 'Moving or sold property' },
  { key: SpotReason.NeedWorkOrRepair, text: 'Yard needs work / repairs' },
  { key: SpotReason.HostingTooMuch, text: 'Hosting is too much work' },
  { key: SpotReason.NotEnoughBookings, text: 'Not enough bookings' },
  { key: SpotReason.AppOrPayoutIssues, text: 'App or payout issues' },
  { key: SpotReason.GuestOrSafetyConern, text: 'Guest or safety concerns' },
  { key: SpotReason.NoMoreVisitors, text: 'Don’t want visitors anymore' },
  { key: SpotReason.NeedABreak, text: 'Seasonal or temporary break' },
  { key: SpotReason.LowsOrNeighborIssue, text: 'Local laws / neighbor issues' },
  { key: SpotReason.Other, text: 'Other' },
];

/** So that none is chosen for its place. The order stays the same as long as the app runs. */
export const REASONS_RANDOM = shuffled(REASONS);
