import { useState } from 'react';
import type { HostPayoutsParams, HostScreenProps } from '@/app/routes';
import { attempt } from '@/data/analytics/attempt';
import { graphqlErrorString } from '@/data/client/errors';
import { showError, useOneAtATime } from '@/data/client/useOneAtATime';
import { useUpdateUser } from '@/data/operations/currentUser';
import { usePayoutAccount } from '@/data/operations/hostEarnings';
import { showAlert } from '@/platform/alert';
import { useAfterHide } from '@/ui/sheet/useAfterHide';

const showFailure = (error: unknown) => showAlert('', JSON.stringify(graphqlErrorString(error)));

/** The payout account as the server has it, and what the host can do with it. */
export const usePayoutMethod = ({
  route,
  navigation,
}: HostScreenProps<'PayoutMethod', HostPayoutsParams>) => {
  const { user, loading, error, refetch } = usePayoutAccount();
  const [isSynced, setIsSynced] = useState(!!route.params?.showSyncBanner);
  const [isUnlinking, setIsUnlinking] = useState(false);
  const { updateUser } = useUpdateUser();
  const { busy, run } = useOneAtATime(showFailure);
  const { afterHide, onModalHide } = useAfterHide();

  const readAgain = async () => {
    try {
      const { data } = await refetch();
      setIsSynced(!!data?.me?.payoutEnabled);
    } catch (failure) {
      showError(failure);
    }
  };

  const unlink = async () => {
    if (!user) return;
    const isDone = await run(() => updateUser({ variables: { id: user.id, payoutAccountId: null } }));
    if (isDone) afterHide(() => navigation.navigate('HostTabs'));
    // The account may be unlinked all the same.
    else void attempt(() => refetch());
    setIsUnlinking(false);
  };

  return {
    user,
    loading,
    error,
    tryAgain: () => void attempt(() => refetch()),
    isSynced: isSynced && !!user?.payoutEnabled,
    closeBanner: () => setIsSynced(false),
    manage: () => {
      setIsSynced(false);
      navigation.push('Stripe', { onClose: () => void readAgain() });
    },
    askToUnlink: () => setIsUnlinking(true),
    unlinkSheet: {
      present: isUnlinking,
      loading: busy,
      onUnlinkPress: () => void unlink(),
      onClose: () => setIsUnlinking(false),
      onModalHide,
    },
  };
};
