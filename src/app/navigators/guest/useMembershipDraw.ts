import { useGetUser } from '@/data/operations/people/currentUser';
import { storeTestGroups } from '@/data/test-groups/groups';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { useDraw } from './useDraw';

const TESTS = ['appBestValueMobile', 'appMoveBillingMobile', 'appKestrowMobile', 'appFortyCreditMaxMobile'];

/**
 * Draws the groups of the tests that the membership screens read. Whom the server has in no group gets a new one
 * each time; the screens tell the server.
 */
export const useMembershipDraw = () => {
  const { user } = useGetUser();
  const testGroups = useTestGroupsContext();

  return useDraw(TESTS, async (probabilities) => {
    const groups = probabilities.map(({ test, probability }) => {
      const drawn = probability ? Math.random() < probability / 100 : null;
      return [test, user?.testGroups?.[test] ?? drawn] as const;
    });
    await storeTestGroups(Object.fromEntries(groups));
    await testGroups?.updateAsyncStorage();
  });
};
