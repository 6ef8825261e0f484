/*
 * Reads the payout account and turns it into the state and actions of its screen. Managing opens
 * the Stripe pages and reads the account again once they close; unlinking passes through a
 * confirmation and then one mutation.
 */
import { useState } from 'react';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { attempt } from '@/data/analytics/attempt';
import { graphqlErrorString } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateUser } from '@/data/operations/people/currentUser';
import { usePayoutAccount } from '@/data/operations/earnings/hostEarnings';
import { showAlert } from '@/platform/alert';

const showFailure = (error: unknown) => showAlert('', JSON.stringify(graphqlErrorString(error)));

/** The payout account as the server has it, and what the host can do with it. */
export const usePayoutMethod = ({
  route,
  navigation,
}: HostScreenProps<'PayoutMethod', HostPayoutsParams>) => {
  const { user, loading, error, refetch } = usePayoutAccount();
  // Starts from the route, as the host may arrive with a visit to Stripe already behind them.
  const [isBackFromStripe, setIsBackFromStripe] = useState(!!route.params?.showSyncBanner);
  const [isUnlinking, setIsUnlinking] = useState(false);
  const { updateUser } = useUpdateUser();
  const { busy, run } = useOneAtATime(showFailure);

  const readAgain = () => attempt(() => refetch());

  const unlink = (id: string) =>
    run(async () => {
      // The sheet closes on failure too. The error then goes on to `run`, which was given
      // `showFailure`, and the navigation below is skipped.
      try {
        await updateUser({ variables: { id, payoutAccountId: null } });
      } finally {
        setIsUnlinking(false);
      }
      navigation.navigate('HostTabs');
    });

  return {
    user,
    loading,
    error,
    tryAgain: () => void readAgain(),
    isSynced: isBackFromStripe && !error && !!user?.payoutEnabled,
    closeBanner: () => setIsBackFromStripe(false),
    manage: () => {
      // Takes down the banner of an earlier visit before a new one starts.
      setIsBackFromStripe(false);
      navigation.navigate('Stripe', {
        // The banner waits for the read to end, since the user held until then dates from before
        // the visit.
        onClose: () => void readAgain().then(() => setIsBackFromStripe(true)),
      });
    },
    askToUnlink: () => setIsUnlinking(true),
    unlinkSheet: {
      present: isUnlinking,
      loading: busy,
      onUnlinkPress: () => user && void unlink(user.id),
      onClose: () => setIsUnlinking(false),
    },
  };
};
