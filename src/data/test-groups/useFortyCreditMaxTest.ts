import { useEffect, useEffectEvent } from 'react';
import { store } from '@/platform/store';
import { useGetUser, useUpdateUser } from '../operations/people/currentUser';
import { hadMembership } from '../rules/memberships/membershipPlans';
import { useViewFortyCreditMaxMobile } from './exposures';
import { convertTestValue, hasTestGroup } from './groups';

const TEST = 'appFortyCreditMaxMobile';
/** Stored at the first start after installation. */
const NEW_INSTALLATION = 'newFortyCreditMax';

/** Tells the server that the membership offer was seen by someone who never had a membership. */
export const useFortyCreditMaxTest = () => {
  const { user, loading } = useGetUser();
  const { updateUser } = useUpdateUser();
  const { viewFortyCreditMaxMobile } = useViewFortyCreditMaxMobile();

  const eligible = !hadMembership(user);

  const tellServer = async () => {
    const [[, stored] = [], [, newInstallation] = []] = await store.multiGet([TEST, NEW_INSTALLATION]);
    if (!stored) return;
    const testGroup = convertTestValue(stored);
    viewFortyCreditMaxMobile({ variables: { testGroup } }).catch(() => undefined);
    if (!newInstallation && !user?.reservations?.length) return;
    if (!user?.id || hasTestGroup(user, TEST)) return;
    await updateUser({ variables: { id: user.id, testGroups: [TEST, String(testGroup)] } });
    await store.removeItem(NEW_INSTALLATION);
  };

  // A failed report is made again when the hook runs next: the mark of the new installation is still there.
  const onUserSettled = useEffectEvent(() => {
    if (eligible) tellServer().catch(() => undefined);
  });

  useEffect(() => {
    if (!loading) onUserSettled();
  }, [loading]);
};
