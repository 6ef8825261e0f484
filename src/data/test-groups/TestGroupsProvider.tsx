import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useGetUser } from '../operations/people/currentUser';
import { readStoredTestGroups, storeTestGroups, type TestGroups } from './groups';

interface TestGroupsContextValue {
  testGroups: TestGroups | undefined;
  /** Takes over the groups that the server has, and keeps them on the device. */
  refetchTestGroups: () => Promise<void>;
  /** Takes over the groups that the device keeps. */
  updateAsyncStorage: () => Promise<void>;
}

const TestGroupsContext = createContext<TestGroupsContextValue | undefined>(undefined);

/** While the server has no group here, the one drawn on the device stays. */
const DRAWN_ON_DEVICE = [
  'appBestValueMobile',
  'appMoveBillingMobile',
  'appKestrowMobile',
  'appFortyCreditMaxMobile',
];

const ignore = () => undefined;

/** Holds the groups of all A/B tests for the screens; a failure leaves them as they are. */
export const TestGroupsProvider = ({ children }: PropsWithChildren) => {
  const { user, loading, refetch } = useGetUser();
  const [testGroups, setTestGroups] = useState<TestGroups | undefined>(user?.testGroups ?? undefined);

  const operations = useMemo(() => {
    const merge = (groups: TestGroups) => setTestGroups((held) => ({ ...held, ...groups }));
    return {
      refetchTestGroups: () =>
        refetch().then(({ data }) => {
          const groups = Object.fromEntries(
            Object.entries(data?.me?.testGroups ?? {}).filter(
              ([name, group]) => typeof group === 'boolean' || !DRAWN_ON_DEVICE.includes(name),
            ),
          );
          merge(groups);
          storeTestGroups(groups).catch(ignore);
        }, ignore),
      updateAsyncStorage: () => readStoredTestGroups().then(merge, ignore),
    };
  }, [refetch]);

  // A sign-out blanks the id first. Reading that user again would bring the session back on screen.
  const userId = user?.id || undefined;
  const settledUserId = useRef<string | undefined | null>(null);
  const settle = useEffectEvent(() => {
    // Once for each user: reading the user again can itself look like a new status of the user.
    if (settledUserId.current === userId) return;
    settledUserId.current = userId;
    void (userId && user?.testGroups ? operations.refetchTestGroups() : operations.updateAsyncStorage());
  });
  useEffect(() => {
    if (!loading) settle();
  }, [loading, userId]);

  const value = useMemo(() => ({ testGroups, ...operations }), [testGroups, operations]);
  return <TestGroupsContext.Provider value={value}>{children}</TestGroupsContext.Provider>;
};

/** None outside the provider. */
export const useTestGroupsContext = () => useContext(TestGroupsContext);
