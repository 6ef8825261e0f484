import type { CareRequestCategory } from '@/data/schema/enumerations';

/** What a support request can be about. */
export const CATEGORY_OPTIONS: readonly { label: string; value: CareRequestCategory }[] = [
  { label: 'Account & settings', value: 'ACCOUNT_SETTINGS' },
  { label: 'Ban request', value: 'BAN_REQUEST' },
  { label: 'Booking issues', value: 'BOOKING_ISSUES' },
  { label: 'Messages & alerts', value: 'MESSAGES_ALERTS' },
  { label: 'Property damage', value: 'PROPERTY_DAMAGE' },
  { label: 'Regulation, taxes, or insurance', value: 'REGULATION_TAXES_INSURANCE' },
  { label: 'Safety issue', value: 'SAFETY_ISSUE' },
  { label: 'Roamcard', value: 'ROAMCARD' },
  { label: 'Spot settings or setup', value: 'SPOT_SETTINGS_SETUP' },
  { label: 'Other issues', value: 'OTHER_ISSUES' },
];
