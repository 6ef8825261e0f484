/*
 * Asks the server for the host's payout account when `check` is called and, once payouts are
 * enabled, replaces the current screen with the payout method. The caller draws from `checking`
 * and `failed`.
 */
import { useState } from 'react';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { DONE_FOR_GOOD, useOneAtATime } from '@/data/client/useOneAtATime';
import { getUserPayoutAccount } from '@/data/operations/earnings/hostEarnings';
import { leadOn } from '@/flows/navigation/leadOn';

/** Goes on to the payout method once the server says that the host can be paid. */
export const useAccountCheck = (
  navigation: HostScreenProps<'PayoutNewAccount', HostPayoutsParams>['navigation'],
) => {
  const [failed, setFailed] = useState(false);
  const { busy, run } = useOneAtATime(() => setFailed(true));

  const check = () =>
    void run(async () => {
      // A new try clears the failure of the last one before it asks.
      setFailed(false);
      const user = await getUserPayoutAccount();
      // A missing user, or payouts not enabled yet, is no failure: `failed` stays false and the
      // host stays here.
      if (!user?.payoutEnabled) return undefined;
      leadOn(navigation, () => navigation.replace('PayoutMethod', { showSyncBanner: true }));
      return DONE_FOR_GOOD;
    });
  return { checking: busy, failed, check };
};
