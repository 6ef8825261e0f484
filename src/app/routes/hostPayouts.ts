/*
 * Types the payout screens, all of which can be opened without parameters.
 */
import type { Params } from './params';

export type HostPayoutsParams = {
  PayoutEarnings: Params;
  PayoutHistory: Params;
  NoPastPayout: Params;
  PayoutMethod: Params<{ showSyncBanner?: boolean }>;
  PayoutNewAccount: Params;
  Stripe: Params<{ onClose?: () => void }>;
};
