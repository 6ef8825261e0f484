import { store } from '@/platform/store';

/** What a test's name may lead to: the group, or nothing of use. */
export type TestGroups = Record<string, boolean | null>;

/** The device keeps a group under the test's name: "1" for the test group, "0" for the control group. */
export const convertTestValue = (value?: string | null) => value === '1';

const isGroup = (entry: [string, boolean | null]): entry is [string, boolean] =>
  typeof entry[1] === 'boolean';

/** A value other than a boolean means that the server has no group of this user. */
export const hasTestGroup = (user: { testGroups?: TestGroups | null } | null | undefined, name: string) =>
  typeof user?.testGroups?.[name] === 'boolean';

export const storeTestGroups = (groups: TestGroups) =>
  store.multiSet(
    Object.entries(groups)
      .filter(isGroup)
      .map(([name, group]) => [name, group ? '1' : '0']),
  );

export const readStoredTestGroups = async (): Promise<TestGroups> => {
  const names = (await store.getAllKeys()).filter((key) => key.startsWith('app'));
  const stored = await store.multiGet(names);
  return Object.fromEntries(stored.map(([name, value]) => [name, convertTestValue(value)]));
};
