import type { Payments } from '@/platform/payments/types';

export const payments: Payments = {
  start: jest.fn(async () => undefined),
  prepareCardSheet: jest.fn(async () => undefined),
  /** The guest enters a good card. */
  presentCardSheet: jest.fn(async ({ saveCard }) => {
    // Awaited before the sheet reports success, so when `saveCard` rejects, the sheet rejects too
    // and never gives true.
    await saveCard('pm_card_visa');
    return true;
  }),
  dismissCardSheet: jest.fn(),
};
