/*
 * Settles the user's group for one test when the page mounts. A group that the user already
 * carries is reused; otherwise one is drawn and the stored groups are updated. The group is then
 * reported, unless no boolean came of it.
 */
import { useEffect, useEffectEvent } from 'react';
import { attempt } from '@/data/analytics/attempt';
import { useGetUser } from '@/data/operations/people/currentUser';
import { assignTestGroup } from '@/data/test-groups/assignTestGroup';
import { useViewBasicOptionMobile } from '@/data/test-groups/exposures';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';

const TEST = 'appBasicOptionMobile';

/** Draws who may change to the Basic tier, and tells the server that the member came where it matters. */
export const useBasicOptionTest = () => {
  const { user } = useGetUser();
  const testGroups = useTestGroupsContext();
  const { viewBasicOptionMobile } = useViewBasicOptionMobile();

  const settle = useEffectEvent(async () => {
    const known = user?.testGroups?.[TEST];
    // A known false is kept, as ?? draws a group just for null and undefined.
    const testGroup = known ?? (await assignTestGroup({ testGroupName: TEST, user }));
    if (typeof testGroup !== 'boolean') return;
    if (typeof known !== 'boolean') await testGroups?.updateAsyncStorage();
    await viewBasicOptionMobile({ variables: { testGroup } });
  });
  useEffect(() => {
    void attempt(() => settle());
  }, []);
};
