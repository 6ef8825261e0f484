/*
 * Settles which group of an A/B test a user is in and tells the server about it. A group kept on
 * the device wins, even over a different one on the server; otherwise the server's probability
 * decides a new draw.
 */
import { store } from '@/platform/store';
import { crashlyticsError } from '../analytics/crashReports';
import { graphqlErrorError } from '../client/errors';
import { graphqlClient } from '../client/graphqlClient';
import { type CurrentUser, UPDATE_USER } from '../operations/people/currentUser';
import { QUERY_GET_PROBABILITY } from '../operations/testProbabilities';
import { convertTestValue, hasTestGroup, storeTestGroups } from './groups';

type TestedUser = Pick<CurrentUser, 'id' | 'testGroups'>;

/**
 * Sends nothing without a user id; awaiting the result is fine either way. The group travels as
 * text, for example [testName, 'true'].
 */
const report = (testName: string, group: boolean, user?: TestedUser | null) =>
  user?.id &&
  graphqlClient.mutate({
    mutation: UPDATE_USER,
    variables: { id: user.id, testGroups: [testName, String(group)] },
  });

/**
 * Stores the group before reporting it, so a failed report can't lead to a second draw with
 * another outcome. The probability skips the cache, so a changed percentage counts at once.
 */
const draw = async (testName: string, user?: TestedUser | null) => {
  const { data } = await graphqlClient.query({
    query: QUERY_GET_PROBABILITY,
    variables: { tests: [testName] },
    fetchPolicy: 'network-only',
  });
  if (!data) return undefined;
  const probability = data.probabilities?.[0]?.probability;
  if (!probability) return null;
  const group = Math.random() < probability / 100;
  await storeTestGroups({ [testName]: group });
  await report(testName, group, user);
  return group;
};

/**
 * The user's group in a test: the one that the device keeps, else one drawn now. None (null) when the server
 * runs no such test, or after a failure.
 */
export const assignTestGroup = async ({
  testGroupName,
  user,
}: {
  testGroupName: string;
  user?: TestedUser | null;
}) => {
  try {
    const stored = await store.getItem(testGroupName);
    if (!stored) return await draw(testGroupName, user);
    const group = convertTestValue(stored);
    // Makes up for a report that failed earlier or a draw made while signed out.
    if (!hasTestGroup(user, testGroupName)) await report(testGroupName, group, user);
    return group;
  } catch (error) {
    crashlyticsError(graphqlErrorError(error));
    return null;
  }
};
