/*
 * Finds out which test groups the sign-up has to follow, and tells the server what it doesn't know
 * yet. The groups kept on the device are read on mount and again when the user's id changes; they
 * end the loading first and go to the server afterwards. Where the user's record and the device
 * both have an answer, the record wins.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { send } from '@/data/analytics/send';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import {
  useViewBestValueMobile,
  useViewKestrowMobile,
  useViewMoveBillingMobile,
} from '@/data/test-groups/exposures';
import { convertTestValue, hasTestGroup, type TestGroups } from '@/data/test-groups/groups';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { useFortyCreditMaxTest } from '@/data/test-groups/useFortyCreditMaxTest';
import { store } from '@/platform/store';

const REQUIRED = 'globalRequiredRoamcard';
const TESTS = [REQUIRED, 'appBestValueMobile', 'appMoveBillingMobile', 'appKestrowMobile'];

/** Who is in the group of `globalRequiredRoamcard` has the server's answer under another name. */
const serverName = (test: string) => (test === REQUIRED ? 'appRequiredRoamcard' : test);

/**
 * Tests without a stored value are dropped rather than kept as empty entries, so tellServer
 * doesn't report them.
 */
const readStored = async (): Promise<TestGroups> => {
  const found = await store.multiGet(TESTS);
  return Object.fromEntries(
    found.filter(([, value]) => value).map(([test, value]) => [test, convertTestValue(value)]),
  );
};

/** The test groups that shape the sign-up, and what the server learns of them. Reading them comes first. */
export const useSignUpTests = () => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const testGroups = useTestGroupsContext()?.testGroups;
  const [stored, setStored] = useState<TestGroups>();
  useFortyCreditMaxTest();

  // The hooks run on every render in the same order, as React requires; just the functions they
  // return are used later.
  const exposures = [
    ['appBestValueMobile', useViewBestValueMobile().viewBestValueMobile],
    ['appMoveBillingMobile', useViewMoveBillingMobile().viewMoveBillingMobile],
    ['appKestrowMobile', useViewKestrowMobile().viewKestrowMobile],
  ] as const;

  // Being an effect event, it sees the latest user and view functions without making the effect
  // run again for them.
  const tellServer = useEffectEvent(async (groups: TestGroups) => {
    for (const [test, view] of exposures) {
      const testGroup = groups[test];
      if (typeof testGroup === 'boolean') void send(() => view({ variables: { testGroup } }));
    }
    // Only tests that the user's record lacks are sent, and without an id there is no record to
    // update.
    const news = Object.entries(groups).filter(([test]) => !hasTestGroup(user, serverName(test)));
    if (!news.length || !user?.id) return;
    // Names and values are sent in turn in one flat list: [['appMoveBillingMobile', true]] becomes
    // ['appMoveBillingMobile', 'true'].
    await updateUser({ variables: { id: user.id, testGroups: news.flat().map(String) } });
  });
  // A store that can't be read counts as an empty one; otherwise `stored` would stay undefined and
  // the loading would not end.
  useEffect(() => {
    void readStored()
      .catch(() => ({}))
      .then((groups) => {
        setStored(groups);
        void send(() => tellServer(groups));
      });
  }, [user?.id]);

  // With `??` a false from the server stands against a true on the device; `||` would let the
  // device win.
  const groupOf = (test: string) => user?.testGroups?.[serverName(test)] ?? stored?.[test];
  return {
    loading: !stored,
    /** Bookings take a membership. */
    required: groupOf(REQUIRED) === true,
    testGroups: { ...testGroups, appBestValueMobile: groupOf('appBestValueMobile') ?? null },
  };
};
