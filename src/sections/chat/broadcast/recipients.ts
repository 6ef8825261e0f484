import { MassGuest } from '@/data/schema/enumerations';

/** The groups that a host can write to at once. */
export const RECIPIENTS = [
  {
    value: MassGuest.Potential,
    label: 'Potential guests (Past year)',
    explanation: 'Guests who have messaged you in the past year but have no confirmed reservations',
  },
  {
    value: MassGuest.Recent,
    label: 'Recent guests (Past 180 days)',
    explanation: 'Guests who have confirmed reservations in the last 180 days',
  },
  {
    value: MassGuest.Upcoming,
    label: 'Upcoming guests',
    explanation: 'Guests who have upcoming confirmed reservations',
  },
] as const;
